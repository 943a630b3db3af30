import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Config } from '@/core/constants/Config';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { UserPass } from '@/core/records/money';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

const PAGE_SIZE = 10;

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

/** The user's passes, page by page. A page that failed is asked for again at the next end of the list. */
export function usePasses() {
  const [tickets, setTickets] = useState<UserPass[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const state = useRef({ isOpen: true, isAsking: false, hasAll: false });

  const load = async (offset: number) => {
    const { current } = state;
    if (current.isAsking || current.hasAll) return;
    current.isAsking = true;
    setRefreshing(offset > 0);
    const page = await fetchPage(offset);
    current.isAsking = false;
    if (!current.isOpen) return;
    if (page) {
      current.hasAll = page.length < PAGE_SIZE;
      setTickets((known) => [...known, ...page]);
    }
    setLoading(false);
    setRefreshing(false);
  };

  useEffect(() => {
    const { current } = state;
    current.isOpen = true;
    void load(0);
    return () => {
      current.isOpen = false;
    };
  }, []);

  return { tickets, isLoading, isRefreshing, loadMore: () => void load(tickets.length) };
}
