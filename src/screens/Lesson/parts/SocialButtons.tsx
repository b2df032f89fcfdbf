import { useState } from 'react';
import { Bone } from '@/components/common/Pulse';
import { LearningNetworkButton } from '@/components/Learning/LearningNetworkButton';
import { LikeButton } from '@/components/Learning/LikeButton';
import { type Mark, useMark } from '@/components/Learning/useMark';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { useBrand } from '@/theme/useBrand';
import { useAfterAnimation } from '../useAfterAnimation';
import { SocialRow } from './SocialRow';

type SocialButtonsProps<Id> = {
  /** What is liked, pinned, reviewed and shared. */
  subject: Id;
  likes: number;
  like: Mark<Id>;
  pin: Mark<Id>;
  reviews: number | null | undefined;
  /** Undefined if there is nothing to review. */
  onReviews: (() => void) | undefined;
  onShare: (() => void) | undefined;
};

/** Which of the buttons the company wants. */
function useSocialSwitches() {
  const brand = useBrand();
  return {
    like: brand((s) => s.learning.learning_like_switch, false),
    pin: brand((s) => s.learning.learning_pin_switch, false),
    reviews: brand((s) => s.learning.learning_comment_switch, false),
    share: brand((s) => s.learning.learning_share_switch, false),
  };
}

/** Buttons to like, pin, review and share, as far as the company wants them. */
export function SocialButtons<Id>({ subject, likes, reviews, ...props }: SocialButtonsProps<Id>) {
  const { t } = useTexts();
  const wanted = useSocialSwitches();
  const afterAnimation = useAfterAnimation();
  const [fault, tell] = useState<TextKey>();
  const like = useMark(subject, props.like, tell);
  const pin = useMark(subject, props.pin, tell);

  if (!Object.values(wanted).includes(true)) return null;
  return (
    <SocialRow fault={fault}>
      {wanted.like && (
        <LikeButton
          likes={like.count(likes)}
          isLiked={like.isOn}
          loading={like.isWaiting}
          onPress={like.toggle}
        />
      )}
      {wanted.pin && (
        <LearningNetworkButton
          icon="paperclip"
          title={t(pin.isOn ? 'learning_pined' : 'learning_pin')}
          isOn={pin.isOn}
          loading={pin.isWaiting}
          onPress={pin.toggle}
        />
      )}
      {props.onReviews && wanted.reviews && (
        <LearningNetworkButton
          icon="message-circle"
          title={[reviews, t('learning_details_link_evaluation')].join(' ').trim()}
          onPress={afterAnimation(props.onReviews)}
        />
      )}
      {props.onShare && wanted.share && (
        <LearningNetworkButton
          icon="send"
          title={t('learning_share_todo')}
          onPress={afterAnimation(props.onShare)}
        />
      )}
    </SocialRow>
  );
}

/** Placeholders for the buttons while the lesson loads. */
export function SocialSkeleton() {
  const buttons = Object.entries(useSocialSwitches()).filter(([, isWanted]) => isWanted);
  if (!buttons.length) return null;
  return (
    <SocialRow>
      {buttons.map(([button]) => (
        <Bone key={button} width={130} height={50} />
      ))}
    </SocialRow>
  );
}
