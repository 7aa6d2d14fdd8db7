import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { loadOwnRating, saveRating, type RatedPlace } from '@/services/server/ratings';
import { appAlert } from '@/stores/useAlertStore';
import { useAuthStore } from '@/stores/useAuthStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** How long the thank-you message stays before the dialog closes. */
const THANKS_MS = 1500;

/** The player's rating of one place, and the state of the dialog to change it. Unsent input stays when it closes. */
export function useRating(rated: RatedPlace, onSent?: () => void) {
  const userId = useAuthStore((state) => state.user?.id);
  const { table, column, id } = rated;
  // The stored rating is kept with its player and place, so that the next player on this phone never sees it.
  const ratingKey = `${userId} ${id}`;
  const [saved, setSaved] = useState({ ratingKey, stars: 0 });
  const ownStars = saved.ratingKey === ratingKey ? saved.stars : 0;
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [phase, setPhase] = useState<'asking' | 'sending' | 'sent'>('asking');
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!userId) return;
    let isCurrent = true;
    loadOwnRating({ table, column, id } as RatedPlace, userId).then(
      (savedStars) => isCurrent && setSaved({ ratingKey, stars: savedStars }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [table, column, id, userId, ratingKey]);

  useEffect(() => () => clearTimeout(closeTimer.current), []);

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
      await saveRating(rated, userId, stars, comment);
    } catch (error) {
      console.warn('Rating not sent:', error);
      setPhase('asking');
      appAlert(common.error, nto.ratingFailed);
      return;
    }
    setSaved({ ratingKey, stars });
    setPhase('sent');
    onSent?.();
    closeTimer.current = setTimeout(() => {
      setOpen(false);
      setPhase('asking');
      setStars(0);
      setComment('');
    }, THANKS_MS);
  }

  return {
    ownStars,
    stars,
    setStars,
    comment,
    setComment,
    phase,
    isOpen,
    open: () => {
      if (ownStars) setStars(ownStars);
      setOpen(true);
    },
    close: () => setOpen(false),
    send,
  };
}

export type RatingState = ReturnType<typeof useRating>;
