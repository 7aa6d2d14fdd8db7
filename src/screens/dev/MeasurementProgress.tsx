import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Text } from '@/components/ui/Text';
import { space } from '@/theme';

/** Replaces the button that started a long measurement while it runs. */
export const MeasurementProgress = ({ text, onStop }: { text: string; onStop: () => void }) => (
  <Card variant="fact" style={{ gap: space.s }}>
    <Text variant="strong" center testID="progress">
      {text}
    </Text>
    <Button title="Стоп" icon="stop" variant="destructive" onPress={onStop} testID="stop" />
  </Card>
);
