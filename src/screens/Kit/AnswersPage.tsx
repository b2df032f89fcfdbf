import { useState } from 'react';
import { Button } from '@/components/common/Button';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { Outcome } from '@/components/common/Outcome';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import { ListFooter } from '@/components/layout/ListFooter';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const offline = { status: 'failed', failure: { message: 'No answer' } } as const;
const pages = { items: [], status: 'done', fault: null, isWhole: true, more: () => {} } as const;

export function AnswersPage({ label, title, sentence }: Samples) {
  const [isTrying, setIsTrying] = useState(false);
  const [outcome, setOutcome] = useState<boolean>();
  const retry = () => setIsTrying(!isTrying);
  return (
    <>
      <Specimen name="Outcome: keeps its room">
        <Button label={label} onPress={() => setOutcome(!outcome)} />
        <Outcome
          keepsRoom
          isGood={outcome === true}
          text={outcome === undefined ? undefined : sentence}
        />
      </Specimen>
      <Specimen name="EmptyState">
        <EmptyState
          picture={pictures.battles.cup}
          title={title}
          text={sentence}
          action={{ label, onPress: () => {} }}
        />
      </Specimen>
      <Specimen name="FailureState" dark>
        <FailureState fault={offline} onRetry={retry} isTrying={isTrying} on={colors.challenge} />
      </Specimen>
      <Specimen name="SkeletonRows">
        <SkeletonRows />
      </Specimen>
      <Specimen name="ListFooter: nothing there, more to come, failed">
        <ListFooter pages={pages} empty={{ text: sentence }} />
        <ListFooter pages={{ ...pages, status: 'more' }} empty={{ text: sentence }} />
        <ListFooter
          pages={{ ...pages, fault: { status: 'failed', failure: { message: '', status: 500 } } }}
          empty={{ text: sentence }}
        />
      </Specimen>
    </>
  );
}
