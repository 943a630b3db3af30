import { Text, View } from 'react-native';

export function AppRoot() {
  return (
    <View>
      <Text>{process.env.EXPO_PUBLIC_BUILD_BUNDLE_TYPE}</Text>
    </View>
  );
}
