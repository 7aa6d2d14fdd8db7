import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { SCREEN_PICTURES } from '@/data/media';
import { cdnImage } from '@/services/media';
import { readText, writeText } from '@/services/storage';
import { useLanguageStore } from '@/translations/useLanguageStore';

const SEEN = 'era_complete_all';
const PAUSE = 500;

/** Whoever opens the last card of all for the first time sees the whole of Bulgaria's history gathered in one picture. */
export function EraComplete() {
  const close = useLanguageStore((state) => state.t.common.tapToClose);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let here = true;
    readText(SEEN)
      .catch(() => null)
      .then((seen) => {
        if (seen || !here) return;
        timer = setTimeout(() => setOpen(true), PAUSE);
        return writeText(SEEN, '1');
      })
      .catch(() => undefined);
    return () => {
      here = false;
      clearTimeout(timer);
    };
  }, []);
  if (!isOpen) return null;
  return (
    <Modal animationType="fade" transparent onRequestClose={() => setOpen(false)} statusBarTranslucent>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={close}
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
