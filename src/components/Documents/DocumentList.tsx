import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useNotice } from '@/components/common/useNotice';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { DocumentGroup } from '@/records/others';
import { colors, fonts } from '@/theme/theme';
import { openApp } from '@/utils/openAddress';
import { reviewIcon } from './reviewIcon';

export type Document = DocumentGroup['features'][number];

type DocumentListProps = {
  groups: readonly DocumentGroup[];
  /** Colour of the headings above texts. */
  color: string;
  /** Opens a PDF file. */
  onFile: (file: Document) => void;
};

type EntryProps = Omit<DocumentListProps, 'groups'> & { entry: Document };

function Entry({ entry, color, onFile }: EntryProps) {
  const { name, type, content } = entry;
  const notice = useNotice();

  async function open() {
    if (type !== 'link') onFile(entry);
    else if (!(await openApp(content))) notice('common_error');
  }

  if (type === 'text') {
    return (
      <View style={styles.text}>
        <Text
          role="heading"
          aria-level={3}
          style={[styles.heading, { color: legible(color, colors.white) }]}
        >
          {name}
        </Text>
        <HtmlText format="html">{content}</HtmlText>
      </View>
    );
  }
  const icon = Object.hasOwn(reviewIcon, type) ? reviewIcon[type] : undefined;
  return (
    <Pressable role="link" label={name} onPress={open} style={styles.row}>
      {icon && <Icon name={icon} size={20} color={colors.grey} />}
      <Text style={styles.link}>{name}</Text>
    </Pressable>
  );
}

/** Links to open, files to read and texts, in the groups that the company has made. */
export function DocumentList({ groups, ...props }: DocumentListProps) {
  const { t } = useTexts();
  if (!groups.length) return <Text style={styles.empty}>{t('learning_annexes_empty')}</Text>;
  return (
    <View style={styles.list}>
      {groups.map(({ title, features }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: companies may name two of them alike
        <View key={at}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          {features.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same
            <Entry key={index} entry={entry} {...props} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { padding: 20, textAlign: 'center' },
  list: { ...column, gap: 26, padding: GUTTER },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 23, marginBottom: 4 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: TOUCH_TARGET },
  link: {
    color: colors.grey,
    flexShrink: 1,
    fontFamily: fonts.gilroy.bold,
    // File names have no spaces to break at.
    minWidth: 0,
    textDecorationLine: 'underline',
  },
  text: { gap: 6, marginTop: 8 },
  heading: { fontFamily: fonts.gilroy.bold },
});
