import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { Bone, Pulse } from '@/components/common/Pulse';
import { Text } from '@/components/common/Text';
import { LikeButton } from '@/components/Learning/LikeButton';
import { ProductName } from '@/components/Learning/ProductName';
import { useMark } from '@/components/Learning/useMark';
import { column, GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { VideoItem } from '@/records/video';
import { actions } from '@/state/domains';
import { colors, fonts } from '@/theme/theme';
import { LearningVideoSection } from './LearningVideoSection';
import { chapterTimes } from './times';

type VideoSheetProps = {
  video: VideoItem;
  name: string | undefined;
  brand: string | undefined;
  duration: number;
  goToChapter: (timecode: number) => void;
  /** Called when the video's likes have changed. */
  onLike: () => void;
  isBrief: boolean;
};

function VideoLikes({ video, onLike }: Pick<VideoSheetProps, 'video' | 'onLike'>) {
  const { t } = useTexts();
  const [fault, tell] = useState<TextKey>();
  const { id: idvideo, likes, is_like: isSet } = video;
  const like = useMark(
    { idvideo },
    {
      isSet,
      add: actions.products.addVideosLike,
      remove: actions.products.deleteVideosLike,
      onChange: onLike,
    },
    tell,
  );
  return (
    <View style={styles.likes}>
      <LikeButton
        likes={like.count(likes)}
        isLiked={like.isOn}
        loading={like.isWaiting}
        onPress={like.toggle}
      />
      <Outcome text={fault && t(fault)} isGood={false} style={styles.fault} />
    </View>
  );
}

function Sheet({ children }: { children: ReactNode }) {
  return (
    <>
      <View style={styles.dark} />
      <PageSheet>
        <View style={styles.content}>{children}</View>
      </PageSheet>
    </>
  );
}

/** Placeholder while the video's texts load. */
export function VideoSheetSkeleton() {
  return (
    <Sheet>
      <Pulse style={styles.bones}>
        <Bone width="75%" height={30} />
        <Bone width={130} height={50} />
        <Bone height={90} />
      </Pulse>
    </Sheet>
  );
}

/** The texts about a video, and its chapters. */
export function VideoSheet({ video, name, brand, duration, isBrief, ...props }: VideoSheetProps) {
  const times = chapterTimes(video.sections, duration);
  return (
    <Sheet>
      {name ? <ProductName name={name} brand={brand} /> : null}
      {!isBrief && <VideoLikes video={video} onLike={props.onLike} />}
      {video.description && !isBrief ? (
        <Text style={styles.description}>{video.description}</Text>
      ) : null}
      <View>
        {video.sections.map((section, index) => (
          <LearningVideoSection
            key={section.timecode}
            section={section}
            timeCode={times[index] ?? ''}
            onChapter={() => props.goToChapter(section.timecode)}
            isLast={index === video.sections.length - 1}
          />
        ))}
      </View>
    </Sheet>
  );
}

const CORNER = 25;

const styles = StyleSheet.create({
  // Black area behind the sheet's round corners.
  dark: { backgroundColor: colors.black, height: CORNER, marginBottom: -CORNER },
  bones: { gap: 18 },
  content: {
    ...column,
    gap: 18,
    // The quiz button's round corners overlap the end.
    paddingBottom: 45,
    paddingHorizontal: GUTTER,
    paddingTop: 24,
  },
  likes: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  fault: { flexShrink: 1 },
  description: { fontFamily: fonts.gilroy.light, fontSize: 14, lineHeight: 20 },
});
