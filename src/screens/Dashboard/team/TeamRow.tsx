import { useRef, useState } from 'react';
import {
  Animated,
  type HostInstance,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { List, type ListHandle } from '@/components/common/List';
import { moveFocusTo } from '@/components/common/moveFocusTo';
import { GUTTER } from '@/components/layout/measures';
import { useIsSmall } from '@/components/layout/useIsSmall';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { useTexts } from '@/localization/useTexts';
import type { TeamMember } from '@/records/managerStats';
import { useDebounce } from '@/utils/useDebounce';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { GivenLike } from './GivenLike';
import { LikeRow } from './LikeRow';
import { MemberPortrait } from './MemberPortrait';
import { measuresFor } from './measures';
import { useThanks } from './useThanks';

type TeamRowProps = {
  team: readonly TeamMember[];
  /** Index of the colleague whose activity is shown. */
  selected: number;
  onSwipe: (to: number) => void;
  /** May return a promise, which ends when the new page is open. */
  onTap: (at: number) => unknown;
};

/** Time without a scroll event after which the row has stopped. */
const SCROLL_END_MS = 100;

/** Portraits are wider than their slots: the next slot must not take their taps. */
const Slot = (props: ViewProps) => <View {...props} style={[props.style, styles.slot]} />;

/** The team side by side. A swipe brings a colleague to the front; the buttons below thank them. */
export function TeamRow({ team, selected, onSwipe, onTap }: TeamRowProps) {
  const { t } = useTexts();
  const measures = measuresFor(useWindowDimensions().width, useIsSmall());
  const { slot, width, height, after } = measures;
  const row = useRef<ListHandle<TeamMember>>(null);
  const [offset] = useState(() => new Animated.Value(0));
  // Updated while scrolling: a quick tap must not thank the previous colleague.
  const [reached, setReached] = useState(selected);
  const front = Math.min(reached, team.length - 1);
  const thanks = useThanks();
  const isStill = useReducedMotion();
  const likes = useRef<HostInstance>(null);
  const member = team[front];

  const settle = useDebounce((nearest: number) => {
    if (nearest !== selected) onSwipe(nearest);
  }, SCROLL_END_MS);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    const nearest = Math.min(Math.max(Math.round(x / slot), 0), team.length - 1);
    offset.setValue(x);
    setReached(nearest);
    settle(nearest);
  }

  function tap(at: number) {
    row.current?.scrollToOffset({ animated: !isStill, offset: at * slot });
    // Move the focus to the likes: tabbing there would bring each portrait to the front.
    if (at !== front) moveFocusTo(likes.current);
    return onTap(at);
  }

  // Hide the likes while the row moves: they belong to the colleague in front.
  const opacity = Animated.modulo(offset, slot).interpolate({
    inputRange: [0, slot / 4, (3 * slot) / 4, slot],
    outputRange: [1, 0, 0, 1],
  });

  return (
    <>
      <SectionHeader title={t('DBManager_team_title')} />
      <List
        ref={row}
        horizontal
        // `pagingEnabled` snaps to portraits in browsers, `snapToInterval` on phones.
        pagingEnabled
        snapToInterval={slot}
        decelerationRate="fast"
        disableIntervalMomentum
        data={team}
        extraData={[front, selected, slot]}
        keyExtractor={({ idmember }) => String(idmember)}
        CellRendererComponent={Slot}
        getItemLayout={(_, index) => ({ index, length: slot, offset: slot * index })}
        onScroll={follow}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.slots, { paddingRight: after, paddingVertical: REACH }]}
        style={[styles.row, { height: height + 2 * REACH }]}
        renderItem={({ item, index }) => (
          <MemberPortrait
            member={item}
            at={index}
            offset={offset}
            measures={measures}
            onPress={() => tap(index)}
            corner={
              index === front &&
              item.canBeLiked &&
              item.like && <GivenLike like={item.like} onPress={() => thanks.takeBack(item)} />
            }
          />
        )}
      />
      <Animated.View style={[styles.likes, { opacity, width }]}>
        <View
          ref={likes}
          accessible
          tabIndex={-1}
          role="heading"
          aria-level={3}
          aria-label={member?.firstname ?? ''}
          style={{ minHeight: 1 }}
        />
        {member?.canBeLiked && (
          <LikeRow key={member.idmember} member={member} onThank={thanks.thank} />
        )}
      </Animated.View>
    </>
  );
}

/** Margin for what overflows the portraits: their shadows and the given like. */
const REACH = 14;

const styles = StyleSheet.create({
  // In browsers the list wraps each cell in another view, which can only inherit this.
  slots: { pointerEvents: Platform.OS === 'web' ? 'none' : 'box-none' },
  slot: { pointerEvents: 'box-none' },
  row: { flexGrow: 0, marginTop: -REACH / 2 },
  likes: { marginLeft: GUTTER, minHeight: 48 },
});
