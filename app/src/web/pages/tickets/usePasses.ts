/*
 * Loads the user's passes in pages of ten and keeps them as one growing list. Coming to the front
 * starts at offset 0, and loadMore goes on from the current length; both run through load, which
 * keeps its bookkeeping in a ref.
 */
import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Config } from '@/core/constants/Config';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { UserPass } from '@/core/records/money';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

const PAGE_SIZE = 10;

/**
 * Null stands for a failure, shown as a toast or just logged; an empty array is a good reply and
 * ends the list.
 */
async function fetchPage(offset: number): Promise<UserPass[] | null> {
  try {
    const reply = await ApiWrapper.Api.getUserTickets(offset, PAGE_SIZE);
    if (!isApiError(reply)) return reply;
    showTopToast({
      text: reply.errorMessage,
      icon: 'warning',
      backgroundColor: colors.bgToast,
      durationMs: Config.LONG_TOAST_DURATION,
    });
  } catch (error) {
    Logger(LOG_MODULES.MISC).log('user passes', error);
  }
  return null;
}

/**
 * The user's passes, page by page. A page that failed is asked for again at the next end of the list; back from another
 * screen the list begins anew, since the user may have bought one there.
 */
export function usePasses(isInFront: boolean) {
  const [tickets, setTickets] = useState<UserPass[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  // A ref, because a second loadMore in the same tick must already see isAsking.
  const state = useRef({ lastRequest: 0, isAsking: false, hasAll: false });

  const load = async (offset: number) => {
    const { current } = state;
    current.lastRequest += 1;
    const request = current.lastRequest;
    current.isAsking = true;
    setRefreshing(offset > 0);
    const page = await fetchPage(offset);
    // A newer request owns the flags now, so this late reply is dropped whole.
    if (request !== current.lastRequest) return;
    current.isAsking = false;
    if (page) {
      current.hasAll = page.length < PAGE_SIZE;
      // Cutting at the offset replaces old rows: 12 known passes and a full first page leave 10.
      setTickets((known) => [...known.slice(0, offset), ...page]);
    }
    setLoading(false);
    setRefreshing(false);
  };
  const loadMore = () => {
    const { isAsking, hasAll } = state.current;
    if (!isAsking && !hasAll) void load(tickets.length);
  };

  useEffect(() => {
    if (isInFront) void load(0);
  }, [isInFront]);

  return { tickets, isLoading, isRefreshing, loadMore };
}
