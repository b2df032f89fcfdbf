import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/common/Input';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { BottomNav } from '@/navigation/BottomNav';
import { MigrateLoading } from '@/screens/Loading/MigrateLoading';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const Stack = createNativeStackNavigator();
const nothing = () => {};

function ListScreen({ title, label, name }: Samples) {
  const [rows, setRows] = useState(20);
  const [isRefreshing, setIsRefreshing] = useState(false);
  function refresh() {
    setIsRefreshing(true);
    setTimeout(() => {
      setIsRefreshing(false);
      setRows(20);
    }, 1000);
  }
  return (
    <AppLayout
      list={{
        data: Array.from({ length: rows }, (_, index) => `${index + 1}. ${name}`),
        keyExtractor: (row) => row,
        renderItem: ({ item }) => <Text style={styles.row}>{item}</Text>,
      }}
      paginate={() => setRows(rows + 20)}
      refreshingState={isRefreshing}
      onRefreshMethod={refresh}
      onClose={nothing}
      semiButtonConfig={{ label }}
    >
      <Title label={title} style={styles.title} />
    </AppLayout>
  );
}

function FixedScreen({ title, sentence }: Samples) {
  return (
    <AppLayout
      isFlex
      backgroundColor={colors.challenge}
      backgroundImage={flashes.light}
      onBack={nothing}
      onClose={nothing}
      isLoading
    >
      <Title label={title} color={colors.white} style={styles.title} />
      <Text style={styles.light}>{sentence}</Text>
    </AppLayout>
  );
}

function FormScreen({ label, title }: Samples) {
  const onWhite = { backgroundColor: colors.tags, color: colors.profil };
  return (
    <AppLayout semiButtonConfig={{ label }}>
      <Title label={title} style={styles.title} />
      {Array.from({ length: 6 }, (_, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the fields are all alike
        <Input key={at} label={`${at + 1}. ${label}`} {...onWhite} style={styles.field} />
      ))}
    </AppLayout>
  );
}

/** `AppLayout` in a frame of a phone's size. */
export function FramePage(samples: Samples) {
  return (
    <>
      {[ListScreen, FixedScreen, FormScreen].map((Screen) => (
        <Specimen key={Screen.name} name="AppLayout">
          <View style={styles.phone}>
            <NavigationContainer documentTitle={{ enabled: false }}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="frame">{() => <Screen {...samples} />}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </View>
        </Specimen>
      ))}
      <Specimen name="MigrateLoading">
        <View style={styles.phone}>
          <MigrateLoading />
        </View>
      </Specimen>
      <Specimen name="BottomNav">
        <View style={styles.foot}>
          <BottomNav currentRoute={{ name: ROUTES.APP.BATTLES.HOME }} />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  phone: { borderColor: colors.silver, borderWidth: 1, height: 560 },
  foot: { height: 90 },
  title: { marginHorizontal: TITLE_MARGIN, marginVertical: 20 },
  field: { padding: 20, width: 'auto' },
  row: { paddingHorizontal: 20, paddingVertical: 12 },
  light: { color: colors.white, padding: 20 },
});
