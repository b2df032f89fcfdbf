import type { VideoChapter } from '@/records/video';

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** 75 seconds are "01:15". Hours are only shown if there are any. */
export function secToMinSec(seconds: number): string {
  const parts = [(seconds / 60) % 60, seconds % 60].map(twoDigits);
  return [...(seconds >= 3600 ? [twoDigits(seconds / 3600)] : []), ...parts].join(':');
}

/** Start and end of each chapter. The last end is left out until the duration is known. */
export function chapterTimes(chapters: readonly VideoChapter[], duration: number): string[] {
  return chapters.map(({ timecode }, index) => {
    const next = chapters[index + 1];
    const end = next ? next.timecode - 1 : duration;
    return [timecode, ...(end > 0 ? [end] : [])].map(secToMinSec).join(' - ');
  });
}
