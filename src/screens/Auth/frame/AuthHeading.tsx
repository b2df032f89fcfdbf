import { StyleSheet } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { colors, fonts } from '@/theme/theme';

export type AuthHeadingProps = {
  titleConfig?: { label: string; size?: number } | undefined;
  /** `subContent` may be written in Markdown. */
  descriptionConfig?: { content?: string; subContent?: string } | undefined;
};

export function AuthHeading({ titleConfig: title, descriptionConfig = {} }: AuthHeadingProps) {
  const { content, subContent } = descriptionConfig;
  return (
    <>
      {title && <Title label={title.label} fontSize={title.size} color={colors.white} level={1} />}
      {content && <Text style={styles.description}>{content}</Text>}
      {subContent && (
        <HtmlText format="markdown" style={[styles.description, styles.light]}>
          {subContent}
        </HtmlText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  description: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    textAlign: 'center',
  },
  light: { fontFamily: fonts.gilroy.light },
});
