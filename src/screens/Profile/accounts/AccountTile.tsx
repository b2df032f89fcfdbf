/*
 * Draws one linked account as a pressable tile with picture, name and shop, and adds a sign-in
 * label and a delete button when the account is signed out. The tile keeps no state: the parent
 * says whether it is signed out, armed or being removed, and gets both kinds of press back through
 * callbacks. The delete button is a sibling of the tile's pressable and not its child, so a press
 * on it doesn't also open the account.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { fullName } from '@/records/member';
import type { RawGateway } from '@/records/profile';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { tile } from './tile';

type AccountTileProps = {
  gateway: RawGateway;
  /** The account needs a new sign-in, and can be removed. */
  isSignedOut: boolean;
  /** The next press on the delete button removes the account. */
  isArmed: boolean;
  /**
   * Replaces the button's text with a spinner and blocks further presses. The parent sets it just
   * for the armed tile, so the spinner and the minus icon don't appear together.
   */
  isRemoving: boolean;
  onPress: () => void;
  /**
   * Called on each press of the delete button, the first one included. The parent decides whether
   * that press arms the button or removes the account.
   */
  onRemove: () => void;
};

/**
 * Shared by the avatar and the veil: the veil is pulled up by exactly this height to cover the
 * picture, so both must change together.
 */
const PICTURE = 44;
const DARK = '#4C4C4C';

/** A linked account: a press opens it, or leads to its sign-in. */
export function AccountTile({ gateway, isSignedOut, isArmed, ...props }: AccountTileProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const { store, picture, notifications } = gateway;
  const name = fullName(gateway);
  // Background of the sign-in label. The brand may set any colour, so the label's text colour is
  // derived from it and not fixed to white.
  const foot = brand((s) => s.profile.color.profil_account_btDeleteColor, DARK);
  // Background of the delete button while it waits for the confirming press. Unarmed, the button
  // is DARK whatever the brand.
  const armed = brand((s) => s.profile.color.profil_account_pinNotificationColor, DARK);
  return (
    <View>
      <Pressable
        namedByContent
        onPress={props.onPress}
        style={[tile.frame, isSignedOut && styles.left]}
      >
        <View>
          <Avatar normalSize size={PICTURE} source={picture} />
          {isSignedOut && <View style={styles.veil} />}
        </View>
        <View style={tile.words}>
          <Text numberOfLines={isSignedOut ? 1 : 2} fit={false} style={styles.name}>
            {name}
          </Text>
          <Text oneLine fit={false} style={styles.store}>
            {store}
          </Text>
          {isSignedOut && (
            <Text
              oneLine
              style={[
                styles.call,
                { backgroundColor: foot, color: legible(colors.white, foot, 4.5) },
              ]}
            >
              {t('auth_connection_button')}
            </Text>
          )}
        </View>
        {notifications > 0 && (
          <View
            {...accessibleOnIos}
            role="img"
            aria-label={String(notifications)}
            style={[styles.dot, isSignedOut && styles.seen]}
          />
        )}
      </Pressable>
      {isSignedOut && (
        <Pressable
          label={`${t('profil_accountDelete')} ${isArmed ? t('profil_accountDeleteConfirm') : name}`}
          onPress={props.onRemove}
          disabled={props.isRemoving}
          size={22}
          style={[styles.remove, isArmed ? { backgroundColor: armed } : styles.unarmed]}
        >
          {props.isRemoving && <Spinner color={colors.white} on={colors.black} />}
          {!props.isRemoving && isArmed && (
            <Text style={[styles.confirm, { color: legible(colors.white, armed, 4.5) }]}>
              {t('profil_accountDeleteConfirm')}
            </Text>
          )}
          {!isArmed && <Icon name="minus" size={14} color={colors.white} />}
        </Pressable>
      )}
    </View>
  );
}

/**
 * The sizes depend on the tile's height of 64. Signed out, 12 of padding, 14 for the name, 14 for
 * the shop, and 3 + 16 for the label make 59, which is why the name then gets one line: a second
 * would make 73. The padding also moves the centred picture from 10 to 16 below the top, and
 * `seen` moves the dot by the same 6, from 7 to 13.
 */
const styles = StyleSheet.create({
  /** Keeps the name below the delete button. */
  left: { ...tile.faded, paddingTop: 12 },
  veil: {
    ...tile.faded,
    borderRadius: PICTURE / 2,
    height: PICTURE,
    marginTop: -PICTURE,
    width: PICTURE,
  },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 12, lineHeight: 14 },
  store: { color: colors.black, fontSize: 11, lineHeight: 14 },
  call: {
    alignSelf: 'flex-start',
    borderRadius: 6,
    fontSize: 11,
    lineHeight: 16,
    marginTop: 3,
    overflow: 'hidden',
    paddingHorizontal: 8,
  },
  dot: {
    backgroundColor: colors.live,
    borderColor: colors.white,
    borderRadius: 8,
    borderWidth: 2,
    height: 16,
    left: 41,
    position: 'absolute',
    top: 7,
    width: 16,
  },
  seen: { opacity: 0.1, top: 13 },
  remove: {
    alignItems: 'center',
    borderRadius: 11,
    height: 22,
    justifyContent: 'center',
    minWidth: 22,
    position: 'absolute',
    right: -4,
    top: -8,
  },
  unarmed: { backgroundColor: DARK, borderColor: colors.white, borderWidth: 1 },
  confirm: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 9,
    paddingHorizontal: 8,
  },
});
