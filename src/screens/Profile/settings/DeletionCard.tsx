import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Card } from '@/components/common/Card';
import { HtmlText } from '@/components/common/HtmlText';
import { Outcome } from '@/components/common/Outcome';
import { useReveal } from '@/components/common/reveal';
import { shades } from '@/components/common/shades';
import { Title } from '@/components/common/Title';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { User } from '@/records/member';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useTimeout } from '@/utils/useTimeout';
import { useDeletion } from './useDeletion';

/** By then the layout has settled, and a double tap is over. */
const SETTLED_MS = 600;

/** Requests the account's deletion, or cancels that request. */
export function DeletionCard({ member }: { member: User }) {
  const { t } = useTexts();
  const dateText = useDates();
  const days = useBrand()((s) => s.general.deleting.user_delete_delayRetract, '');
  const { isAsking, isWaiting, fault, press, cancel } = useDeletion(member);
  const buttons = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const [isMoving, setIsMoving] = useState(false);
  useTimeout(SETTLED_MS, isMoving, () => setIsMoving(false));
  const isDeleting = member.is_already_deleting;
  const dates = {
    date_start: dateText(member.request_delete, 'moment') ?? '',
    date_end: dateText(member.request_delete_expired, 'moment') ?? '',
    member_delete: dateText(member.member_delete, 'moment') ?? '',
  };
  const quiet = { backgroundColor: colors.white, color: shades.trash };
  const sure = { backgroundColor: shades.trash, color: colors.white };

  /** Ignores a double tap, which would confirm the deletion if a phone is slow to redraw. */
  function pressOnce() {
    if (isMoving) return;
    setIsMoving(!isAsking);
    press();
  }

  return (
    <Card backgroundColor={colors.white} style={styles.card}>
      <Title
        label={t(isDeleting ? 'user_delete_inprogressTitle' : 'user_delete_explainTitle')}
        fontSize={18}
      />
      <HtmlText format="markdown" style={styles.text}>
        {isDeleting
          ? t('user_delete_inprogress', dates)
          : t('user_delete_explain', { value: days })}
      </HtmlText>
      {/* Scroll to the added button, which may be off screen. */}
      <View
        ref={buttons}
        onLayout={() => isAsking && reveal(buttons.current)}
        style={styles.buttons}
      >
        {isAsking && !isDeleting && (
          // Takes the place of the button just pressed, so that a double tap only cancels.
          <Button kind="secondary" label={t('common_cancel')} onPress={cancel} />
        )}
        <Button
          {...(isAsking ? sure : quiet)}
          label={t(
            isAsking ? 'user_delete_yes' : isDeleting ? 'user_delete_cancel' : 'user_delete_go',
            dates,
          )}
          loading={isWaiting}
          onPress={pressOnce}
          style={isMoving && styles.untouchable}
        />
      </View>
      <Outcome text={fault && t(fault)} isGood={false} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 14, padding: 20 },
  buttons: { gap: 14 },
  untouchable: { pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
