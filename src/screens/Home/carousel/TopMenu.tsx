import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import type { IconName } from '@/components/common/icons';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useTextColor } from '@/components/common/useTextColor';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type Entry = { icon: IconName; label: string; onPress: () => void };

function MenuButton({ icon, label, onPress, isMain }: Entry & { isMain?: boolean }) {
  const brand = useBrand();
  const background = brand((s) => s.home.section.home_banner_video_bt_bg_color, colors.white);
  const textColor = useTextColor()(
    (s) => s.home.section.home_banner_video_bt_txt_color,
    colors.black,
    background,
  );
  const color = isMain ? textColor : colors.profil;
  return (
    <Pressable
      label={label}
      waits
      fillsFrame
      onPress={onPress}
      style={[styles.button, isMain && { backgroundColor: background }]}
    >
      <Icon name={icon} size={20} color={color} filled={isMain} />
      <Text oneLine style={[styles.label, { color }, isMain && styles.main]}>
        {label}
      </Text>
    </Pressable>
  );
}

type TopMenuProps = Record<'onPressInfo' | 'onPressVideo' | 'onPressQuiz', () => void>;

/** Buttons for the info, the video and the quiz of a slide's lesson. */
export function TopMenu({ onPressInfo, onPressVideo, onPressQuiz }: TopMenuProps) {
  const { t } = useTexts();
  return (
    <View style={styles.bar}>
      <MenuButton icon="info" label={t('home_banner_info')} onPress={onPressInfo} />
      <MenuButton icon="play" label={t('home_banner_video')} onPress={onPressVideo} isMain />
      <MenuButton icon="timer" label={t('home_banner_quiz')} onPress={onPressQuiz} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderRadius: 20,
    bottom: 10,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    height: 66,
    maxWidth: 480,
    overflow: 'hidden',
    position: 'absolute',
    width: '90%',
  },
  button: { alignItems: 'center', flex: 1, gap: 3, justifyContent: 'center', padding: 6 },
  label: { fontSize: 13, lineHeight: 16 },
  main: { fontFamily: fonts.gilroy.bold },
});
