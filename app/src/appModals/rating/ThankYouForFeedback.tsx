/*
 * Draws the closing thanks of the rating dialog. The same flag that adds the store request to the
 * message decides in RatingOverlay whether the platform's prompt follows, so text and action
 * agree.
 */
import { View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { windowSize } from '@/ui/theme/windowSize';
import { RatingButton } from './RatingButton';
import { decodeText, type StepTexts } from './ratingSteps';
import { ratingStyles as styles } from './ratingStyles';

/**
 * A window 400 wide gives 80, against 48 for the icon of the first question.
 */
const ICON_SIZE = windowSize.width * 0.2;

type Props = { texts: StepTexts; asksForStore: boolean; onDone: () => void };

export function ThankYouForFeedback({ texts, asksForStore, onDone }: Props) {
  const { iconURL, title, message, appstoreReqText, actions } = texts;
  return (
    <View style={styles.card}>
      {iconURL ? (
        <Picture uri={iconURL} contentFit="contain" style={{ width: ICON_SIZE, height: ICON_SIZE }} />
      ) : null}
      <CardText grows style={[styles.title, { fontSize: 26 }]}>
        {decodeText(title)}
      </CardText>
      <CardText grows style={styles.text}>
        {`${decodeText(message)}\n${asksForStore ? decodeText(appstoreReqText) : ''}`}
      </CardText>
      <RatingButton
        look="outlined"
        text={actions?.primary?.text}
        onPress={() => {
          // The event is queued before onDone, which closes the dialog and may launch the
          // platform's prompt.
          Taxonomy.queue(TaxonomyEvents.IOS_APP_RATING.FT_IOS_RATE_THANK_YOU_CTA);
          onDone();
        }}
      />
    </View>
  );
}
