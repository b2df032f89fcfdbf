import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Button } from '@/components/common/Button';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { learningTabRoute } from '@/navigation/learningTabRoute';
import { goToTab } from '@/navigation/navigate';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';

/** Lessons that a member must complete before the first battle. */
export const LESSONS = 3;

/** Shown instead of the battles until the member has completed enough lessons. */
export function BattleUnauthorized({ lessons }: { lessons: number }) {
  const { t } = useTexts();
  const { title, text } = useBattleLook();
  const catalogue = useAppSelector((state) => learningTabRoute(selectLaunch(state).settings));
  const count = LESSONS - lessons;
  return (
    <View style={styles.area}>
      <Image source={pictures.unauthorized} contentFit="contain" style={styles.picture} />
      <Title level={1} fontSize={24} color={title} label={t('battle_unauthorized_lesson_title')} />
      <Text style={[styles.text, { color: text }]}>
        {t('battle_unauthorized_lesson_description')}
      </Text>
      <View
        {...accessibleOnIos}
        role="img"
        aria-label={`${lessons} / ${LESSONS}`}
        style={styles.places}
      >
        {Array.from({ length: LESSONS }, (_, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the places are all alike
          <View key={at} style={styles.place}>
            {at < lessons && <Icon name="check" size={32} stroke={3} color={shades.accepted} />}
          </View>
        ))}
      </View>
      <Text style={[styles.text, styles.advice, { color: text }]}>
        {t('battle_unauthorized_lesson_advice', { count })}
      </Text>
      <Button
        label={t('battle_unauthorized_lesson_button', { count })}
        onPress={() => goToTab(catalogue)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center', padding: 24 },
  picture: { height: 110, width: 110 },
  text: { lineHeight: 23, maxWidth: 360, textAlign: 'center' },
  advice: { fontFamily: fonts.gilroy.bold },
  places: { flexDirection: 'row', gap: 14 },
  place: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 28,
    height: 56,
    justifyContent: 'center',
    width: 56,
  },
});
