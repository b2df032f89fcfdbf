import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Divider } from '@/components/common/Divider';
import { IconLink } from '@/components/common/IconLink';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { GUTTER } from '@/components/layout/measures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type SectionHeaderProps = {
  title: string;
  /** Label of the link to the rest of the section. */
  link?: string | undefined;
  onPressLink?: () => void;
};

/** Heads a section of the feed. */
export function SectionHeader({ title, link, onPressLink }: SectionHeaderProps) {
  const brand = useBrand();
  const textColor = useTextColor();
  const background = useBackground();
  const underscore = brand(
    (s) => s.home.section.home_section_title_underscore_color,
    colors.challenge,
  );
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        {title !== '' && (
          <Title
            label={title}
            fontSize={18}
            numberOfLines={2}
            textAlign="left"
            color={textColor(
              (s) => s.home.section.home_section_title_txt_color,
              colors.profil,
              background,
            )}
          />
        )}
        <Divider color={underscore} style={styles.underscore} />
      </View>
      {link !== undefined && (
        <IconLink
          label={link}
          iconName="arrow-right"
          color={textColor(
            (s) => s.home.section.home_section_seeall_bt_txt_color,
            colors.challenge,
            background,
          )}
          onPress={onPressLink}
          linkStyle={styles.link}
          textStyle={styles.linkText}
          noOneLine
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    columnGap: 15,
    flexDirection: 'row',
    // A long link gets a line of its own.
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    rowGap: 4,
    marginBottom: 14,
    paddingHorizontal: GUTTER,
  },
  title: { flexBasis: '60%', flexGrow: 1 },
  underscore: { height: 3, marginTop: 6 },
  link: { maxWidth: '100%' },
  linkText: { fontSize: 14, lineHeight: 22 },
});
