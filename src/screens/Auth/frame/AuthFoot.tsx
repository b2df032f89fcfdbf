import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { SimpleLink } from '@/components/common/SimpleLink';
import { Text } from '@/components/common/Text';
import { colors } from '@/theme/theme';
import type { Brand } from '@/theme/useBrand';

type Link = { label: string; action: () => void };

export type AuthFootProps = {
  /** The step's main button; a `hidden` one leaves the links in their place. */
  buttonConfig?: (Link & { disabled?: boolean; hidden?: boolean }) | false | undefined;
  /** Stands beside the main button. */
  alternativeLinkConfig?: Link | undefined;
  /** A link under the button, with a text before it. */
  linkConfig?: (Link & { description?: string }) | undefined;
  secondLinkConfig?: Link | undefined;
};

export function AuthButton(props: AuthFootProps & { loading?: boolean; brand: Brand }) {
  const { buttonConfig, alternativeLinkConfig: link, loading, brand } = props;
  if (!buttonConfig || buttonConfig.hidden) return null;
  const { action, disabled } = buttonConfig;
  // A company's colour would stay bright when it fades: what takes no press looks like glass.
  const [background, text] = disabled
    ? [colors.input, colors.white]
    : [
        brand((s) => s.general.buttons.primary.backgroundColor, colors.defi),
        brand((s) => s.general.buttons.primary.color, colors.profil),
      ];

  function press() {
    // On a small phone an answer under the last field needs the room.
    Keyboard.dismiss();
    action();
  }

  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <Button
          label={buttonConfig.label}
          onPress={press}
          disabled={disabled}
          loading={loading && !disabled}
          backgroundColor={background}
          color={text}
          style={styles.button}
        />
      </View>
      {link && (
        <View style={styles.half}>
          <SimpleLink
            label={link.label}
            onPress={link.action}
            fontSize={14}
            isUnderlined
            linkStyle={styles.middle}
          />
        </View>
      )}
    </View>
  );
}

export function AuthLinks({ linkConfig, secondLinkConfig }: AuthFootProps) {
  return (
    <>
      {linkConfig && (
        <View style={styles.links}>
          {linkConfig.description && <Text style={styles.text}>{linkConfig.description}</Text>}
          <SimpleLink
            label={linkConfig.label}
            onPress={linkConfig.action}
            fontSize={14}
            isUnderlined
          />
        </View>
      )}
      {secondLinkConfig && (
        <View style={styles.links}>
          <SimpleLink
            label={secondLinkConfig.label}
            onPress={secondLinkConfig.action}
            fontSize={14}
            isUnderlined
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  button: { width: '100%' },
  middle: { alignSelf: 'center' },
  links: {
    alignItems: 'center',
    columnGap: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  text: { color: colors.white, fontSize: 14 },
});
