import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { ChipTabs } from '@/components/common/ChipTabs';
import { List, type ListHandle } from '@/components/common/List';
import { RowText } from '@/components/common/RowText';
import { tabStop } from '@/components/common/tabStop';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { ProductDetail } from '@/records/productPage';
import { SectionTitle } from './SectionTitle';

type Groups = ProductDetail['informations'];

type LearningDetailsTechnicalsProps = {
  informations: Groups;
  width: number;
  /** Called with the group that the member reads. */
  onGroup: (id: number | undefined) => void;
};

/** The technical sheet: a tab for each of its groups. */
export function LearningDetailsTechnicals(props: LearningDetailsTechnicalsProps) {
  const { informations, width, onGroup } = props;
  const { t } = useTexts();
  const pager = useRef<ListHandle<Groups[number]>>(null);
  const [index, setIndex] = useState(0);
  useOnFocus(() => onGroup(informations[index]?.id), index);

  function onMove({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIndex(Math.round(nativeEvent.contentOffset.x / width));
  }

  return (
    <View style={styles.sheet}>
      <SectionTitle label={t('learning_details_informations')} />
      <ChipTabs
        tabs={informations}
        active={index}
        onChange={(at) => pager.current?.scrollToOffset({ offset: at * width })}
        contentContainerStyle={styles.tabs}
        style={styles.strip}
      />
      <List
        ref={pager}
        {...tabStop(t('learning_details_informations'))}
        horizontal
        pagingEnabled
        bounces={false}
        data={informations}
        extraData={width}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, at) => ({ index: at, length: width, offset: width * at })}
        // Render all groups at once: the tallest one sets the height.
        initialNumToRender={informations.length}
        onScroll={onMove}
        scrollEventThrottle={50}
        showsHorizontalScrollIndicator={false}
        renderItem={({ item }) => (
          <RowText data={item.features} width={width} style={styles.page} />
        )}
        style={styles.pages}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12 },
  strip: { marginHorizontal: -GUTTER },
  tabs: { paddingHorizontal: GUTTER },
  pages: { flexGrow: 0, marginHorizontal: -GUTTER },
  page: { paddingHorizontal: GUTTER },
});
