import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { PROFILE_MODE, type ProfileMode } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';

type PrivacyModesProps = {
  mode: ProfileMode;
  onChange: (mode: ProfileMode) => void;
  /** Colour of the texts. */
  color: string;
};

const modes = [PROFILE_MODE.PUBLIC, PROFILE_MODE.PRIVATE, PROFILE_MODE.ANONYMOUS];

/** Who may see the member's profile. */
export function PrivacyModes({ mode, onChange, color }: PrivacyModesProps) {
  const { t } = useTexts();
  const chosen = {
    color: legible(colors.defi, useBackground(), 4.5),
    fontFamily: fonts.gilroy.bold,
  };
  return (
    <View style={styles.modes}>
      <View role="radiogroup" aria-label={t('profile_settings_mode')} style={styles.row}>
        {modes.map((name) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={name === mode}
            label={t(`profile_settings_modes_${name}`)}
            onPress={() => onChange(name)}
            style={styles.mode}
          >
            <Image
              source={pictures.profile[name]}
              contentFit="contain"
              style={[styles.picture, name !== mode && styles.other]}
            />
            <Text oneLine style={[styles.name, { color }, name === mode && chosen]}>
              {t(`profile_settings_modes_${name}`)}
            </Text>
          </Pressable>
        ))}
      </View>
      <Text style={[styles.text, { color }]}>{t('profile_settings_mode')}</Text>
      <View style={styles.meanings}>
        {modes.map((name, index) => (
          <View
            key={name}
            aria-hidden={name !== mode}
            style={[styles.meaning, index > 0 && styles.over, name !== mode && styles.unseen]}
          >
            <Title label={`“${t(`profile_settings_modes_${name}`)}”`} color={color} />
            <Text style={[styles.text, { color }]}>
              {t(`profile_settings_description_${name}`)}
            </Text>
            {name !== PROFILE_MODE.PUBLIC && (
              <Text style={[styles.text, styles.bold, { color }]}>
                {t('profile_settings_switch_mode')}
              </Text>
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  modes: { gap: 10 },
  row: { flexDirection: 'row', gap: 8, marginBottom: 6 },
  meanings: { flexDirection: 'row' },
  /** All descriptions share one place, as tall as the longest, so that nothing moves. */
  meaning: { flexShrink: 0, gap: 10, width: '100%' },
  over: { marginLeft: '-100%' },
  unseen: { opacity: 0 },
  mode: { alignItems: 'center', flex: 1, gap: 8 },
  picture: { height: 64, width: 64 },
  other: { opacity: 0.5 },
  name: { fontSize: 15 },
  text: { lineHeight: 22, textAlign: 'center' },
  bold: { fontFamily: fonts.gilroy.bold },
});
