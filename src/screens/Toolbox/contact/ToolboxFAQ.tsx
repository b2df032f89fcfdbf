import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlSections } from '@/components/common/HtmlSections';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER } from '@/components/layout/measures';
import { useDocumentation } from '@/components/layout/useDocumentation';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { DocumentCategory } from '@/records/documents';
import { fanalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme/theme';
import { ToolHeader, useToolColor } from '../ToolHeader';

const view = 'faq_view';

/** The company's questions and answers; one category is open at a time. */
export default function ToolboxFAQ() {
  const { t } = useTexts();
  const faq = useDocumentation('faq');
  const [open, setOpen] = useState<number | null>(null);
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && faq.status === 'done') setIsPulled(false);
  useOnFocus(() => fanalytics.logScreenView(view));

  function refresh() {
    setIsPulled(true);
    faq.more();
  }

  return (
    <AppLayout onBack={() => back()} refreshingState={isPulled} onRefreshMethod={refresh}>
      <ToolHeader tool="faq" title={t('toolbox_faq_title')} text={t('toolbox_faq_description')} />
      <View style={styles.list}>
        {faq.items.map((category) => (
          <Category
            key={category.id}
            category={category}
            isOpen={category.id === open}
            onPress={() => setOpen(category.id === open ? null : category.id)}
          />
        ))}
      </View>
      <ListFooter pages={faq} empty={{ text: t('common_no_result') }} />
    </AppLayout>
  );
}

type CategoryProps = { category: DocumentCategory; isOpen: boolean; onPress: () => void };

function Category({ category: { title, content }, isOpen, onPress }: CategoryProps) {
  const color = useToolColor();
  return (
    <View style={styles.category}>
      <Pressable aria-expanded={isOpen} label={title} onPress={onPress} style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={colors.profil} />
      </Pressable>
      {isOpen && <HtmlSections sections={content} color={color} style={styles.answers} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...column, paddingHorizontal: GUTTER, paddingTop: GUTTER },
  category: { borderBottomColor: colors.silver, borderBottomWidth: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 64 },
  title: { flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 23 },
  answers: { paddingBottom: 24 },
});
