import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { VideoPage } from './LearningVideo';

/** An earlier form of the video page: the video and its chapters alone. */
export default function LearningVideoNEW() {
  return <VideoPage {...useParams(ROUTES.APP.LEARNING.VIDEO_NEW)} isBrief />;
}
