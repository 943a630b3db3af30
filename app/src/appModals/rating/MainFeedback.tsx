/*
 * Draws the question whether the user likes the app and turns the three possible answers into a
 * rating, an analytics event and a move. Like and dislike hand the next step's name from the
 * service's texts to setOverlay; cancel ends the whole dialog through onClose.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { windowSize } from '@/ui/theme/windowSize';
import { RatingButton } from './RatingButton';
import { decodeText, type Rating, type StepTexts } from './ratingSteps';
import { ratingStyles as styles } from './ratingStyles';

const { IOS_APP_RATING } = TaxonomyEvents;
/** What the service counts. */
const RATING = { LIKE: 1, DISLIKE: 2, CLOSE: 3 } as const;
/**
 * Worked out once, when the module loads: a window 400 wide gives an icon of 48.
 */
const ICON_SIZE = windowSize.width * 0.12;

type Props = {
  texts: StepTexts;
  sendEventToEds: (rating: Rating) => void;
  setOverlay: (name?: string) => void;
  onClose: () => void;
};

export function MainFeedback({ texts, sendEventToEds, setOverlay, onClose }: Props) {
  // The default for actions lets a message without buttons still be drawn: each button then has an
  // empty label.
  const { iconURL, title, message, actions: { primary, secondary, cancel } = {} } = texts;
  useEffect(() => {
    Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_MAIN_FEEDBACK_LOAD);
  }, []);
  return (
    <View style={styles.card}>
      {iconURL ? (
        <Picture uri={iconURL} contentFit="contain" style={{ width: ICON_SIZE, height: ICON_SIZE }} />
      ) : null}
      <CardText grows style={styles.title}>
        {decodeText(title)}
      </CardText>
      <CardText grows style={styles.text}>
        {decodeText(message)}
      </CardText>
      <RatingButton
        text={primary?.text}
        onPress={() => {
          sendEventToEds(RATING.LIKE);
          Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_LIKE_CTA);
          // No second argument is passed, so RatingOverlay keeps its default and the store prompt
          // stays due. A missing name is read as 'MainFeedback', which leaves this step up.
          setOverlay(primary?.nextOverlayToBeShown);
        }}
      />
      <RatingButton
        look="outlined"
        text={secondary?.text}
        onPress={() => {
          sendEventToEds(RATING.DISLIKE);
          Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_DISLIKE_CTA);
          setOverlay(secondary?.nextOverlayToBeShown);
        }}
      />
      <RatingButton
        look="text"
        text={cancel?.text}
        onPress={() => {
          sendEventToEds(RATING.CLOSE);
          Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_CLOSE_CTA);
          onClose();
        }}
      />
    </View>
  );
}
