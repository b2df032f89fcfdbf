/*
 * Lists the linked accounts in a sideways scrolling row that starts with the add button, and turns
 * presses on a tile into the right callback. A press on the tile goes to sign-in or opens the
 * account, depending on `isSignedOut`; a press on its delete button must come twice before
 * `onRemove` is called. The one piece of state is the armed account, so at most one member id
 * awaits confirmation at a time.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { column } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { RawGateway } from '@/records/profile';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { AccountTile } from './AccountTile';
import { tile } from './tile';

type LinkedAccountsProps = {
  gateways: readonly RawGateway[];
  isSignedOut: (gateway: RawGateway) => boolean;
  /**
   * One flag for the whole list. It is combined with the armed account below, so that the spinner
   * shows on the tile being removed and not on its neighbours.
   */
  isRemoving: boolean;
  /** Colour behind the title. */
  backgroundColor: string;
  onAdd: () => void;
  onOpen: (gateway: RawGateway) => void;
  onSignIn: (gateway: RawGateway) => void;
  onRemove: (gateway: RawGateway) => void;
};

/** The member's other accounts, with a button to add one. */
export function LinkedAccounts({ gateways, isSignedOut, ...props }: LinkedAccountsProps) {
  const { t } = useTexts();
  /** The account whose delete button was pressed once: the second press removes it. */
  const [armed, setArmed] = useState<number | null>(null);

  // Disarms first, whichever account was pressed, so that a forgotten first press on a delete
  // button can't turn a much later one into a removal.
  function press(gateway: RawGateway) {
    setArmed(null);
    if (isSignedOut(gateway)) props.onSignIn(gateway);
    else props.onOpen(gateway);
  }

  // With nothing armed, a press for member 2 stores 2; a press for member 3 then stores 3, and a
  // second press for 3 removes it. The account stays armed after that, because the tile needs it
  // to show its spinner while the removal runs.
  function remove(gateway: RawGateway) {
    if (armed === gateway.idmember) props.onRemove(gateway);
    else setArmed(gateway.idmember);
  }

  const title = (
    <Text
      role="heading"
      aria-level={2}
      style={[styles.title, { color: legible(colors.white, props.backgroundColor, 4.5) }]}
    >
      {t('profil_accountAll')}
    </Text>
  );
  // Built once and placed in either layout below, as is the title, so the two can't differ in text
  // or behaviour.
  const add = (
    <Pressable label={t('profil_accountAdd')} onPress={props.onAdd} style={tile.frame}>
      <Image source={pictures.profile.add_account} contentFit="contain" style={styles.picture} />
      <Text numberOfLines={3} style={styles.addText}>
        {t('profil_accountAdd')}
      </Text>
    </Pressable>
  );

  // An empty list needs no scrolling, so title and button share one row instead.
  if (gateways.length === 0) {
    return (
      <View style={[styles.area, styles.alone]}>
        {title}
        {add}
      </View>
    );
  }
  return (
    <View style={styles.area}>
      {title}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {add}
        {gateways.map((gateway) => (
          <AccountTile
            key={gateway.id}
            gateway={gateway}
            isSignedOut={isSignedOut(gateway)}
            isArmed={armed === gateway.idmember}
            isRemoving={props.isRemoving && armed === gateway.idmember}
            onPress={() => press(gateway)}
            onRemove={() => remove(gateway)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...column, marginTop: 16 },
  /** Without other accounts, the button to add one is beside the title. */
  alone: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingRight: 20,
  },
  title: {
    flexShrink: 1,
    fontFamily: fonts.gilroy.bold,
    fontSize: 16,
    paddingHorizontal: 20,
  },
  /** Room for the delete buttons above the tiles, and for the shadows below. */
  row: { gap: 10, paddingBottom: 15, paddingHorizontal: 20, paddingTop: 10 },
  picture: { height: 40, width: 40 },
  addText: { fontSize: 12, lineHeight: 15, maxWidth: 76 },
});
