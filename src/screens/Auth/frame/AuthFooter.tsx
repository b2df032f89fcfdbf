import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Text } from '@/components/common/Text';
import { colors } from '@/theme/theme';
import type { Brand } from '@/theme/useBrand';
import { AuthLink, type Link } from './AuthLink';

export type AuthFooterProps = {
  /** The step's main button. */
  buttonConfig?: (Link & { disabled?: boolean }) | false | undefined;
  /** A link beside the main button. */
  alternativeLinkConfig?: Link | undefined;
  /** A link under the button, with a text before it. */
  linkConfig?: (Link & { description?: string }) | undefined;
};

export function AuthButton(props: AuthFooterProps & { loading?: boolean; brand: Brand }) {
  const { buttonConfig, alternativeLinkConfig: link, loading, brand } = props;
  if (!buttonConfig) return null;
  const { action, disabled } = buttonConfig;
  // Disabled buttons are translucent: a faded company colour could still look active.
  const [background, text] = disabled
    ? [colors.input, colors.white]
    : [
        brand((s) => s.general.buttons.primary.backgroundColor, colors.defi),
        brand((s) => s.general.buttons.primary.color, colors.profil),
      ];

  function press() {
    // Close the keyboard: on small phones it hides the message under the last field.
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
          <AuthLink {...link} />
        </View>
      )}
    </View>
  );
}

export function AuthLinks({ linkConfig: link }: AuthFooterProps) {
  if (!link) return null;
  return (
    <View style={styles.links}>
      {link.description && <Text style={styles.text}>{link.description}</Text>}
      <AuthLink label={link.label} action={link.action} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  button: { width: '100%' },
  links: {
    alignItems: 'center',
    columnGap: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  text: { color: colors.white, fontSize: 14 },
});
