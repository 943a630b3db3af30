/*
 * Fetches the passes, drops those that `hasPrice` turns down and makes offers of the rest, along
 * with the position of a wanted pass. The caller starts each fetch through `load`, and a request
 * counter decides whose answer may still change the state.
 */
import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { showServiceError } from '../showServiceError';
import { hasPrice, type OfferedPass, offeredPass } from './offeredPass';

const { T_TICKET_STORE_PASSES_LOADED } = TaxonomyEvents.TICKET_STORE;

type Sale = {
  passes: OfferedPass[];
  startIndex: number;
  isLoading: boolean;
  showing: number;
  /** Why the last answer brought no passes. */
  failure?: string;
};

/** The passes on sale. Each answer begins a new showing; a failed one keeps what was there. */
export function usePassesOnSale() {
  const [sale, setSale] = useState<Sale>({ passes: [], startIndex: 0, isLoading: true, showing: 0 });
  const last = useRef(0);
  useEffect(
    () => () => {
      // Matches no request under way, so answers that arrive after the unmount are dropped.
      last.current = -1;
    },
    [],
  );
  const { passes, failure } = sale;
  // Speaks up only while older passes are on view; with none, the caller has `failure` to show.
  useEffect(() => {
    if (failure && passes.length) showServiceError(failure);
  }, [failure, passes]);

  const load = async (passId?: number) => {
    const request = ++last.current;
    setSale((known) => ({ ...known, isLoading: true, failure: undefined }));
    const reply = await ApiWrapper.Api.getAvailablePasses();
    if (request !== last.current) return;
    if (isApiError(reply)) {
      const { ErrorCode, ErrorMessage } = reply;
      Taxonomy.queue(T_TICKET_STORE_PASSES_LOADED, {
        error: { client_error: ErrorMessage, server_error: ErrorCode },
      });
      setSale((known) => ({ ...known, isLoading: false, failure: ErrorMessage }));
      return;
    }
    const onSale = reply.filter(hasPrice).map(offeredPass);
    // `findIndex` gives −1 for an unknown or absent id, which becomes 0, the first pass.
    const startIndex = Math.max(
      0,
      onSale.findIndex(({ id }) => id === passId),
    );
    setSale({ passes: onSale, startIndex, isLoading: false, showing: request });
    Taxonomy.queue(T_TICKET_STORE_PASSES_LOADED, { passes: onSale, id: onSale[0]?.id });
  };

  return { ...sale, load };
}
