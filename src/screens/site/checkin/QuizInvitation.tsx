import { StyleSheet, View } from 'react-native';

import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  /** A card to win, else the question of the site. */
  isForCard: boolean;
  onPlay: () => void;
  onDecline: () => void;
  /** The phone's back button. */
  onBack: () => void;
};

export function QuizInvitation({ isForCard, onPlay, onDecline, onBack }: Props) {
  const t = useLanguageStore((state) => state.t);
  return (
    <Dialog dark onClose={onBack} testID="quiz-invitation">
      <View style={styles.sign}>
        <Icon name="quiz" size={40} color={colors.gold} />
      </View>
      <Text kind="title" center color={colors.cream}>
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

const styles = StyleSheet.create({ sign: { alignItems: 'center', marginTop: space.s } });
