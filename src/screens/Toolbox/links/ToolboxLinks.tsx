/*
 * Shows the groups of links and documents that came with the launch data, or an empty state when
 * there are none. Choosing a document stores it in local state, which hands a PDF reader to the
 * wrapper around the page. Closing the reader clears that state and brings the list back, without
 * any navigation.
 */
import { useState } from 'react';
import { EmptyState } from '@/components/common/EmptyState';
import { type Document, DocumentList } from '@/components/Documents/DocumentList';
import { AppLayout } from '@/components/layout/AppLayout';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { WithReader } from '@/components/Pdf/WithReader';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { useMount } from '@/utils/useMount';
import { ToolHeader, useToolColor } from '../ToolHeader';

const view = 'toolbox_review_view';

/** The company's links and documents. A document opens in place of the list. */
export default function ToolboxLinks() {
  const { t } = useTexts();
  const color = useToolColor();
  // May be missing as well as empty; the length test below treats both alike.
  const groups = useAppSelector((state) => selectLaunch(state).others);
  // Undefined means that no document is open, and then the wrapper gets no reader.
  const [file, setFile] = useState<Document>();
  useMount(() => fanalytics.logScreenView(view));

  return (
    <WithReader
      reader={
        file && (
          <PDFReader label={file.name} source={file.content} onClose={() => setFile(undefined)} />
        )
      }
    >
      <AppLayout onBack={() => back()}>
        <ToolHeader tool="link" title={t('toolbox_link_title')} />
        {groups?.length ? (
          <DocumentList color={color} onFile={setFile} groups={groups} />
        ) : (
          <EmptyState picture={pictures.wheel_lesson} text={t('common_no_result')} />
        )}
      </AppLayout>
    </WithReader>
  );
}
