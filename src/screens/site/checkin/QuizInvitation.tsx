import { Image, StyleSheet, View } from 'react-native';

import { BUNDLED_CARD_BACK } from '@/components/cards/cardImages';
import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  /** Whether the quiz wins a hero card. Otherwise it is the bonus question of the site. */
  isForCard: boolean;
  onPlay: () => void;
  onDecline: () => void;
  /** Called by the phone's back button. */
  onBack: () => void;
};

export function QuizInvitation({ isForCard, onPlay, onDecline, onBack }: Props) {
  const t = useLanguageStore((state) => state.t);
  return (
    <Dialog dark onClose={onBack} testID="quiz-invitation">
      <View style={styles.pictures}>
        {isForCard && <Image source={BUNDLED_CARD_BACK} style={styles.card} aria-hidden />}
        <View style={isForCard && styles.quizIcon}>
          <Icon name="quiz" size={40} color={colors.gold} />
        </View>
      </View>
      <Text variant="title" center color={colors.cream}>
        {isForCard ? t.reward.unlockCardWithQuiz : t.reward.bonusQuiz}
      </Text>
      <Text center color={colors.cream2}>
        {isForCard ? t.reward.answerCorrectly : t.reward.earnBonusPoints}
      </Text>
      <Button title={t.reward.playQuiz} onPress={onPlay} testID="play-quiz" />
      <TextButton title={t.common.close} color={colors.cream2} onPress={onDecline} testID="decline-quiz" />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  pictures: { alignItems: 'center', justifyContent: 'center', marginTop: space.s },
  card: { width: 96, height: 144, borderRadius: 8 },
  // In the centre of the card, like the lock on a locked card.
  quizIcon: {
    position: 'absolute',
    padding: 10,
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: radius.round,
    backgroundColor: colors.ink,
  },
});
