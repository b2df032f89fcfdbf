import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Image } from '@/components/common/Image';
import { showDialog } from '@/components/common/showDialog';
import { Text } from '@/components/common/Text';
import { PictureModal } from '@/components/Picture/PictureModal';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import type { RegistrationForm } from './form';

const REFUSED = 'Sorry, we need camera roll permissions to make this work!';

async function askForLibrary(close: string) {
  const { granted } = await requestMediaLibraryPermissionsAsync();
  if (!granted) await showDialog({ text: REFUSED, confirm: close });
}

interface AvatarFieldProps {
  form: RegistrationForm;
  change: (changes: Pick<RegistrationForm, 'picture'>) => void;
}

/** The member's picture, or the initials if there is none. */
export function AvatarField({ form, change }: AvatarFieldProps) {
  const { t } = useTexts();
  const { firstname, lastname, picture } = form;
  const [isOpen, setIsOpen] = useState(false);
  const initials = [firstname, lastname].map((name) => name.trim().charAt(0).toUpperCase());
  const close = t('common_close');

  useEffect(() => {
    if (Platform.OS !== 'web') void askForLibrary(close);
  }, [close]);

  return (
    <>
      <View style={styles.avatar}>
        <View style={styles.disc}>
          {picture ? (
            <Image source={picture.uri} style={StyleSheet.absoluteFill} />
          ) : (
            <Text style={styles.initials}>{initials.join('')}</Text>
          )}
        </View>
        <FeatherButton
          label={t(picture ? 'common_delete' : 'common_edit')}
          iconName={picture ? 'x' : 'edit'}
          size={48}
          backgroundColor={colors.white}
          onPress={() => (picture ? change({ picture: null }) : setIsOpen(true))}
          style={styles.edit}
        />
      </View>
      <PictureModal
        isVisible={isOpen}
        onPictureEdit={(taken) => change({ picture: taken })}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const SIZE = 250;

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', height: SIZE, width: SIZE },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.input,
    borderColor: colors.white,
    borderRadius: SIZE / 2,
    borderStyle: 'dashed',
    borderWidth: 5,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: SIZE,
  },
  initials: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 80 },
  edit: { position: 'absolute', right: 12, top: 12 },
});
