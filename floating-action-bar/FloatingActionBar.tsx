import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Sign, type SignName } from './Sign';
import { ofWidth } from './sizes';
import { profileBtn, profileIcon, profiletext, setTestIdPlatform } from './testIds';

type FabBarItem = { text?: string; testID: SignName };

const items: readonly FabBarItem[] = [
  { text: 'Add Cash', testID: 'addcash' },
  { text: 'Invite', testID: 'invite' },
  { text: 'Switch', testID: 'switch' },
  { testID: 'more' },
];

type FloatingActionBarProps = {
  /** Where the bar lies. */
  style?: StyleProp<ViewStyle>;
  onPressAddCash?: () => void;
  onPressInvite?: () => void;
  onPressSwitch?: () => void;
  onPressMore?: () => void;
};

export function FloatingActionBar(props: FloatingActionBarProps) {
  const presses = {
    addcash: props.onPressAddCash,
    invite: props.onPressInvite,
    switch: props.onPressSwitch,
    more: props.onPressMore,
  };
  return (
    <View style={[styles.bar, props.style]}>
      {items.map(({ text, testID }) => (
        <TouchableOpacity
          key={testID}
          {...setTestIdPlatform(profileBtn(testID), text)}
          role="button"
          onPress={presses[testID]}
          style={styles.item}
        >
          <View {...setTestIdPlatform(profileIcon(testID))}>
            <Sign name={testID} size={ofWidth(0.0888)} />
          </View>
          {text ? (
            <Text
              {...setTestIdPlatform(profiletext(testID), text)}
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              style={styles.text}
            >
              {text}
            </Text>
          ) : null}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const HEIGHT = ofWidth(0.1666);
/** On the smallest phones four of the usual width would reach out of the bar. */
const ITEM = Math.min(50, ofWidth(0.1388));

const styles = StyleSheet.create({
  bar: {
    width: ofWidth(0.6549),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ofWidth(0.0716),
    borderRadius: HEIGHT,
    backgroundColor: '#ffffff',
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.28)',
    elevation: 6,
  },
  item: { minWidth: ITEM, marginRight: 3, alignItems: 'center' },
  text: { fontSize: ofWidth(0.0333), color: '#6a6a6a' },
});
