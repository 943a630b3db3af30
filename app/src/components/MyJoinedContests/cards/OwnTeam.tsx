import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText, type CardTextProps } from '@/ui/text/CardText';
import { ownerText } from '../../Leaderboard/row/ownerText';

type OwnTeamProps = {
  id?: string;
  label?: string;
  owner?: string;
  name?: string;
  /** There is no room for the owner: who it is, is only spoken. */
  isShort?: boolean;
  look: Pick<CardTextProps, 'size' | 'weight' | 'color'>;
};

/** "TEAM - player5… (Team 1)": the user knows who he is, and wants to see which team it is. */
export function OwnTeam({ id, label = '', owner, name, isShort, look }: OwnTeamProps) {
  const spoken = `${label}${ownerText(owner, name)}`;
  if (!owner || !name) {
    return (
      <CardText id={id} {...look} lines={1}>
        {spoken}
      </CardText>
    );
  }
  if (isShort) {
    return (
      <View {...(id !== undefined && setTestIdPlatform(id, spoken))}>
        <CardText {...look} lines={1}>
          {label + name}
        </CardText>
      </View>
    );
  }
  return (
    <View {...(id !== undefined && setTestIdPlatform(id, spoken))} style={styles.line}>
      {label ? (
        <CardText {...look} style={styles.whole}>
          {label.replace(/ $/, '\u00a0')}
        </CardText>
      ) : null}
      <CardText {...look} lines={1} style={styles.owner}>
        {owner}
      </CardText>
      <CardText {...look} style={styles.whole}>{`\u00a0(${name})`}</CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  // A browser lets every text in a row shrink.
  whole: { flexShrink: 0 },
  owner: { flexShrink: 1 },
});
