import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { ownRating, sendRating, type Rated } from '@/services/server/ratings';
import { appAlert } from '@/stores/useAlertStore';
import { useAuthStore } from '@/stores/useAuthStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

const THANKS = 1500;

/** A player's stars for one place, and the dialog in which they give them. What they typed stays until it is sent. */
export function useRating(rated: Rated, onSent?: () => void) {
  const userId = useAuthStore((state) => state.user?.id);
  const { table, column, id } = rated;
  const owner = `${userId} ${id}`;
  // With its owner: the stars of one player are never shown to the next.
  const [known, setKnown] = useState({ owner, stars: 0 });
  const own = known.owner === owner ? known.stars : 0;
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [phase, setPhase] = useState<'asking' | 'sending' | 'sent'>('asking');
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!userId) return;
    let here = true;
    ownRating({ table, column, id } as Rated, userId).then(
      (found) => here && setKnown({ owner, stars: found }),
      () => undefined,
    );
    return () => {
      here = false;
    };
  }, [table, column, id, userId, owner]);

  useEffect(() => () => clearTimeout(closing.current), []);

  async function send() {
    if (!stars) return;
    const { common, layout, nto } = useLanguageStore.getState().t;
    if (!userId) {
      appAlert(layout.login, nto.signInToRate, [
        { text: common.cancel, style: 'cancel' },
        { text: layout.login, onPress: () => router.push('/(auth)/login') },
      ]);
      return;
    }
    setPhase('sending');
    try {
      await sendRating(rated, userId, stars, comment);
    } catch (error) {
      console.warn('Rating not sent:', error);
      setPhase('asking');
      appAlert(common.error, nto.ratingFailed);
      return;
    }
    setKnown({ owner, stars });
    setPhase('sent');
    onSent?.();
    closing.current = setTimeout(() => {
      setOpen(false);
      setPhase('asking');
      setStars(0);
      setComment('');
    }, THANKS);
  }

  return {
    own,
    stars,
    setStars,
    comment,
    setComment,
    phase,
    isOpen,
    open: () => {
      if (own) setStars(own);
      setOpen(true);
    },
    close: () => setOpen(false),
    send,
  };
}

export type Rating = ReturnType<typeof useRating>;
