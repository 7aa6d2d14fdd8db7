import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Text } from '@/components/ui/Text';
import { space } from '@/theme';

/** Replaces the button that started a long measurement while it runs. */
export const Progress = ({ text, onStop }: { text: string; onStop: () => void }) => (
  <Card look="fact" style={{ gap: space.s }}>
    <Text kind="strong" center testID="progress">
      {text}
    </Text>
    <Button title="Стоп" icon="stop" look="destructive" onPress={onStop} testID="stop" />
  </Card>
);
