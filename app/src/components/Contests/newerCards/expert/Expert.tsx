/*
 * Draws the expert's portrait with a video button over it, and beside it the name and the
 * challenge. Each part copes with a missing field: a target stands in for the picture, the name is
 * left out, and a standard sentence replaces the description. It returns two siblings without a
 * box around them, so the row that holds it has to lay them out side by side.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ExpertVideo } from '../../olderCards/expert/ExpertVideo';
import { TargetDrawing } from '../score/ScoreEmblem';

const ids = TestIds.ContestsV2;
/**
 * The side of the video button, used for its size and for centring it: on the portrait of 50 by 62
 * it starts 20 from the top and 14 from the left.
 */
const VIDEO = 22;

/** Who has to be beaten, and what that one says to it. */
export function Expert({ contest }: { contest: ContestRecord }) {
  const { contestId, expertName, expertImgUrl, contestDetailsOnTile } = contest;
  return (
    <>
      <View style={styles.portrait}>
        {expertImgUrl ? (
          <Picture uri={expertImgUrl} testID={ids.bteContestExpertImg(contestId)} style={styles.picture} />
        ) : (
          <TargetDrawing size={44} />
        )}
        <ExpertVideo
          id={ids.bteContestCardVideoClick(contestId)}
          contest={contest}
          size={VIDEO}
          style={styles.video}
        />
      </View>
      <View style={styles.texts}>
        {expertName ? (
          <CardText
            id={ids.bteContestExpertName(contestId)}
            size={11}
            color={colors.textGrayDarker4}
            lines={1}
          >
            {expertName}
          </CardText>
        ) : null}
        <CardText
          id={ids.bteContestDescOnTile(contestId)}
          weight="bold"
          size={12}
          color={colors.textGrayDarker9}
          lines={4}
        >
          {/* Its line break is made for the older cards, which are wider. */}
          {contestDetailsOnTile?.replaceAll('\n', ' ') || 'Score more than me to win'}
        </CardText>
      </View>
    </>
  );
}

/**
 * The portrait keeps its 50 by 62 also around the smaller target drawing, so the texts begin at
 * the same place with or without a picture.
 */
const styles = StyleSheet.create({
  portrait: { width: 50, height: 62, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 50, height: 62 },
  video: { position: 'absolute', top: (62 - VIDEO) / 2, left: (50 - VIDEO) / 2 },
  texts: { flex: 1, gap: 2 },
});
