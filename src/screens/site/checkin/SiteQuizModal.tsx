import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { QuizModal } from '@/components/quiz/QuizModal';
import { QuizQuestion } from '@/components/quiz/QuizQuestion';
import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { SiteQuizQuestion } from '@/data/sites/pages/types';
import { SITE_QUIZ_XP } from '@/stores/useSiteQuizStore';
import { colors, hasNativeDriver, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  siteName: string;
  question: SiteQuizQuestion;
  /** Called once, with the first answer. */
  onAnswer: (correct: boolean) => void;
  onClose: () => void;
};

/** The site's bonus question. Mount it only while it is open. */
export function SiteQuizModal({ siteName, question, onAnswer, onClose }: Props) {
  const { locale, t } = useLanguageStore();
  const [chosen, setChosen] = useState<number | null>(null);
  const isRight = chosen === question.correctIndex;
  const choose = (index: number, correct: boolean) => {
    setChosen(index);
    onAnswer(correct);
  };
  return (
    <QuizModal
      icon={<Icon name="quiz" size={26} color={colors.gold} />}
      title={siteName}
      onClose={onClose}
      testID="site-quiz"
    >
      <Text variant="labelStrong" color={colors.goldLight} style={{ letterSpacing: 1 }}>
        {t.reward.bonusQuestion.toLocaleUpperCase(locale)}
      </Text>
      <QuizQuestion question={question} chosen={chosen} onChoose={choose}>
        {isRight && <WonXP />}
      </QuizQuestion>
      {chosen !== null && (
        <Button
          title={isRight ? t.reward.correct : t.common.close}
          variant={isRight ? 'primary' : 'brown'}
          onPress={onClose}
          testID="quiz-done"
        />
      )}
    </QuizModal>
  );
}

/** Animates the won XP, which grow a little past their final size before they settle. */
function WonXP() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: 600,
      easing: Easing.out(Easing.back(1.5)),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [progress]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  return (
    <Animated.View style={[styles.xp, { opacity: progress, transform: [{ scale }] }]}>
      <Icon name="star" size={28} color={colors.gold} />
      <Text variant="number" color={colors.gold}>{`+${SITE_QUIZ_XP} XP`}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  xp: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
});
