import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { SCREEN_PICTURES } from '@/data/media';
import { cdnImage } from '@/services/media';
import { readText, writeText } from '@/services/storage';
import { useLanguageStore } from '@/translations/useLanguageStore';

const SEEN_KEY = 'era_complete_all';
const DELAY_MS = 500;

/** A picture that shows once, when the player opens the final card for the first time. */
export function FinalCardPicture() {
  const closeLabel = useLanguageStore((state) => state.t.common.tapToClose);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isMounted = true;
    readText(SEEN_KEY)
      .catch(() => null)
      .then((seen) => {
        if (seen || !isMounted) return;
        timer = setTimeout(() => setOpen(true), DELAY_MS);
        return writeText(SEEN_KEY, '1');
      })
      .catch(() => undefined);
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, []);
  if (!isOpen) return null;
  return (
    <Modal animationType="fade" transparent onRequestClose={() => setOpen(false)} statusBarTranslucent>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={closeLabel}
        onPress={() => setOpen(false)}
        style={styles.dark}
        testID="era-complete"
      >
        <Picture source={cdnImage(SCREEN_PICTURES.eraComplete)} fit="contain" style={styles.picture} />
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.95)' },
  picture: { width: '95%', height: '60%' },
});
