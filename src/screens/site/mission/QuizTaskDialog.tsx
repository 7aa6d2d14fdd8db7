import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Field } from '@/components/ui/Field';
import { Text } from '@/components/ui/Text';
import type { MissionTask } from '@/data/sites/pages/types';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { useWording } from '@/translations/useWording';

type Props = {
  task: MissionTask;
  isJudged: boolean;
  onAnswer: (answer: string) => void;
  onClose: () => void;
};

/** A question with a free-text answer. Mount it only while it is open. */
export function QuizTaskDialog({ task, isJudged, onAnswer, onClose }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  const { labelled } = useWording();
  const tc = useTc();
  const [answer, setAnswer] = useState('');
  return (
    <Dialog onClose={onClose} testID="quiz-task">
      <Text kind="title" center>{`❓ ${t.quizTitle}`}</Text>
      <Text kind="name" center>
        {tc(task.quizQuestion)}
      </Text>
      {task.quizHint && (
        <Text center color={colors.text2}>{`💡 ${labelled(t.quizHint, tc(task.quizHint))}`}</Text>
      )}
      <Field
        multiline
        autoFocus
        maxLength={300}
        editable={!isJudged}
        placeholder={t.quizPlaceholder}
        value={answer}
        onChangeText={setAnswer}
        style={styles.answer}
      />
      <Button
        title={t.quizCheck}
        busy={isJudged}
        disabled={!answer.trim()}
        onPress={() => onAnswer(answer)}
        testID="check-answer"
      />
      <View style={isJudged && styles.waiting}>
        <TextButton title={t.quizCancel} onPress={onClose} color={colors.text2} testID="cancel-answer" />
      </View>
      <Text kind="subStrong" center color={colors.goldDark}>{`+${task.xp} XP`}</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  answer: { minHeight: 72, textAlignVertical: 'top' },
  waiting: { opacity: 0.5, pointerEvents: 'none' },
});
