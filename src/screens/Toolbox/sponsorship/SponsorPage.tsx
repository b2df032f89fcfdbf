/*
 * Draws a coloured head with a two-colour title above a white list of members. The ranking is
 * requested through usePages, and orCached combines those pages with the board held in the store.
 * The kind picks the behaviour: 'sponsor' shows ranks and pins the member's own row in the footer,
 * while 'member' loads further pages and hides ranks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { OwnRankingRow } from '@/components/Members/OwnRankingRow';
import { RankingRow } from '@/components/Members/RankingRow';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { rankingBoard } from '@/records/ranking';
import { actions } from '@/state/domains';
import { boardSelector } from '@/state/ranking/selectors';
import { useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type Run = { text: string; color: string };

type SponsorPageProps = {
  /** Order of the list: by referrals, or as in the individual ranking. */
  kind: 'sponsor' | 'member';
  /**
   * Fills the page and, again, the head, where the flash picture lies over it.
   */
  background: string;
  flash: number;
  closeColor?: string;
  /**
   * Exactly two runs, which become the first and second config of the title. A space between them
   * has to be part of a text.
   */
  title: readonly [Run, Run];
  /** Content between the title and the list. */
  children: ReactNode;
};

/** A list of members with the number of colleagues each has referred. */
export function SponsorPage({ kind, background, flash, title, ...props }: SponsorPageProps) {
  const { t } = useTexts();
  // May be missing, so each read of it below is optional: without a board no row is marked as own
  // and no footer appears.
  const board = useAppSelector((state) => boardSelector(state, kind));
  const found = usePages(actions.ranking.getRanking, (answer) => rankingBoard(answer).items);
  const pages = orCached(found, board?.items);
  const isOwnOrder = kind === 'sponsor';
  // The kind doubles as the type sent to the server.
  const load = () => pages.load({ type: kind });
  useLoadOnVisit(load);

  // Mapping a tuple gives a plain array type, so the cast restores the two places that the
  // destructuring relies on.
  const [first, second] = title.map(({ text, color }) => ({
    text,
    style: { color },
  })) as [Parameters<typeof TwoColorsTitle>[0]['firstConfig'], { text: string }];

  return (
    <AppLayout
      backgroundColor={background}
      onClose={() => back()}
      closeColor={props.closeColor}
      paginate={isOwnOrder ? undefined : pages.more}
      list={{
        data: pages.items,
        keyExtractor: ({ id }) => String(id),
        // The spread makes a copy with rank 0, which leaves the listed record itself unchanged.
        renderItem: ({ item }) => (
          <RankingRow
            isOfSponsors
            // Hide the ranks, which belong to another ranking.
            entry={isOwnOrder ? item : { ...item, ranking: 0 }}
            isOwn={item.id === board?.current?.id}
          />
        ),
        ListFooterComponent: (
          <ListFooter
            pages={pages}
            on={colors.white}
            empty={{ picture: pictures.toolbox.sponsor, text: t('ranking_empty') }}
          />
        ),
        contentContainerStyle: styles.sheet,
      }}
      fixedFooter={
        isOwnOrder && board?.current && <OwnRankingRow isOfSponsors entry={board.current} />
      }
    >
      <View style={{ backgroundColor: background }}>
        <Image source={flash} contentFit="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.head}>
          <TwoColorsTitle firstConfig={first} secondConfig={second} style={styles.title} />
          {props.children}
        </View>
        <View style={styles.edge} />
      </View>
    </AppLayout>
  );
}

/**
 * The head already pads by GUTTER, so the title adds just the difference and ends up TITLE_MARGIN
 * from the side. The white edge with round corners joins the white sheet of the list below.
 */
const styles = StyleSheet.create({
  head: {
    ...column,
    alignItems: 'center',
    gap: 14,
    padding: GUTTER,
  },
  title: { marginHorizontal: TITLE_MARGIN - GUTTER, textAlign: 'center' },
  edge: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    height: 20,
  },
  sheet: { backgroundColor: colors.white },
});
