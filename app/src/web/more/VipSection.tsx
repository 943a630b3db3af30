/*
 * Shows the VIP progress card at the top of the menu and opens the VIP landing screen when
 * pressed. The club data comes from the store, vipCardTexts turns it into texts and numbers, and
 * this component only lays them out. It replaces the title with a three-part sentence when a
 * member still has an amount to play for.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import { Screen } from '@/core/constants/Screen';
import { isAndroid } from '@/core/platformName';
import { useAppSelector } from '@/core/store/hooks';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { VipProgressCard } from '@/wallet/vip/VipProgressCard';
import { vipCardTexts } from './vipCardTexts';

/** How far the user is from the VIP club, or how long they stay in it. */
export function VipSection() {
  const club = useAppSelector(({ vip }) => vip.vipInfo);
  // Date.now is passed as the initializer, so the time is read once per mount and re-rendering
  // can't change the month that the membership end is compared with.
  const [now] = useState(Date.now);
  // Title and toRemain are taken out because the card's title depends on both; what is left goes
  // to the card unchanged. With toRemain at 500 the title becomes the "play for" text, the bold
  // amount and " to remain VIP"; when it is undefined the plain title is used.
  const { title, toRemain, ...card } = vipCardTexts(club, now);
  return (
    <Pressable
      {...setTestIdPlatform(TestIds.LoyaltyPoints.goToVip)}
      accessible={isAndroid()}
      onPress={() => NavigationService.navigate(Screen.VIPLANDING, { initiationPoint: 'MORE_PAGE' })}
    >
      <VipProgressCard
        {...card}
        title={
          toRemain ? (
            <>
              <Title title={Msg.NON_VIP.playFor} />
              <Title title={toRemain} weight="bold" color={base.yellow570} />
              <Title title=" to remain VIP" />
            </>
          ) : (
            title
          )
        }
        titleSize="title16"
        descTextSize="title10"
        descTextColor={base.light0}
        iconName="chevron-forward"
        vipCircularProgressSize={48}
        vipCircularProgressImgSize={24}
        styleOverRide={{ width: 48, height: 48 }}
        vipContStyles={{ marginTop: 0, marginBottom: 1, borderRadius: 0, backgroundColor: base.dark200 }}
      />
    </Pressable>
  );
}
