import { useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { TextField } from '@/components/ui/TextField';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, radius, space, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { RatingState } from './useRating';
import { RATING_LABEL_KEYS } from './ratingLabelKeys';

/** The database rejects longer comments. */
const MAX_COMMENT_LENGTH = 2000;

type Props = { rating: RatingState; name: string };

/** The dialog to rate a place with one to five stars and an optional comment. */
export const RatingDialog = (props: Props) => (props.rating.isOpen ? <OpenDialog {...props} /> : null);

function OpenDialog({ rating, name }: Props) {
  const { locale, t } = useLanguageStore();
  const { stars, setStars, comment, setComment, phase, close, send } = rating;
  // Hidden, not closed, while the player signs in: it would cover the login page.
  if (!useIsFocused()) return null;
  return (
    <Dialog closeOnBackdropPress onClose={close} testID="rating">
      <View style={styles.close}>
        <IconButton
          icon="close"
          label={t.common.close}
          onPress={close}
          color={colors.oak}
          backgroundColor={withOpacity(colors.oak, 0.1)}
          testID="rating-close"
        />
      </View>
      {phase === 'sent' ? (
        <View style={styles.middle} accessibilityLiveRegion="polite" testID="rating-thanks">
          <Icon name="check-circle" size={72} color={colors.green} />
          <Text variant="title">{t.nto.thankYou}</Text>
          <Text center color={colors.text2}>
            {t.nto.ratingRecorded}
          </Text>
        </View>
      ) : (
        <>
          <View style={styles.middle}>
            <View style={styles.starIcon}>
              <Icon name="star" size={32} color={colors.goldLight} />
            </View>
            <Text variant="labelStrong" color={colors.goldDark} style={{ letterSpacing: 1 }}>
              {t.nto.rate.toLocaleUpperCase(locale)}
            </Text>
            <Text variant="heading" center numberOfLines={2}>
              {name}
            </Text>
          </View>
          <Stars chosen={stars} onChoose={setStars} />
          {stars > 0 ? (
            <View style={styles.starsLabel}>
              <Text variant="subStrong" color={colors.white}>
                {t.nto[RATING_LABEL_KEYS[stars - 1]!]}
              </Text>
            </View>
          ) : (
            <Text center color={colors.text2} style={styles.hint}>
              {t.nto.tapStar}
            </Text>
          )}
          <View style={styles.divider} />
          <TextField
            multiline
            maxLength={MAX_COMMENT_LENGTH}
            placeholder={t.nto.commentHint}
            value={comment}
            onChangeText={setComment}
            style={styles.comment}
          />
          <Button
            title={t.nto.submitRating}
            icon="send"
            onPress={() => void send()}
            busy={phase === 'sending'}
            disabled={!stars}
            testID="send-rating"
          />
        </>
      )}
    </Dialog>
  );
}

function Stars({ chosen, onChoose }: { chosen: number; onChoose: (stars: number) => void }) {
  const t = useLanguageStore((state) => state.t.nto);
  return (
    <View style={styles.stars} accessibilityRole="radiogroup">
      {RATING_LABEL_KEYS.map((labelKey, index) => {
        const isOn = index < chosen;
        return (
          <PressableOpacity
            key={labelKey}
            label={t[labelKey]}
            accessibilityRole="radio"
            accessibilityState={{ checked: index + 1 === chosen }}
            onPress={() => onChoose(index + 1)}
            testID={`star-${index + 1}`}
            style={styles.star}
          >
            <Icon name={isOn ? 'star' : 'star-border'} size={40} color={isOn ? colors.green : colors.text2} />
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: space.m, right: space.m, zIndex: 1 },
  middle: { alignItems: 'center', gap: space.s },
  starIcon: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: 30,
    backgroundColor: colors.oak,
  },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { flex: 1, maxWidth: 56, minHeight: minTouchSize, alignItems: 'center', justifyContent: 'center' },
  starsLabel: {
    alignSelf: 'center',
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    backgroundColor: colors.green,
  },
  hint: { fontStyle: 'italic', minHeight: 28 },
  divider: { height: 1, backgroundColor: colors.line },
  comment: { minHeight: 72, textAlignVertical: 'top' },
});
