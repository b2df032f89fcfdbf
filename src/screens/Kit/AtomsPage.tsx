import { useId } from 'react';
import { View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { CircleProgressBar } from '@/components/common/CircleProgressBar';
import { Divider } from '@/components/common/Divider';
import { IconLink } from '@/components/common/IconLink';
import { PageDots } from '@/components/common/PageDots';
import { Progress } from '@/components/common/Progress';
import { QrCode } from '@/components/common/QrCode';
import { RoundedIcon } from '@/components/common/RoundedIcon';
import { SimpleLink } from '@/components/common/SimpleLink';
import { Spinner } from '@/components/common/Spinner';
import { Tag } from '@/components/common/Tag';
import { Text } from '@/components/common/Text';
import { Circle, Defs, G, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const row = { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 15 } as const;
const bar = { backgroundColor: colors.inactive, height: 12, progressColor: colors.defi };

function Drawing() {
  const name = useId();
  return (
    <Svg width={70} height={70} viewBox="0 0 100 100">
      <Defs>
        <LinearGradient id={name} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.defi} />
          <Stop offset="1" stopColor={colors.live} />
        </LinearGradient>
      </Defs>
      <Circle cx={50} cy={50} r={48} fill={`url(#${name})`} />
      <G transform="rotate(45 50 50)" stroke={colors.white} strokeWidth={8} strokeLinecap="round">
        <Path d="M25 50h50M50 25v50" />
      </G>
    </Svg>
  );
}

export function AtomsPage({ label, sentence, title }: Samples) {
  return (
    <>
      <Specimen name="Avatar: whole, its middle, loading, without a picture">
        <View style={row}>
          <Avatar size={60} source={pictures.battles.crown} normalSize />
          <Avatar size={60} source={pictures.battles.crown} onPress={() => {}} label={label} />
          <Avatar size={60} source={pictures.battles.crown} loading />
          <Avatar size={60} source={null} />
        </View>
      </Specimen>
      <Specimen name="Card: to look at, to press">
        <Card padding={20} backgroundColor={colors.white}>
          <Text>{sentence}</Text>
        </Card>
        <Card
          padding={20}
          backgroundColor={colors.defi}
          onPress={() => {}}
          label={label}
          horizontal
        >
          <Text>{label}</Text>
        </Card>
      </Specimen>
      <Specimen name="Tag, Divider">
        <Tag label={title} color={colors.white} backgroundColor={colors.challenge} />
        <Divider color={colors.challenge} />
        <Divider color={colors.challenge} fullWidth />
      </Specimen>
      <Specimen name="PageDots">
        <PageDots count={4} index={1} background={colors.white} />
        <PageDots count={4} index={1} background={colors.white} isGrowing />
      </Specimen>
      <Specimen name="RoundedIcon">
        <View style={row}>
          <RoundedIcon
            source={pictures.toolbox.promo}
            size={70}
            backgroundColor={colors.challenge}
          />
          <RoundedIcon
            source={pictures.toolbox.promo}
            size={70}
            isSmallIcon
            backgroundColor={colors.challenge}
          />
        </View>
      </Specimen>
      <Specimen name="IconLink">
        <IconLink label={label} iconName="arrow-right" />
        <IconLink label={sentence} iconName="arrow-right" noOneLine color={colors.grey} />
      </Specimen>
      <Specimen name="SimpleLink, Spinner" dark>
        <SimpleLink label={label} />
        <SimpleLink label={label} fontSize={14} isUnderlined />
        <Spinner size="large" on={colors.challenge} />
      </Specimen>
      <Specimen name="Svg: a gradient, a group">
        <Drawing />
      </Specimen>
      <Specimen name="QrCode">
        <View style={row}>
          <QrCode value="https://quorvel.example/offer" label={label} size={110} />
        </View>
      </Specimen>
      <Specimen name="CircleProgressBar">
        <View style={row}>
          {[0, 40, 100].map((percent) => (
            <CircleProgressBar
              key={percent}
              percent={percent}
              radius={35}
              borderWidth={7}
              color={colors.defi}
              shadowColor={colors.inactive}
            >
              <Text>{percent}</Text>
            </CircleProgressBar>
          ))}
        </View>
      </Specimen>
      <Specimen name="Progress: with and without its bubble">
        <View style={{ gap: 50, paddingTop: 35 }}>
          {[0, 42, 100].map((progress) => (
            <Progress key={progress} {...bar} progress={progress} />
          ))}
          <Progress {...bar} progress={42} noTooltip />
        </View>
      </Specimen>
    </>
  );
}
