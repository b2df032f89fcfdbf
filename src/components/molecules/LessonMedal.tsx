import { Image } from '@/components/common/Image';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';

const MEDALS = {
  GOLD: { picture: pictures.medals.gold, label: 'common_medal_gold' },
  SILVER: { picture: pictures.medals.silver, label: 'common_medal_silver' },
  BRONZE: { picture: pictures.medals.bronze, label: 'common_medal_bronze' },
} as const;

type LessonMedalProps = {
  /** Name from the server. Only the three medals are drawn. */
  medal: string | null | undefined;
  size?: number;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
};

/** The medal over the corner of a lesson card. A size or position of 0 counts as not given. */
export function LessonMedal({ medal, size, top, right, bottom, left }: LessonMedalProps) {
  const { t } = useTexts();
  if (!medal || !Object.hasOwn(MEDALS, medal)) return null;
  const { picture, label } = MEDALS[medal as keyof typeof MEDALS];
  const side = size || 25;
  return (
    <Image
      source={picture}
      label={t(label)}
      contentFit="contain"
      style={{
        bottom: bottom || undefined,
        height: side,
        left: left || undefined,
        position: 'absolute',
        right: right || 10,
        top: top || 10,
        width: side,
        zIndex: 1000,
      }}
    />
  );
}
