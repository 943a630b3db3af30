import { act, renderHook } from '@testing-library/react-native';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { joinedTeams, sampleContest } from '../../Contests/testing/sampleContest';
import { useInvitedContest } from './useInvitedContest';

test('friends are invited to the contest that was asked for, whatever other join is answered late', () => {
  const onJoined = jest.fn();
  const contest = sampleContest({ inviteCode: 'OWN' });
  const { result } = renderHook(() =>
    useInvitedContest({ matchId: 5, inviteCode: 'OWN', contest, onJoined }),
  );
  const join = (contestId: number, inviteCode: string) =>
    act(() => {
      const joined = sampleContest({ contestId, inviteCode, userJoinedTeams: joinedTeams(1) });
      Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
    });
  join(8, 'OTHER');
  expect(result.current).toBe(contest);
  expect(onJoined).not.toHaveBeenCalled();
  join(contest.contestId, 'OWN');
  expect(result.current?.userJoinedTeams).toHaveLength(1);
  expect(onJoined).toHaveBeenCalledTimes(1);
});
