/*
 * Loads the service's defaults and the stored form text together, and builds the form's first
 * state when both are there. start stays null until then; a refused reply sets failure instead,
 * and retry clears it and raises attempt, which runs the effect again.
 */
import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { useEffect, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import type { PrivateContestDefaults } from '@/core/records/offers';
import { type FormState, firstValues, openForm } from './formState';

export type FormStart = { defaults: PrivateContestDefaults; first: FormState };

/** The service's limits and prize templates, and what the form begins with. */
export function useFormStart() {
  const [start, setStart] = useState<FormStart | null>(null);
  const [failure, setFailure] = useState<string | null>(null);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    const stored = keyValueStore.getItem(AsyncKeys.PRIVATE_CONTEST_FORM_DATA);
    void Promise.all([ApiWrapper.Api.getPrivateContestPageData(), stored]).then(([reply, text]) => {
      if (!isWanted) return;
      if (isApiError(reply)) return setFailure(reply.errorMessage);
      setStart({ defaults: reply, first: openForm(firstValues(text, reply), reply) });
    });
    return () => {
      // An answer that arrives after unmounting, or after a retry has begun, is dropped by this
      // flag.
      isWanted = false;
    };
  }, [attempt]);
  return {
    start,
    failure,
    retry() {
      setFailure(null);
      setAttempt(attempt + 1);
    },
  };
}
