import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { VideoPage } from './LearningVideo';

/** The page of a video without a player. No route leads to it. */
export default function LearningVideoRNVideo() {
  return <VideoPage {...useParams(ROUTES.APP.LEARNING.VIDEO)} isBrief hasPlayer={false} />;
}
