import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';
import { useStanding } from '../board';

const texts = Msg.LEADERBOARD;

/** Where prizes may double, who is in shows only to who is in. */
export function NotJoined() {
  const isEmpty = useStanding(({ order }) => !order.length);
  return (
    <View style={styles.area}>
      <Image source={require('@assets/images/empty_list/sketch_1.svg')} style={styles.picture} />
      <Title
        title={isEmpty ? texts.dywEmptyLeaderboardTitle : texts.dywUserNotJoinedTitle}
        textType="title16"
        weight="medium"
        color={base.dark200}
      />
      <Title
        title={isEmpty ? texts.dywEmptyLeaderboardSubtitle : texts.dywUserNotJoinedSubtitle}
        textType="title12"
        color={base.dark200}
      />
    </View>
  );
}

const side = widthToDp(35.55);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  picture: { width: side, height: side },
});
