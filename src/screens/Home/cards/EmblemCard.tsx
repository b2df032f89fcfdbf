import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Divider } from '@/components/common/Divider';
import { legible } from '@/components/common/legible';
import { RoundedIcon } from '@/components/common/RoundedIcon';
import { Tag } from '@/components/common/Tag';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord } from '@/utils/text';
import { HomeCard } from '../blocks/HomeCard';
import type { FeedCardProps } from './card';

type EmblemCardProps = FeedCardProps & {
  emblem: number | string;
  backgroundColor: string;
  color?: string;
  /** Element over the card's lower edge. */
  footer: ReactNode;
};

/** A coloured card with an emblem over its upper edge. */
function EmblemCard({ feed, emblem, footer, color, ...card }: EmblemCardProps) {
  const textColor = color ?? legible(colors.white, card.backgroundColor, 4.5);
  return (
    <View style={styles.whole}>
      <HomeCard {...card} namedByContent closeColor={card.backgroundColor}>
        <View style={styles.words}>
          {feed.title && (
            <Title label={feed.title} fontSize={17} textAlign="left" color={textColor} />
          )}
          <Divider color={textColor} />
          {feed.content && <Text style={{ color: textColor }}>{feed.content}</Text>}
        </View>
      </HomeCard>
      <RoundedIcon
        source={emblem}
        size={70}
        isSmallIcon
        backgroundColor={card.backgroundColor}
        style={styles.emblem}
      />
      <View style={styles.footer}>{footer}</View>
    </View>
  );
}

export function HomeBattleRequestCard(props: FeedCardProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const textColor = useTextColor();
  const backgroundColor = brand((s) => s.home.battles.backgroundColor, colors.battle);
  return (
    <EmblemCard
      {...props}
      emblem={brand((s) => s.home.battles.icon, pictures.battle)}
      backgroundColor={backgroundColor}
      color={textColor((s) => s.home.battles.color, colors.black, backgroundColor)}
      footer={
        <Button
          label={t('home_battle_launch')}
          onPress={props.onPress}
          backgroundColor={colors.white}
          color={colors.profil}
          padding={12}
        />
      }
    />
  );
}

/** Texts shared by the cards that promise more points. */
function useBonusWords() {
  const { t } = useTexts();
  const { firstWord, end } = getFirstWord(t('home_bonus_modal_title'));
  return { title: `${firstWord}\n${end.trim()}`, content: t('home_bonus_modal_description') };
}

/** A tag in the card's colour, or in black if that is unreadable on white. */
const Gain = ({ label, cardColor }: { label: string; cardColor: string }) => (
  <Tag label={label} color={legible(cardColor, colors.white, 4.5)} backgroundColor={colors.white} />
);

export function HomeBonusDayCard(props: Omit<FeedCardProps, 'feed'>) {
  const brand = useBrand();
  const backgroundColor = brand((s) => s.home.bonus_jour.backgroundColor, colors.bonus);
  return (
    <EmblemCard
      {...props}
      feed={useBonusWords()}
      emblem={brand((s) => s.home.bonus_jour.icon, pictures.bonus)}
      backgroundColor={backgroundColor}
      footer={<Gain label="X2" cardColor={backgroundColor} />}
    />
  );
}

export function HomeChallengeCard(props: Omit<FeedCardProps, 'feed'> & { isTeam?: boolean }) {
  const { isTeam = false, ...card } = props;
  const brand = useBrand();
  const ofMonth = brand((s) => s.home.challenge_mois.backgroundColor, colors.challenge);
  const backgroundColor = isTeam
    ? brand((s) => s.home.challenge_team.backgroundColor, ofMonth)
    : ofMonth;
  const icon = brand((s) => s.home.challenge_mois.icon, pictures.challenge);
  return (
    <EmblemCard
      {...card}
      feed={useBonusWords()}
      emblem={brand((s) => s.home.challenge_team.icon, icon)}
      backgroundColor={backgroundColor}
      footer={<Gain label="+ 200 XP" cardColor={backgroundColor} />}
    />
  );
}

const styles = StyleSheet.create({
  whole: { marginVertical: 30 },
  words: { gap: 12, paddingBottom: 40, paddingHorizontal: 20, paddingTop: 50 },
  emblem: { alignSelf: 'center', position: 'absolute', top: -30 },
  footer: { alignItems: 'center', marginTop: -20 },
});
