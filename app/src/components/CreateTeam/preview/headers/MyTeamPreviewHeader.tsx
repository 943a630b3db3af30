/*
 * Shows a team's name in the shared bar, with a pencil beside the close button that calls
 * `editTeam`. While a team is being chosen, `selectable` takes the pencil away and closing is what
 * remains.
 */
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeaderBar, HeaderIcon } from './HeaderBar';

type MyTeamPreviewHeaderProps = {
  teamName?: string;
  /** While a team is chosen, none is edited. */
  selectable?: boolean;
  editTeam: () => void;
  handleScreenClose: () => void;
};

export function MyTeamPreviewHeader(props: MyTeamPreviewHeaderProps) {
  const { teamName, selectable, editTeam, handleScreenClose } = props;
  const edit = <HeaderIcon testID="edit" label="Edit" icon="pencil" onPress={editTeam} />;
  return (
    <HeaderBar close={handleScreenClose} buttons={selectable ? null : edit}>
      <CardText id="user-team-name" size={15} weight="bold" lines={1} color={colors.textWhite}>
        {teamName}
      </CardText>
    </HeaderBar>
  );
}
