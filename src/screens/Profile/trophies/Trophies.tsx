import { StyleSheet, View } from 'react-native';
import { IconLink } from '@/components/common/IconLink';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { TileRow } from '@/components/molecules/TileRow';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { RawTrophyWon } from '@/records/stats';
import { colors, fonts } from '@/theme/theme';
import { SectionTitle } from '../cards/SectionTitle';
import type { TrophiesParams } from '../params';
import { SIZE, TrophyCard } from './TrophyCard';
import { trophyTexts } from './trophyTexts';
import { useTrophies } from './useTrophies';

type TrophiesProps = {
  won: readonly RawTrophyWon[];
  isPos: boolean;
  isSelected?: boolean;
  /** Name of the profile's member. */
  name: string;
  /** Params of the page with all trophies. */
  target: TrophiesParams;
  onOpen?: () => void;
};

/** The trophies that a member or a shop has won. */
export function Trophies({ won, isPos, isSelected = false, name, ...props }: TrophiesProps) {
  const { t } = useTexts();
  const trophies = useTrophies(won).won;
  const texts = trophyTexts({ isPos, isSelected });

  function open() {
    go(ROUTES.APP.PROFILE.TROPHIES, props.target);
    props.onOpen?.();
  }

  return (
    <View>
      <View style={styles.head}>
        <SectionTitle>{t(texts.label, { count: trophies.length })}</SectionTitle>
        <IconLink
          label={t('profile_trophies_see_more')}
          iconName="arrow-right"
          color={colors.grey}
          onPress={open}
          linkStyle={styles.link}
          textStyle={styles.more}
        />
      </View>
      {won.length === 0 && <Text style={styles.empty}>{t(texts.empty, { name })}</Text>}
      <TileRow
        data={trophies}
        keyOf={({ id }) => id}
        width={SIZE}
        height={SIZE + 54}
        renderTile={(trophy, index) => (
          <Pressable namedByContent onPress={open}>
            <TrophyCard trophy={trophy} isWon index={index} />
            <Text numberOfLines={2} style={styles.name}>
              {trophy.name}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    justifyContent: 'space-between',
    // Keeps the link above the row of trophies, which overlaps it.
    zIndex: 1,
  },
  link: { marginRight: GUTTER, minHeight: 25 },
  more: { fontSize: 14 },
  empty: { fontSize: 14, marginBottom: 10, marginHorizontal: GUTTER },
  name: {
    color: colors.grey,
    fontFamily: fonts.gilroy.bold,
    fontSize: 15,
    lineHeight: 19,
    marginTop: 10,
    textAlign: 'center',
  },
});
