import { shareSheet } from '@/ui/common/shareSheet';

/** A sheet that is closed without a choice fails in browsers: nothing is lost by it. */
export function shareWithFriends(message: string) {
  shareSheet.open({ title: 'Share with your friends', message }).catch(() => {});
}
