import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';

/** The title of a step over the state of its match, and nothing on the right. */
export function useStepTitle(header: string, matchId: number, testId?: string) {
  const navigation = useNavigation();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => (
          <MatchHeaderTitle
            header={header}
            testid={testId ? [testId, 'match-status'] : undefined}
            state={{ params: { matchId } }}
          />
        ),
        headerRight: () => null,
      }),
    [navigation, header, matchId, testId],
  );
}
