import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useNotice } from '@/components/common/useNotice';
import { AppLayout } from '@/components/layout/AppLayout';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { sharePdf } from '@/platform/sharePdf';
import { fanalytics } from '@/services/analytics';
import { fonts } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { type Document, type DocumentGroup, DocumentList } from './DocumentList';

type DocumentsProps = {
  /** What the documents are about. */
  subject: string;
  groups: readonly DocumentGroup[];
  /** Files can be handed on. */
  canShare?: boolean;
};

const view = 'lesson_review';

/** The documents around a product or a collection; a file is read in their place. */
export function Documents({ subject, groups, canShare = false }: DocumentsProps) {
  const { t } = useTexts();
  const notice = useNotice();
  const [file, setFile] = useState<Document>();
  useMount(() => {
    fanalytics.logScreenView({ screen_name: view, screen_class: view });
  });

  if (file) {
    const share = () => sharePdf(file.content, file.name).catch(() => notice('common_error'));
    return (
      <PDFReader
        source={file.content}
        onClose={() => setFile(undefined)}
        onShare={canShare ? share : undefined}
      />
    );
  }
  return (
    <AppLayout onClose={() => back()}>
      <Title level={1} label={t('learning_annexes_title')} style={styles.title} />
      <Text style={styles.subject}>{subject}</Text>
      <DocumentList groups={groups} onFile={setFile} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 70, marginTop: 20 },
  subject: {
    fontFamily: fonts.gilroy.light,
    marginHorizontal: 40,
    marginTop: 8,
    textAlign: 'center',
  },
});
