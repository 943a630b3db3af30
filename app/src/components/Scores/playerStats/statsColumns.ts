import { StyleSheet } from 'react-native';

/** How the heads and the rows share the width beside the pictures. */
export const statsColumns = StyleSheet.create({
  name: { flex: 0.36 },
  selected: { flex: 0.3 },
  points: { flex: 0.4 },
});
