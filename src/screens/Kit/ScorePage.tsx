import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { BackgroundContext } from '@/components/common/background';
import { ChipTabs } from '@/components/common/ChipTabs';
import { CircleProgressBar } from '@/components/common/CircleProgressBar';
import { CountUp } from '@/components/common/CountUp';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { StarInput } from '@/components/common/StarInput';
import { Text } from '@/components/common/Text';
import { useCountUp } from '@/components/common/useCountUp';
import { colors, fonts } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

function Ring({ percent }: { percent: number }) {
  const shown = useCountUp(percent, 0);
  return (
    <CircleProgressBar
      percent={shown}
      radius={45}
      borderWidth={9}
      color={colors.defi}
      shadowColor={colors.inactive}
    >
      <Text>{`${Math.round(shown)} %`}</Text>
    </CircleProgressBar>
  );
}

export function ScorePage({ label, name, title }: Samples) {
  const [points, setPoints] = useState(1250);
  const [stars, setStars] = useState(3);
  const [tab, setTab] = useState(1);
  const [chip, setChip] = useState(0);
  const tabs = [label, name, title].map((words, key) => ({ key, label: words }));
  return (
    <>
      <Specimen name="CountUp, useCountUp">
        <View style={styles.row}>
          <CountUp
            value={points}
            from={0}
            write={(figure) => `${figure} XP`}
            style={styles.points}
          />
          <Ring percent={(points / 50) % 101} />
        </View>
        <Button label={label} onPress={() => setPoints(points + 1234)} />
      </Specimen>
      <Specimen name="StarInput">
        <StarInput label={title} value={stars} onChange={setStars} />
      </Specimen>
      <Specimen name="SegmentedTabs: two, three">
        <SegmentedTabs tabs={tabs.slice(0, 2)} active={tab} onChange={setTab} />
        <SegmentedTabs tabs={tabs} active={tab} onChange={setTab} color={colors.challenge} />
      </Specimen>
      <Specimen name="ChipTabs: as many as the server gives">
        <ChipTabs
          tabs={[...tabs, ...tabs].map(({ label }, id) => ({ id, title: label }))}
          active={chip}
          onChange={setChip}
          look={{ backgroundColor: colors.challenge, color: colors.white }}
        />
      </Specimen>
      <Specimen name="SegmentedTabs on a company's colour" dark>
        <BackgroundContext value={colors.challenge}>
          <SegmentedTabs tabs={tabs} active={tab} onChange={setTab} />
        </BackgroundContext>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  points: { fontFamily: fonts.montserrat, fontSize: 30 },
});
