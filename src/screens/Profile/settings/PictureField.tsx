import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { FeatherButton } from '@/components/common/FeatherButton';
import { type Picture, PictureModal } from '@/components/Picture/PictureModal';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type PictureFieldProps = {
  /** URL of the picture. */
  source: string | null;
  onChange: (picture: Picture) => void;
};

const PICTURE_SIZE = 100;

/** The member's picture, with a button to change it. */
export function PictureField({ source, onChange }: PictureFieldProps) {
  const { t } = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.field}>
      <Avatar size={PICTURE_SIZE} source={source} normalSize />
      <FeatherButton
        label={t('common_edit')}
        iconName="edit"
        size={40}
        iconSize={18}
        color={colors.profil}
        backgroundColor={colors.white}
        onPress={() => setIsOpen(true)}
        style={styles.edit}
      />
      <PictureModal isVisible={isOpen} onPictureEdit={onChange} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Overlaps the top edge of its card.
  field: { alignSelf: 'center', marginTop: -PICTURE_SIZE / 2 },
  edit: { bottom: -6, position: 'absolute', right: -6 },
});
