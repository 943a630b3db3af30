import { StyleSheet, View, type ViewStyle } from 'react-native';

const blur = { backgroundColor: 'rgba(255, 255, 255, 0.25)', backdropFilter: 'blur(5px)' } as ViewStyle;

export const Ground = () => <View style={[StyleSheet.absoluteFill, blur]} />;
