/*
 * Provides the two halves of a sign-in step's foot: the main button with an optional link beside
 * it, and up to two links in rows of their own. Both read the same props but are separate
 * components, so that the page frame can keep the button at the bottom while it moves the links
 * into the scrolling part on a short screen. Neither holds any state; what they show follows from
 * the configs.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { SimpleLink } from '@/components/common/SimpleLink';
import { Text } from '@/components/common/Text';
import { colors } from '@/theme/theme';
import type { Brand } from '@/theme/useBrand';

/**
 * Shared by the button and the links: a text and what pressing it does.
 */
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

/**
 * Needs the brand from its parent, which has already worked it out from the company's settings.
 */
export function AuthButton(props: AuthFootProps & { loading?: boolean; brand: Brand }) {
  const { buttonConfig, alternativeLinkConfig: link, loading, brand } = props;
  // Without a button the whole row goes, and the alternative link with it. The links of AuthLinks
  // do not depend on this.
  if (!buttonConfig || buttonConfig.hidden) return null;
  // Loading turns the button off as well, which keeps a second press from sending the step twice.
  // The return key does not pass through this button, so AuthTemplate makes the same tests in its
  // submit.
  const isOff = buttonConfig.disabled || loading;
  return (
    <View style={styles.row}>
      <View style={[styles.button, isOff && styles.off]}>
        <Button
          label={buttonConfig.label}
          onPress={buttonConfig.action}
          disabled={isOff}
          backgroundColor={brand((s) => s.general.buttons.primary.backgroundColor, colors.defi)}
          color={brand((s) => s.general.buttons.primary.color, colors.profil)}
          style={styles.wide}
        />
      </View>
      {link && (
        <View style={styles.beside}>
          <SimpleLink label={link.label} onPress={link.action} fontSize={14} isUnderlined />
        </View>
      )}
    </View>
  );
}

/**
 * Returns a fragment, so each row is a direct child of whichever container holds it and takes that
 * container's gap. With neither config it draws nothing.
 */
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

/**
 * The button and the link beside it both have flex 1 and share the row equally; with no link, the
 * button gets the full width. A description and its link wrap onto two lines when they do not fit
 * on one.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  button: { borderRadius: 15, flex: 1 },
  // A faded button lets the page through, and two bright colours make a muddy one.
  off: { backgroundColor: colors.white },
  wide: { width: '100%' },
  beside: { alignItems: 'center', flex: 1 },
  links: {
    alignItems: 'center',
    columnGap: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  text: { color: colors.white, fontSize: 14 },
});
