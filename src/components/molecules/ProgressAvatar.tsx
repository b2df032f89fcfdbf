import type { ComponentProps } from 'react';
import { Avatar } from '@/components/common/Avatar';
import { CircleProgressBar } from '@/components/common/CircleProgressBar';

type Ring = Omit<ComponentProps<typeof CircleProgressBar>, 'radius' | 'children' | 'style'>;

type ProgressAvatarProps = Ring &
  ComponentProps<typeof Avatar> & { containerStyle?: ComponentProps<typeof Avatar>['style'] };

/** An avatar in a ring that shows the member's progress. */
export function ProgressAvatar(props: ProgressAvatarProps) {
  const { percent, borderWidth, color, shadowColor, containerStyle, ...avatar } = props;
  return (
    <CircleProgressBar
      radius={avatar.size / 1.8}
      percent={percent}
      borderWidth={borderWidth}
      color={color}
      shadowColor={shadowColor}
      style={containerStyle}
    >
      <Avatar {...avatar} />
    </CircleProgressBar>
  );
}
