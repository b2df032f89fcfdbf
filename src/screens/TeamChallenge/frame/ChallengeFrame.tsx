import type { ComponentProps, ReactNode } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';
import { BackgroundContext } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { useIsSmall } from '@/components/layout/useIsSmall';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useChallengeLook } from './useChallengeLook';

type ChallengeFrameProps<Row> = Pick<
  ComponentProps<typeof AppLayout<Row>>,
  'part' | 'onClose' | 'onBack' | 'isLoading' | 'list' | 'listKey' | 'semiButtonConfig'
> & {
  title: string;
  /** Content under the title. */
  header?: ReactNode;
  /** Content of the white sheet, above the rows. */
  children: ReactNode;
};

/** Continues the white sheet behind the rows and down to the end of the page. */
function onSheet<Row>({ renderItem, ...list }: FlatListProps<Row>): FlatListProps<Row> {
  return {
    ...list,
    renderItem: renderItem && ((row) => <View style={styles.row}>{renderItem(row)}</View>),
    ListFooterComponent: (
      <View style={styles.end}>
        <BackgroundContext value={colors.white}>
          {list.ListFooterComponent as ReactNode}
        </BackgroundContext>
      </View>
    ),
    ListFooterComponentStyle: styles.rest,
  };
}

/** The frame of all pages about team challenges: their picture and title, over a white sheet. */
export function ChallengeFrame<Row>(props: ChallengeFrameProps<Row>) {
  const { title, header, children, list, ...frame } = props;
  const look = useChallengeLook();
  const icon = useBrand()((s) => s.home.challenge_team.icon, pictures.challenge);
  const side = useIsSmall() ? 48 : 80;
  return (
    <AppLayout {...frame} {...look.page} list={list && onSheet(list)}>
      <View style={styles.header}>
        <Image source={icon} contentFit="contain" style={{ height: side, width: side }} />
        <Title level={1} label={title} fontSize={20} color={look.text} style={styles.title} />
        {header}
      </View>
      <PageSheet style={styles.sheet}>{children}</PageSheet>
    </AppLayout>
  );
}

/** Rows overlap by a point: with fractional heights, thin lines would show between them. */
const seamless = { marginTop: -1, paddingTop: 1 };

const styles = StyleSheet.create({
  header: {
    ...column,
    alignItems: 'center',
    gap: 8,
    paddingBottom: 16,
    paddingHorizontal: GUTTER,
    paddingTop: 10,
  },
  title: { maxWidth: '100%' },
  sheet: { paddingHorizontal: GUTTER, paddingTop: GUTTER },
  row: { ...seamless, backgroundColor: colors.white },
  rest: { flexGrow: 1 },
  end: {
    ...seamless,
    backgroundColor: colors.white,
    flexGrow: 1,
    paddingBottom: GUTTER,
    paddingHorizontal: GUTTER,
  },
});
