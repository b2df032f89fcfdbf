import { useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { LearningNetworkButton } from '@/components/Learning/LearningNetworkButton';
import { LearningPromotionPrice } from '@/components/Learning/LearningPromotionPrice';
import { LikeButton } from '@/components/Learning/LikeButton';
import { Filters } from '@/components/molecules/Filters';
import { LessonMedal } from '@/components/molecules/LessonMedal';
import { LinkCard } from '@/components/molecules/LinkCard';
import { ProgressAvatar } from '@/components/molecules/ProgressAvatar';
import { RatingTextStar } from '@/components/molecules/RatingTextStar';
import { SearchAvatar } from '@/components/molecules/SearchAvatar';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { TilePicture } from '@/components/molecules/TilePicture';
import { TileRow } from '@/components/molecules/TileRow';
import { ValidCGU } from '@/components/molecules/ValidCGU';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

export function MoleculesPage({ label, title, name }: Samples) {
  const [tab, setTab] = useState(label);
  const [isLiked, setIsLiked] = useState(false);
  const [agreed, setAgreed] = useState(false);
  return (
    <>
      <Specimen name="ProgressAvatar">
        <ProgressAvatar
          percent={65}
          size={90}
          source={pictures.battles.crown}
          normalSize
          borderWidth={6}
          color={colors.defi}
          shadowColor={colors.inactive}
        />
      </Specimen>
      <Specimen name="SearchAvatar">
        <SearchAvatar source={null} path={() => {}} pressButton={() => {}} showScanButton />
      </Specimen>
      <Specimen name="SectionHeader, TileRow, TilePicture: the last without a picture">
        <View style={{ marginHorizontal: -20 }}>
          <SectionHeader title={title} link={label} onPressLink={() => {}} />
          <TileRow
            data={[pictures.battles.crown, pictures.battles.crown, null]}
            keyOf={String}
            width={130}
            height={130}
            renderTile={(source) => (
              <Pressable label={name} onPress={() => {}} style={{ flex: 1 }}>
                <TilePicture source={source} style={{ flex: 1 }} />
              </Pressable>
            )}
          />
        </View>
      </Specimen>
      <Specimen name="LinkCard">
        <LinkCard label={title} link={label} />
        <LinkCard label={title} link={label} withScore={7} />
      </Specimen>
      <Specimen name="LikeButton, LearningNetworkButton: the second at work">
        <LikeButton
          likes={isLiked ? 1 : 0}
          isLiked={isLiked}
          onPress={() => setIsLiked(!isLiked)}
        />
        <LearningNetworkButton icon="paperclip" title={label} isOn onPress={() => {}} loading />
      </Specimen>
      <Specimen name="LearningPromotionPrice">
        <LearningPromotionPrice width={220} label={label} price="1 199,99" color={colors.live} />
      </Specimen>
      <Specimen name="Filters">
        <Filters
          categories={[label, title, name].map((key) => ({ key, api: true }))}
          category={tab}
          setCategory={setTab}
          source=""
          colors={{ active: colors.black, inactive: colors.grey, divider: colors.defi }}
        />
      </Specimen>
      <Specimen name="ValidCGU" dark>
        <ValidCGU
          isChecked={agreed}
          setIsChecked={() => setAgreed(!agreed)}
          color={colors.white}
          action="validate_registration"
          setPDFIsActive={() => {}}
        />
      </Specimen>
      <Specimen name="LessonMedal, RatingTextStar">
        <View style={{ height: 40 }}>
          <RatingTextStar>4.5</RatingTextStar>
          <LessonMedal medal="GOLD" />
          <LessonMedal medal="SILVER" right={45} />
          <LessonMedal medal="BRONZE" right={80} />
        </View>
      </Specimen>
    </>
  );
}
