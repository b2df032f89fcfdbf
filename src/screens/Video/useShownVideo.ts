import { useState } from 'react';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { list } from '@/records/values';
import { videoGenerator } from '@/records/video';
import { actions } from '@/state/domains';
import { useLesson } from '@/state/products/useProduct';
import { useRequest } from '@/state/useRequest';

/** Loads the video that the page was opened for. One opened by its URL has no record to load. */
export function useShownVideo(known: ParamsOf<'video_view'>) {
  const { idlesson, idvideo, videoUrl } = known;
  const lesson = useLesson(idlesson);
  const [own, setOwn] = useState(known.video);
  const [fault, setFault] = useState<TextKey>();
  const video = idvideo ? own : lesson?.video;
  const url = video?.url ?? (idvideo ? undefined : videoUrl);

  const endings = faultHandlers(setFault, 'common_gone');
  const askVideo = useRequest(actions.products.getVideo, {
    answered: ({ response }) => setOwn(videoGenerator(response)),
    ...endings,
  });
  const askLesson = useRequest(actions.products.getLesson, {
    answered({ response }) {
      const steps = list(list(response)[0]?.steps);
      if (!steps.some(({ type }) => type === 'VIDEO')) setFault('common_gone');
    },
    ...endings,
  });

  function load() {
    setFault(undefined);
    if (idvideo) void askVideo.send({ idvideo });
    else if (idlesson) void askLesson.send({ idlesson });
  }
  // Each request for a video counts as a view: don't repeat it.
  useOnFocus(() => {
    if (!own) load();
  });

  return {
    lesson,
    video,
    url,
    /** Why there is nothing to watch. */
    fault: url ? undefined : fault,
    load,
  };
}
