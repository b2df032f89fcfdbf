import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Text } from '@/components/common/Text';
import { BarcodeReader } from '@/components/Scan/BarcodeReader';
import { ScanModal } from '@/components/Scan/ScanModal';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';

const Stack = createNativeStackNavigator();

function ReaderScreen() {
  const navigation = useNavigation();
  const [codes, setCodes] = useState<string[]>([]);
  const [isScanning, setIsScanning] = useState(false);
  const add = (code: string) => setCodes((before) => [...before, code]);
  return (
    <View style={styles.screen}>
      {!isScanning && <BarcodeReader onRead={add} style={styles.reader} />}
      <Text>{codes.join(', ')}</Text>
      <Button label="ScanModal" onPress={() => setIsScanning(true)} />
      <Button label="Cover" onPress={() => navigation.navigate('cover' as never)} />
      <ScanModal
        isVisible={isScanning}
        onClose={() => setIsScanning(false)}
        onBarCodeScanned={add}
      />
    </View>
  );
}

function CoverScreen() {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <Button label="Uncover" onPress={() => navigation.goBack()} />
    </View>
  );
}

/** The barcode reader on a screen of its own, and a second screen to cover it. */
export function ScanPage() {
  return (
    <Specimen name="BarcodeReader, ScanModal">
      <View style={styles.phone}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="reader" component={ReaderScreen} />
            <Stack.Screen name="cover" component={CoverScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </Specimen>
  );
}

const styles = StyleSheet.create({
  phone: { borderColor: colors.silver, borderWidth: 1, height: 560 },
  screen: { gap: 15, padding: 20 },
  reader: { aspectRatio: 1, borderRadius: 20 },
});
