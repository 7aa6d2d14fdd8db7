import { usePointsBalance } from '@/components/shop/usePointsBalance';
import { Button } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Text } from '@/components/ui/Text';
import type { PointTransfer } from '@/services/server/transfers';
import { colors } from '@/theme';
import { useFormatters } from '@/translations/useFormatters';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { TransferItem } from './TransferItem';

type Props = { transfers: readonly PointTransfer[]; onClose: () => void };

/** Tells the player who has sent points. */
export function ReceivedPoints({ transfers, onClose }: Props) {
  const t = useLanguageStore((state) => state.t.transfer);
  const { formatInteger } = useFormatters();
  const balance = usePointsBalance();
  return (
    <Dialog onClose={onClose} testID="received-points">
      <Text variant="title" center keepWords>
        {t.received}
      </Text>
      {transfers.map((transfer) => (
        <TransferItem key={transfer.id} transfer={transfer} userId={transfer.receiver_id ?? ''} />
      ))}
      <Text center color={colors.text2}>
        {`${t.balance}: ${formatInteger(balance)}`}
      </Text>
      <Button title="OK" onPress={onClose} testID="received-ok" />
    </Dialog>
  );
}
