import type { ReactNode } from 'react';
import { Title } from '@/components/common/Title';
import { BackHeader } from '@/components/layout/BackHeader';
import { useTexts } from '@/localization/useTexts';

/** The assistant's name between the back button and other buttons. */
export function ChatHeader({ onBack, children }: { onBack: () => void; children?: ReactNode }) {
  const { t } = useTexts();
  return (
    <BackHeader onBack={onBack} end={children}>
      <Title level={1} label={t('chatbot_title')} numberOfLines={2} />
    </BackHeader>
  );
}
