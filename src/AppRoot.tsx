import { Text, View } from 'react-native';

/** Placeholder: the providers and the navigators take its place. */
export function AppRoot() {
  return (
    <View>
      <Text>Quorvel: the app itself is not here yet.</Text>
    </View>
  );
}
