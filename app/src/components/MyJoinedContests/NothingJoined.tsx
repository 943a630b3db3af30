/*
 * Draws one centred, bold message from the shared constants, for a user who has no joined contests
 * in a match.
 */
import { Message } from '@/core/constants/Message';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export const NothingJoined = () => (
  <CardText
    id="my-joined-live-completed-header"
    weight="bold"
    size={14}
    color={colors.textGrayDarker7}
    style={{ marginTop: 20, marginHorizontal: 24, textAlign: 'center' }}
  >
    {Message.EMPTY_MY_JOINED_CONTEST_HEADER}
  </CardText>
);
