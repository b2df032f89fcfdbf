import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { IconButton } from '@/components/common/IconButton';
import { Image } from '@/components/common/Image';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';

type SearchAvatarProps = {
  source: string | null | undefined;
  /** A picture over the avatar's lower edge. */
  like?: string | null;
  path: () => void;
  pressButton: () => void;
  onScan?: () => void;
  showScanButton?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Header of the catalogue: avatar, search and scan button. */
export function SearchAvatar({
  source,
  like,
  path,
  pressButton,
  onScan,
  ...props
}: SearchAvatarProps) {
  const { t } = useTexts();
  return (
    <View style={[styles.row, props.style]}>
      <View>
        <Avatar
          normalSize
          size={40}
          source={source}
          onPress={path}
          label={t('profile_categories_profil')}
        />
        {like && <Image source={like} style={styles.like} />}
      </View>
      <IconButton
        label={t('learning_search_placeholder')}
        icon="search"
        iconSize={20}
        color={colors.black}
        backgroundColor={colors.tags}
        borderRadius={20}
        paddingVertical={12}
        onPress={pressButton}
        buttonStyle={styles.search}
        textStyle={styles.searchText}
      />
      {props.showScanButton && (
        <Pressable label={t('scan_title')} onPress={onScan} style={styles.scan}>
          <Image source={pictures.toolbox.scan} contentFit="contain" style={styles.scanPicture} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  like: { bottom: -10, height: 25, left: 25, position: 'absolute', width: 25 },
  search: { flex: 1 },
  searchText: { fontFamily: fonts.gilroy.light },
  scan: {
    alignItems: 'center',
    backgroundColor: colors.defi,
    borderRadius: 10,
    height: TOUCH_TARGET + 1,
    justifyContent: 'center',
    width: TOUCH_TARGET + 1,
  },
  scanPicture: { height: 27, width: 25 },
});
