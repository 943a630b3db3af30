/*
 * Draws one milestone for active and past chains alike: status line, header, description, and a
 * picture or a lock. The list type and the live state settle the text colour and whether
 * MilestoneButtonSection follows. Two hints can float over it: the one on extra time, which the
 * card opens itself when the clock in the status line is touched, and the one on folding, which
 * the parent switches on. The parent also decides whether the card can be touched, by passing
 * onClick or not.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Messages } from '@/core/challenges/ChallengerConstants';
import { listType, milestoneStatus } from '@/core/challenges/challengerEnums';
import type { Milestone } from '@/core/challenges/Milestone';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';
import type { ChainFacts } from '../chain/chainFacts';
import { HintBubble } from './HintBubble';
import { MilestoneButtonSection } from './MilestoneButtonSection';
import { MilestoneStatusLine } from './MilestoneStatusLine';
import { useHint } from './useHint';

const ids = TestIds.CHALLENGER;

type MilestoneCardProps = {
  milestone: Milestone;
  /** Position in the chain. */
  index: number;
  /**
   * The same milestone looks different by list: it changes the colour and can take away the
   * button.
   */
  list: listType;
  chain: ChainFacts;
  /** Folds the card away; without it the card doesn't answer a touch. */
  onClick?: () => void;
  /** Says once that a touch folds. */
  hasHint?: boolean;
};

/**
 * Takes the place of the picture while the milestone is UPCOMING.
 */
function Lock({ id }: { id: number }) {
  return (
    <View {...setTestIdPlatform(ids.LOCK_ICON(id))}>
      <Svg width={40} height={40} viewBox="0 0 40 40">
        <Circle cx={20} cy={20} r={19} fill="#eef1f4" />
        <Path d="M14 18v-3a6 6 0 0 1 12 0v3" fill="none" stroke="#a7b1bc" strokeWidth={2.6} />
        <Rect x={11.5} y={18} width={17} height={12} rx={2.5} fill="#a7b1bc" />
      </Svg>
    </View>
  );
}

/** One goal: its state, what it asks for, and how far the user is. */
export function MilestoneCard({ milestone, index, list, chain, onClick, hasHint }: MilestoneCardProps) {
  const [hasExtraTime, explainExtraTime] = useHint();
  const { id, status, displayAttributes } = milestone;
  const isLive = milestone.isMilestoneLive();
  const isCompleted = status === milestoneStatus.COMPLETED;
  const isActive = list === listType.ACTIVE;
  // What stands out is the live milestone in an active chain and the completed one in a past
  // chain. So a completed milestone is dark670 while its chain runs and dark200 once it is shown
  // among the past ones.
  const color = (isActive ? isLive : isCompleted) ? colors.dark200 : colors.dark670;
  // Handed to the status line as onClock, since the bubble is drawn here, beside that line.
  const tellOfExtraTime = () => {
    Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_CLICK_ON_INFO_ICON);
    explainExtraTime();
  };
  // The last card has no line beneath it. In a chain of three, index 2 gives 3 !== 3 and no line,
  // while index 1 gives 3 !== 2 and a line. This needs the index in the whole chain, not in a
  // folded group.
  const frame = [styles.card, chain.length !== index + 1 && styles.divided];
  // Built before the frame is chosen, so that both kinds of frame hold the same content. A
  // HintBubble fills its parent and is placed in per cent of it, so where it stands matters: the
  // first belongs to the status line, the last to the whole card.
  const content = (
    <>
      <View style={styles.top}>
        <View style={styles.words}>
          <View style={styles.status}>
            <MilestoneStatusLine
              milestone={milestone}
              index={index}
              list={list}
              length={chain.length}
              onClock={tellOfExtraTime}
            />
            {hasExtraTime ? (
              <HintBubble id={ids.EXTENDED_VALIDITY_TOOLTIP(id)} text={Messages.extraTimeText} />
            ) : null}
          </View>
          <CardText id={ids.MILESTONE_HEADER(id)} weight="bold" size={16} color={color}>
            {displayAttributes.header}
          </CardText>
          <CardText id={ids.MILESTONE_BODY(id)} size={12} color={color} style={styles.body}>
            {displayAttributes.desc}
          </CardText>
        </View>
        {status === milestoneStatus.UPCOMING ? (
          <Lock id={id} />
        ) : (
          <Picture
            uri={displayAttributes.icon}
            contentFit="contain"
            testID={ids.MILESTONE_ICON(id)}
            style={chain.length === 1 ? styles.large : styles.icon}
          />
        )}
      </View>
      {isActive && isLive ? <MilestoneButtonSection milestone={milestone} chain={chain} /> : null}
      {hasHint ? <HintBubble id={ids.TAP_ON_CARD_TOOLTIP} text={Messages.tapOnCardQue} isAbove /> : null}
    </>
  );
  // Not a disabled touchable: for screen readers its button would be disabled too.
  if (!onClick) return <View style={frame}>{content}</View>;
  // A touchable is a single element for screen readers unless told otherwise, which would hide the
  // clock button and the separate texts within it.
  return (
    <TouchableOpacity accessible={false} activeOpacity={0.7} onPress={onClick} style={frame}>
      {content}
    </TouchableOpacity>
  );
}

/**
 * A milestone that is alone in its chain gets the picture of 62, others that of 40. The lock is 40
 * wide in both cases.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 14, paddingVertical: 14 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.darkAlpha },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  /** Its hint lies over the words below. */
  status: { zIndex: 1 },
  body: { lineHeight: 17 },
  icon: { width: 40, height: 40 },
  large: { width: 62, height: 62 },
});
