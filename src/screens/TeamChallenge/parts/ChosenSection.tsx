/*
 * Wraps the children in a Section whose title line ends in an edit button. The button's label
 * joins the edit text and the title, so that several such buttons on one screen can be told apart.
 */
import type { ReactNode } from 'react';
import { FeatherButton } from '@/components/common/FeatherButton';
import { useTexts } from '@/localization/useTexts';
import { Section } from './Section';

type ChosenSectionProps = { title: string; onEdit: () => void; children: ReactNode };

/** A choice made earlier, with a button to edit it. */
export function ChosenSection({ title, onEdit, children }: ChosenSectionProps) {
  const { t } = useTexts();
  return (
    <Section
      title={title}
      end={
        <FeatherButton
          label={`${t('common_edit')}: ${title}`}
          iconName="edit"
          size={36}
          onPress={onEdit}
        />
      }
    >
      {children}
    </Section>
  );
}
