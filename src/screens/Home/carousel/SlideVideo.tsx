import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import type { TopVideoProps } from './TopVideo';

let loaded: ComponentType<TopVideoProps> | undefined;

/** Only a slide with a video needs a player; without a connection the video counts as broken. */
export function SlideVideo(props: TopVideoProps) {
  const [Player, setPlayer] = useState(() => loaded);
  const fail = useEffectEvent(props.onFailure);

  useEffect(() => {
    if (Player) return;
    let isHere = true;
    import('./TopVideo').then(
      (module) => {
        loaded = module.TopVideo;
        setPlayer(() => module.TopVideo);
      },
      () => isHere && fail(),
    );
    return () => {
      isHere = false;
    };
  }, [Player]);

  return Player ? <Player {...props} /> : null;
}
