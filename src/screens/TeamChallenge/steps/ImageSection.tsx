import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureState } from '@/components/common/FailureState';
import { Image } from '@/components/common/Image';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import type { RawChallengeImage } from '@/records/teamChallenge';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { colors, fonts } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { Section } from '../parts/Section';
import { imagePages } from './imagePages';

type ImageGridProps = {
  chosen: RawChallengeImage | null;
  onChoose: (image: RawChallengeImage) => void;
};

/** The pictures requested by the previous page. Requests them again if they are missing. */
function useImages() {
  const images = useAppSelector((state) => state.challenges.data.images);
  const request = useRequest(actions.challenges.getListImage);
  function load() {
    if (!images?.length) void request.send();
  }
  useMount(load);
  return { images: images ?? [], fault: request.fault, isAsking: request.isWaiting, load };
}

/** The choice of the challenge's picture. Left out if there are none, or the server refuses them. */
export function ImageSection(props: ImageGridProps) {
  const { t } = useTexts();
  const { images, fault, isAsking, load } = useImages();
  if (images.length === 0 && fault?.status !== 'failed' && !isAsking) return null;
  return (
    <Section title={t('teamchallenge_step3_sectionpicture')}>
      {images.length > 0 ? (
        <ImageGrid {...props} images={images} />
      ) : fault ? (
        <FailureState fault={fault} onRetry={load} isTrying={isAsking} />
      ) : (
        <Spinner />
      )}
    </Section>
  );
}

/** A grid of pictures, with buttons to turn the page. */
function ImageGrid({
  images,
  chosen,
  onChoose,
}: ImageGridProps & { images: readonly RawChallengeImage[] }) {
  const { t } = useTexts();
  const [page, setPage] = useState(0);
  const pages = imagePages(images);
  const cells = pages[Math.min(page, pages.length - 1)] ?? [];

  return (
    <View
      role="radiogroup"
      aria-label={t('teamchallenge_step3_sectionpicture')}
      style={styles.grid}
    >
      {cells.map((cell) => {
        if (typeof cell === 'string') {
          return (
            <Pressable
              key={cell}
              onPress={() => setPage(page + (cell === 'more' ? 1 : -1))}
              style={[styles.cell, styles.pager]}
              textStyle={styles.pagerText}
            >
              {t(
                cell === 'more'
                  ? 'teamchallenge_step3_sectionpicture_btmore'
                  : 'teamchallenge_step3_sectionpicture_btless',
              )}
            </Pressable>
          );
        }
        const { idachievement_image: id, picture } = cell;
        const isChosen = id === chosen?.idachievement_image;
        return (
          <Pressable
            key={id}
            role="radio"
            aria-checked={isChosen}
            label={`${t('teamchallenge_step3_sectionpicture')} ${images.indexOf(cell) + 1}`}
            onPress={() => onChoose(cell)}
            style={[styles.cell, isChosen && styles.chosen]}
          >
            <Image source={picture} contentFit="contain" style={styles.picture} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    alignItems: 'center',
    borderRadius: 15,
    height: 100,
    justifyContent: 'center',
    padding: 5,
    width: '33.33%',
  },
  chosen: { backgroundColor: colors.defi },
  picture: { borderRadius: 10, height: 90, width: '100%' },
  pager: { backgroundColor: shades.chip },
  pagerText: { fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
