import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { BannerPicture } from '@/components/molecules/BannerPicture';
import { TeamChallengeBanner } from '@/components/molecules/TeamChallengeBanner';
import type { RawBanner } from '@/records/banner';

/** Height divided by width of the companies' pictures. */
export const NEWS_SHAPE = 0.8;

type NewsCardProps = {
  banner: RawBanner;
  size: { height: number; width: number };
  onPress: () => unknown;
};

/** A news item: its picture, or a team challenge. */
export function NewsCard({ banner, size, onPress }: NewsCardProps) {
  if (banner.type === 'challenge_team' && banner.achievement) {
    return <TeamChallengeBanner challenge={banner.achievement} onPress={onPress} style={size} />;
  }
  return (
    <Pressable label={banner.title} waits onPress={onPress}>
      <BannerPicture
        source={banner.pictures_news}
        title={banner.title}
        style={[styles.picture, size]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 20 } });
