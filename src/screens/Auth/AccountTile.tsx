import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import type { KnownAccount } from '@/state/auth/data';
import { colors, fonts } from '@/theme/theme';

interface AccountTileProps {
  account: KnownAccount;
  size: number;
  onPress: () => void;
}

/** Avatar and name of an account used on this device. */
export function AccountTile({ account, size, onPress }: AccountTileProps) {
  const name = account.fullname?.trim() || account.username || account.email || '';
  return (
    <Pressable label={name} onPress={onPress} style={[styles.tile, { width: size + 40 }]}>
      <Avatar normalSize size={size} source={account.avatar} />
      <Text numberOfLines={2} fit={false} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 10 },
  name: { color: colors.white, fontFamily: fonts.gilroy.bold, textAlign: 'center' },
});
