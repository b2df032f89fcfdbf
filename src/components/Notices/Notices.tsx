import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Shrink } from '@/components/common/Shrink';
import { SwipeRow } from '@/components/common/SwipeRow';
import { shades } from '@/components/common/shades';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { toNotification } from '@/navigation/open/notification';
import { useOpen } from '@/navigation/open/useOpen';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { colors } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { NotificationCard } from './NotificationCard';
import { useNoticeCards } from './useNoticeCards';

/** Cards of new notifications, over the bottom of the page. They leave automatically. */
export function Notices({ isFree }: { isFree: boolean }) {
  const { t } = useTexts();
  const isStill = useReducedMotion();
  const open = useOpen('notification_view');
  const [pulled, setPulled] = useState<number>();
  const { cards, touch, archive, leaveBy } = useNoticeCards(isFree);
  const rows = useRowsWithExit(cards, ({ idnotification }) => idnotification);

  return (
    <View style={styles.stack}>
      {rows.map(({ key, item, isLeaving }, index) => (
        <Shrink key={key} isLeaving={isLeaving}>
          <AnimatedView style={[styles.place, !isStill && moves[index]]}>
            <LiveRegion text={item.title}>
              <SwipeRow
                label={item.title}
                isOpen={pulled === item.idnotification}
                onChange={(isOpen) => {
                  touch();
                  setPulled(isOpen ? item.idnotification : undefined);
                }}
                onPulledAway={() => {
                  setPulled(undefined);
                  archive(item);
                }}
                behind={
                  <FeatherButton
                    label={t('common_close')}
                    iconName="bell"
                    size={60}
                    iconSize={30}
                    color={colors.white}
                    backgroundColor={shades.archive}
                    onPress={() => archive(item)}
                  />
                }
              >
                <NotificationCard
                  isBrief
                  notification={item}
                  picture={item.image}
                  onPress={() => {
                    const opening = open(toNotification, item);
                    void leaveBy(opening);
                    return opening;
                  }}
                />
              </SwipeRow>
            </LiveRegion>
          </AnimatedView>
        </Shrink>
      ))}
    </View>
  );
}

/** Each card rises more slowly than the one before. */
const rise = (index: number) =>
  ({
    animationDuration: `${500 + 200 * index}ms`,
    animationName: {
      from: { transform: [{ translateY: 1000 }] },
      to: { transform: [{ translateY: 0 }] },
    },
    animationTimingFunction: 'ease-out',
  }) as const;

const { first, second, third } = keyframes({ first: rise(0), second: rise(1), third: rise(2) });
const moves = [first, second, third];

const styles = StyleSheet.create({
  stack: {
    maxWidth: MAX_WIDTH,
    paddingHorizontal: GUTTER,
    pointerEvents: 'box-none',
    width: '100%',
  },
  place: { paddingBottom: 12 },
});
