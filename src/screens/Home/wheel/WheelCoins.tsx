import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { pictures } from '@/theme/pictures';

/** Pictures of coins, around the wheel or the completed challenge. */
export function WheelCoins() {
  return (
    <View style={styles.whole}>
      <Image source={pictures.wheel_deco_1} contentFit="contain" style={styles.left} />
      <Image source={pictures.wheel_deco_2} contentFit="contain" style={styles.right} />
      <Image source={pictures.wheel_deco_1} contentFit="contain" style={styles.foot} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  left: { height: 60, left: 0, position: 'absolute', top: '40%', width: 40 },
  right: { height: 91, marginTop: -50, position: 'absolute', right: 0, top: '60%', width: 58 },
  foot: { bottom: '10%', height: 107, left: 0, position: 'absolute', width: 71 },
});
