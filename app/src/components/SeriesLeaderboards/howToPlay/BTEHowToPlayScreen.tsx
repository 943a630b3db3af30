/*
 * Loads the questions and answers of one series and shows them under a banner as a list that
 * folds. The request runs once, when the screen mounts; until it answers, a spinner stands in for
 * the list. A failure is handed to the store as a generic error and the screen closes itself, so
 * there is no error view here. The screen holds the index of the open question, and each Question
 * only draws what it is given and reports presses.
 */
import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppDispatch } from '@/core/store/hooks';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Collapsible } from '@/ui/common/Collapsible';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayNowButton } from '../series/PlayNowButton';

/**
 * The page types are derived from the API method, so they follow its signature. Exclude drops the
 * error member of the union, which is what isApiError rules out at run time.
 */
type Reply = Awaited<ReturnType<typeof ApiWrapper.Api.getSeriesLeaderboardFAQ>>;
type SeriesFaqPage = Exclude<Reply, { errorMessage: string }>;
type SeriesFaq = NonNullable<SeriesFaqPage['faqs']>[number];

type QuestionProps = { faq: SeriesFaq; number: number; isOpen: boolean; onPress: () => void };

/**
 * Holds no state of its own: whether it is open comes from the screen, which is how opening one
 * question closes another. The texts of an answer serve as keys, so they need to differ within one
 * question.
 */
const Question = ({ faq, number, isOpen, onPress }: QuestionProps) => (
  <View style={styles.question}>
    <TouchableOpacity role="button" aria-expanded={isOpen} onPress={onPress} style={styles.header}>
      <CardText weight="bold" size={13} style={styles.title}>
        {`${number}. ${faq.title}`}
      </CardText>
      <Icon name={isOpen ? 'chevron-down' : 'chevron-forward'} size={18} color={colors.textGrayDarker4} />
    </TouchableOpacity>
    <Collapsible isOpen={isOpen}>
      <View style={styles.answer}>
        {faq.contents.map((text) => (
          <View key={text} style={styles.point}>
            <CardText size={12}>•</CardText>
            <CardText size={12} style={styles.title}>
              {text}
            </CardText>
          </View>
        ))}
      </View>
    </Collapsible>
  </View>
);

/** What a series against the expert is about. */
export function BTEHowToPlayScreen({ route }: StaticScreenProps<{ seriesId?: number }>) {
  const { seriesId = 0 } = route.params;
  // Names this very route, so that a failed request closes this screen by its key.
  const { key } = useRoute();
  const dispatch = useAppDispatch();
  const [page, setPage] = useState<SeriesFaqPage | null>(null);
  // The index of the one open question, or null when all are folded. With 1 open, pressing 1 gives
  // null and pressing 2 gives 2.
  const [open, setOpen] = useState<number | null>(null);
  useEffect(() => {
    let isLate = false;
    void ApiWrapper.Api.getSeriesLeaderboardFAQ(seriesId).then((reply) => {
      // After unmounting, a reply is dropped whole. Otherwise a user who had already left would
      // still get the error message.
      if (isLate) return;
      if (!isApiError(reply)) return setPage(reply);
      dispatch(showGenericError(reply.errorMessage));
      NavigationService.close(key);
    });
    // With no dependencies, this cleanup runs only on unmount. A changed seriesId on a mounted
    // screen is not asked for.
    return () => {
      isLate = true;
    };
  }, []);
  // The picture comes before the button so that the button is drawn over it. The button waits for
  // the page, since only the page tells whether the series is completed and which sport to play. A
  // page without faqs shows the banner alone.
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.banner}>
        {page?.howToPlayImageUrl ? (
          <Picture uri={page.howToPlayImageUrl} contentFit="contain" style={styles.ground} />
        ) : null}
        {page && !page.seriesCompleted ? <PlayNowButton sportsType={page.sportsType} /> : null}
      </View>
      {page ? (
        page.faqs?.map((faq, at) => (
          <Question
            key={faq.title}
            faq={faq}
            number={at + 1}
            isOpen={open === at}
            onPress={() => setOpen(open === at ? null : at)}
          />
        ))
      ) : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.wait} />
      )}
    </ScrollView>
  );
}

/**
 * The banner takes its height from its width, 2 to 1: at 360 wide it is 180 high. It keeps that
 * room before the picture's address is known, so the list does not jump. `title` also serves the
 * answer texts, where flex makes them wrap beside the bullet.
 */
const styles = StyleSheet.create({
  ground: fill,
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  banner: { width: '100%', aspectRatio: 2, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 12 },
  wait: { marginTop: 40 },
  question: { marginHorizontal: 12, marginTop: 8, borderRadius: 6, overflow: 'hidden' },
  header: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.bgBlueLighter4,
  },
  title: { flex: 1, lineHeight: 18 },
  answer: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 22,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter4,
  },
  point: { flexDirection: 'row', gap: 8 },
});
