import {
  Modal,
  type ModalProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { AppLogo, AppPreview } from './appArt';
import { apps, ESwitchAppClickTarget, ESwitchAppName } from './apps';
import { Ground } from './Ground';
import { ofHeight, ofWidth } from './sizes';
import {
  halvoroSwitchBtn,
  profileBtn,
  profileIcon,
  profileImg,
  profiletext,
  setTestIdPlatform,
} from './testIds';

export type AppSwitchChoice = { appName: ESwitchAppName; target: ESwitchAppClickTarget };

type SwitchAppModalProps = Omit<ModalProps, 'visible'> & {
  visible: boolean;
  /** Whether carrom can be played on this phone. */
  hasCarrom?: boolean;
  closeModal?: () => void;
  onPressHalvoro?: () => void;
  onPressAppSwitch?: (choice: AppSwitchChoice) => void;
  onAppSwitchScrollEnd?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  innerContainerStyles?: StyleProp<ViewStyle>;
};

type TileProps = { app: (typeof apps)[number]; onPress: (target: ESwitchAppClickTarget) => void };

const Tile = ({ app: { appName, title, testID }, onPress }: TileProps) => (
  <View style={styles.tile}>
    <TouchableOpacity
      {...setTestIdPlatform(profileImg(testID), title)}
      role="button"
      onPress={() => setTimeout(() => onPress(ESwitchAppClickTarget.image))}
    >
      <AppPreview appName={appName} width={ofWidth(0.5555)} height={ofWidth(0.9722)} />
    </TouchableOpacity>
    <TouchableOpacity
      {...setTestIdPlatform(profileBtn(testID), title)}
      role="button"
      onPress={() => onPress(ESwitchAppClickTarget.button)}
      style={styles.button}
    >
      <View {...setTestIdPlatform(profileIcon(testID))}>
        <AppLogo appName={appName} size={ofWidth(0.0527)} />
      </View>
      <Text {...setTestIdPlatform(profiletext(testID), title)} style={styles.title}>
        {title}
      </Text>
    </TouchableOpacity>
  </View>
);

/** The apps of the family, side by side. It closes when whoever shows it says so. */
export function SwitchAppModal(props: SwitchAppModalProps) {
  const { visible, closeModal, onPressHalvoro, onPressAppSwitch, onAppSwitchScrollEnd, ...others } = props;
  const { hasCarrom = true, innerContainerStyles, ...window } = others;
  const offered = apps.filter(({ appName }) => hasCarrom || appName !== ESwitchAppName.carrom);
  return (
    <Modal transparent animationType="slide" {...window} visible={visible} onRequestClose={closeModal}>
      <Ground />
      <View style={[styles.column, innerContainerStyles]}>
        <TouchableOpacity
          {...setTestIdPlatform(halvoroSwitchBtn(), 'Halvoro')}
          role="button"
          onPress={onPressHalvoro}
          style={styles.home}
        >
          <AppLogo appName="halvoro" size={26} />
          <Text style={styles.wordMark}>halvoro</Text>
        </TouchableOpacity>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          scrollEventThrottle={20}
          onMomentumScrollEnd={onAppSwitchScrollEnd}
          style={styles.tiles}
        >
          {offered.map((app) => (
            <Tile
              key={app.appName}
              app={app}
              onPress={(target) => onPressAppSwitch?.({ appName: app.appName, target })}
            />
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center' },
  home: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 10,
    marginLeft: 50,
    paddingVertical: 10,
    paddingLeft: 24,
    paddingRight: 28,
    borderRadius: 40,
    backgroundColor: '#ffffff',
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.25)',
  },
  wordMark: { fontSize: 19, fontWeight: '700', letterSpacing: 1, color: '#3b1c8c' },
  tiles: { flexGrow: 0, marginTop: ofHeight(0.0937) },
  tile: { alignItems: 'center', marginHorizontal: 15, paddingBottom: 12 },
  button: {
    minWidth: ofWidth(0.3888),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 18,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 30,
    backgroundColor: '#ffffff',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
  title: { fontSize: ofWidth(0.0333), fontWeight: '700', textAlign: 'center', color: '#000000' },
});
