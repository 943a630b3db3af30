/*
 * Shows the player's name and picture above two tabs, the game history and the choice of an
 * avatar. The profile comes from the store, while the list of avatars is fetched when the popup
 * mounts and lives only as long as it does. A chosen avatar is sent to the service first and then
 * the profile is loaded again, so what is shown follows the store and not the press. A failed
 * fetch or save closes the popup and hands the reply to the caller's overlay.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getPlayerProfile, hidePlayerProfile } from '@/core/actions/carromPlayerActions';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from '../look/Title';
import { Avatars } from './Avatars';
import { PlayerHistory } from './PlayerHistory';

const ids = TestIds.Carrom;
const { base, widthToDp } = CarromDesignTokens;

/**
 * The position counts: the state below holds an index, where 0 shows the history and 1 the
 * avatars. A change of order here needs the same change where the page is chosen.
 */
const tabs = [
  { title: 'History', id: ids.history },
  { title: 'Avatar', id: ids.avatar },
];

type Props = { openValidationOverLay: (reply: ApiError) => void };

/** The user as a carrom player. Only its close control or a failure closes it. */
export function CarromPlayerProfilePopup({ openValidationOverLay }: Props) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(({ carromPlayer }) => carromPlayer.profile);
  const [tab, setTab] = useState(0);
  // Empty until the reply is in, so the avatar tab shows an empty grid if it is opened before
  // that.
  const [avatars, setAvatars] = useState<readonly string[]>([]);
  // Both are refs because choose must see the newest values even when it was created in an earlier
  // render and is still waiting for a reply. Neither is drawn, so no render is needed.
  const isSaving = useRef(false);
  const wanted = useRef<string>(undefined);

  // The popup is hidden before the overlay is told, so the message doesn't open beneath this
  // dialog.
  const fail = (reply: ApiError) => {
    dispatch(hidePlayerProfile());
    openValidationOverLay(reply);
  };

  useEffect(() => {
    // A reply that comes after the popup has closed is dropped. Without this flag a late failure
    // would still open the overlay over whatever the user is doing by then.
    let isHere = true;
    void ApiWrapper.CarromApi?.getAllAvatar().then((reply) => {
      if (!isHere) return;
      if (isApiError(reply)) fail(reply);
      else setAvatars(reply);
    });
    return () => {
      isHere = false;
    };
  }, []);

  const choose = async (imgUrl: string) => {
    // One is saved after the other, so that the last choice stays.
    wanted.current = imgUrl;
    // While a save is running, a press only leaves its url in wanted. Press A, then B and C before
    // A is answered: A is saved, then C, and B is never sent. Without a userId nothing is sent
    // either.
    if (isSaving.current || profile.userId === undefined) return;
    isSaving.current = true;
    const reply = await ApiWrapper.CarromApi?.setAvatar(profile.userId, imgUrl);
    // This must be reset before choose calls itself below, or that call would stop at the check
    // above and the last choice would be lost.
    isSaving.current = false;
    // A failure ends the chain, so a choice made in the meantime isn't sent. The profile is loaded
    // again only after the last save, when wanted still equals what was sent.
    if (isApiError(reply)) fail(reply as ApiError);
    else if (wanted.current !== imgUrl) void choose(wanted.current);
    else void dispatch(getPlayerProfile());
  };

  const close = () => dispatch(hidePlayerProfile());
  // The empty onRequestClose leaves Android's back button without effect. The frame in the grid
  // follows profile.imgUrl, so it stays on the old avatar until the store has the new one.
  return (
    <DialogWindow animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <View style={styles.ground}>
        <View style={styles.box}>
          <Title
            {...setTestIdPlatform(ids.playerProfileHeader, 'Your Profile')}
            title="Your Profile"
            textType="title16"
            weight="bold"
            color={base.light0}
            styleProps={styles.heading}
          />
          <View style={styles.name}>
            <View {...setTestIdPlatform(ids.playerProfilePic)} style={styles.picture}>
              {profile.imgUrl ? <Picture uri={profile.imgUrl} style={styles.fill} /> : null}
            </View>
            <View style={styles.texts}>
              <Title
                {...setTestIdPlatform(ids.userNameLabel, 'Username')}
                title="Username"
                textType="title12"
                color={base.secondary750}
              />
              <Title
                {...setTestIdPlatform(ids.userName, profile.loginid)}
                title={profile.loginid}
                textType="title18"
                weight="medium"
                numberOfLines={1}
                color={base.light0}
              />
            </View>
          </View>
          <View role="tablist" style={styles.tabs}>
            {tabs.map(({ title, id }, at) => (
              <Pressable
                key={id}
                {...setTestIdPlatform(id, title)}
                role="tab"
                aria-selected={at === tab}
                onPress={() => setTab(at)}
                style={[styles.tab, at === tab && styles.activeTab]}
              >
                <Title
                  title={title}
                  textType="title14"
                  weight="medium"
                  color={at === tab ? base.light0 : base.secondary750}
                />
              </Pressable>
            ))}
          </View>
          <View style={styles.page}>
            {tab ? (
              <Avatars urls={avatars} current={profile.imgUrl} onChoose={choose} />
            ) : (
              <PlayerHistory stats={profile.stats} />
            )}
          </View>
          <CloseControl
            {...setTestIdPlatform(ids.closeProfile, 'Close')}
            onPress={close}
            style={styles.close}
          />
        </View>
      </View>
    </DialogWindow>
  );
}

/**
 * The page has a fixed height, so the box keeps its size when the tab changes. The close control
 * sticks out over the corner of the box, which therefore can't clip its content; that is why the
 * page rounds its own lower corners by the same 16.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: base.darkAlpha600 },
  box: { width: widthToDp(88), borderRadius: 16, backgroundColor: '#0d3158' },
  heading: { marginVertical: 16, textAlign: 'center' },
  close: { position: 'absolute', top: -12, right: -10 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 18, paddingBottom: 18 },
  picture: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 2,
    borderColor: base.primary670,
    backgroundColor: base.secondary390,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 2 },
  tabs: { flexDirection: 'row', backgroundColor: '#174876' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  activeTab: { backgroundColor: '#0a2544' },
  page: {
    height: 262,
    justifyContent: 'center',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: '#0a2544',
  },
});
