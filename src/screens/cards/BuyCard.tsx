import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { unlockLine } from '@/components/cards/unlockLine';
import { Button, TextButton } from '@/components/ui/Button';
import { Dialog } from '@/components/ui/Dialog';
import { Disc } from '@/components/ui/Disc';
import { EntryRow } from '@/components/ui/EntryRow';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_PRICES } from '@/data/shop';
import { siteOf } from '@/rules/cards';
import { appAlert } from '@/stores/useAlertStore';
import { markSeen } from '@/stores/progress/useSeen';
import { useShopStore } from '@/stores/useShopStore';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { turnOver } from './turnOver';

type Props = { card: HeroCard; balance: number; onClose: () => void };

/** The dialog closes before the celebration starts. */
const DIALOG_CLOSING_MS = 300;

/** Offers to buy a missing card, and tells how to win it instead. */
export function BuyCard({ card, balance, onClose }: Props) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const [isBusy, setBusy] = useState(false);
  const price = CARD_PRICES[card.rarity]!;
  const canPay = balance >= price;
  const siteId = siteOf(card);

  async function buy() {
    setBusy(true);
    const { success, error } = await useShopStore
      .getState()
      .purchaseCardById(card.id)
      .catch((thrown: unknown) => {
        console.warn('Card not bought:', thrown);
        return { success: false, error: undefined };
      });
    onClose();
    if (!success) return appAlert(t.common.error, tc(error) || t.cards.notBought);
    // A bought card gets no NEW mark.
    markSeen('cards-seen-ids', [card.id]);
    setTimeout(() => turnOver(card), DIALOG_CLOSING_MS);
  }

  return (
    <Dialog onClose={onClose} closesBeside testID="buy-card">
      <View style={{ alignItems: 'center' }}>
        <Disc icon="storefront" size={64} color={colors.goldDark} />
      </View>
      <Text kind="title" center>
        {canPay ? t.cards.buy : t.cards.tooPoor}
      </Text>
      <Text kind="name" center>
        {tc(card.nameBg)}
      </Text>
      <Text kind="number" color={colors.goldDark} center>
        {`${price} XP`}
      </Text>
      <Text kind="sub" color={colors.text2} center>
        {canPay ? t.cards.buyNote : fill(t.cards.needAndHave, { price, balance })}
      </Text>
      {canPay && (
        <Button
          title={fill(t.cards.buyFor, { price })}
          busy={isBusy}
          onPress={() => void buy()}
          testID="confirm-purchase"
        />
      )}
      <View style={{ gap: space.xs }}>
        <Text kind="subStrong" color={colors.text2}>
          {t.cards.orWin}
        </Text>
        <EntryRow
          look="bare"
          sign={<Disc icon={siteId ? 'place' : 'quiz'} />}
          name={unlockLine(card, t.cards, tc)}
          line={siteId ? '' : t.cards.quizComes}
          wraps
          onPress={
            siteId
              ? () => {
                  onClose();
                  router.push(`/nto/${siteId}`);
                }
              : undefined
          }
          testID="win-card"
        />
      </View>
      <TextButton title={t.common.cancel} onPress={onClose} color={colors.text2} />
    </Dialog>
  );
}
