import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useNotice } from '@/components/common/useNotice';
import { type Document, DocumentList } from '@/components/Documents/DocumentList';
import { AppLayout } from '@/components/layout/AppLayout';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { WithReader } from '@/components/Pdf/WithReader';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { sharePdf } from '@/platform/sharePdf';
import type { DocumentGroup } from '@/records/others';
import { fanalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useMount } from '@/utils/useMount';

type DocumentsProps = {
  /** What the documents are about. */
  subject: string;
  groups: readonly DocumentGroup[];
  /** Whether files can be shared. */
  canShare?: boolean;
};

const view = 'lesson_review';

/** The documents of a product or a collection. An opened file replaces the list. */
export function Documents({ subject, groups, canShare = false }: DocumentsProps) {
  const { t } = useTexts();
  const notice = useNotice();
  const color = useBrand()((s) => s.learning.color.section, colors.challenge);
  const [file, setFile] = useState<Document>();
  useMount(() => fanalytics.logScreenView(view));

  const share = ({ content, name }: Document) =>
    sharePdf(content, name).catch(() => notice('common_error'));
  const reader = file && (
    <PDFReader
      label={file.name}
      source={file.content}
      onClose={() => setFile(undefined)}
      onShare={canShare ? () => share(file) : undefined}
    />
  );
  return (
    <WithReader reader={reader}>
      <AppLayout onClose={() => back()}>
        <Title level={1} label={t('learning_annexes_title')} style={styles.title} />
        <Text style={styles.subject}>{subject}</Text>
        <DocumentList groups={groups} color={color} onFile={setFile} />
      </AppLayout>
    </WithReader>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: TITLE_MARGIN, marginTop: 20 },
  subject: {
    fontFamily: fonts.gilroy.light,
    marginHorizontal: 40,
    marginTop: 8,
    textAlign: 'center',
  },
});
