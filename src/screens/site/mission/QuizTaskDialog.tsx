import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { TextField } from '@/components/ui/TextField';
import { Text } from '@/components/ui/Text';
import type { MissionTask } from '@/data/sites/pages/types';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { useFormatters } from '@/translations/useFormatters';

type Props = {
  task: MissionTask;
  isVerifying: boolean;
  onAnswer: (answer: string) => void;
  onClose: () => void;
};

/** A question with a free-text answer. Mount it only while it is open. */
export function QuizTaskDialog({ task, isVerifying, onAnswer, onClose }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  const { formatLabel } = useFormatters();
  const tc = useTc();
  const [answer, setAnswer] = useState('');
  return (
    <Dialog onClose={onClose} testID="quiz-task">
      <Text variant="title" center>{`❓ ${t.quizTitle}`}</Text>
      <Text variant="name" center>
        {tc(task.quizQuestion)}
      </Text>
      {task.quizHint && (
        <Text center color={colors.text2}>{`💡 ${formatLabel(t.quizHint, tc(task.quizHint))}`}</Text>
      )}
      <TextField
        multiline
        autoFocus
        maxLength={300}
        editable={!isVerifying}
        placeholder={t.quizPlaceholder}
        value={answer}
        onChangeText={setAnswer}
        style={styles.answer}
      />
      <Button
        title={t.quizCheck}
        busy={isVerifying}
        disabled={!answer.trim()}
        onPress={() => onAnswer(answer)}
        testID="check-answer"
      />
      <View style={isVerifying && styles.waiting}>
        <TextButton title={t.quizCancel} onPress={onClose} color={colors.text2} testID="cancel-answer" />
      </View>
      <Text variant="subStrong" center color={colors.goldDark}>{`+${task.xp} XP`}</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  answer: { minHeight: 72, textAlignVertical: 'top' },
  waiting: { opacity: 0.5, pointerEvents: 'none' },
});
