import { useRef } from 'react';
import { Modal, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import type { SiteGalleryItem } from '@/data/sites/gallery';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const MAX_WIDTH = 900;
/** The height of the buttons, dots and paddings above and below a slide. */
const HEIGHT_AROUND_SLIDE = 98;

type Props = {
  gallery: readonly SiteGalleryItem[];
  index: number;
  onIndex: (index: number) => void;
  onClose: () => void;
};

/** Full-screen viewer that swipes through the site's pictures. Mount it only while it is open. */
export function GalleryViewer({ gallery, index, onIndex, onClose }: Props) {
  const t = useLanguageStore((state) => state.t.common);
  const tc = useTc();
  const window = useWindowDimensions();
  const slideWidth = Math.round(Math.min(window.width, MAX_WIDTH) * 0.92);
  const maxHeight = window.height * 0.8;
  const scrollView = useRef<ScrollView>(null);
  const isPositioned = useRef(false);
  const showInitialSlide = () => {
    if (isPositioned.current) return;
    isPositioned.current = true;
    scrollView.current?.scrollTo({ x: index * slideWidth, animated: false });
  };
  // Browsers do not report the end of a swipe, so every scroll event updates the index.
  const updateIndex = (scrollX: number) => {
    const visibleIndex = Math.min(gallery.length - 1, Math.max(0, Math.round(scrollX / slideWidth)));
    if (isPositioned.current && visibleIndex !== index) onIndex(visibleIndex);
  };
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.veil}>
        <View style={[styles.panel, { width: slideWidth, maxHeight }]} testID="gallery-viewer">
          <View style={styles.head}>
            <Text variant="subStrong" color={colors.goldLight}>
              {`${index + 1} / ${gallery.length}`}
            </Text>
            <IconButton icon="close" label={t.close} onPress={onClose} testID="gallery-close" />
          </View>
          <ScrollView
            ref={scrollView}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onContentSizeChange={showInitialSlide}
            onScroll={(event) => updateIndex(event.nativeEvent.contentOffset.x)}
            style={styles.strip}
          >
            {gallery.map(({ image, caption }, slideIndex) => (
              <View
                key={slideIndex}
                style={[styles.slide, { width: slideWidth, maxHeight: maxHeight - HEIGHT_AROUND_SLIDE }]}
              >
                <Picture
                  source={cdnImage(image)}
                  fit="contain"
                  style={{
                    width: slideWidth - 2 * space.m,
                    height: window.width * 0.65,
                    maxHeight: window.height * 0.5,
                    // A long caption takes some of the height.
                    flexShrink: 1,
                  }}
                />
                <Text center color={colors.cream}>
                  {tc(caption)}
                </Text>
              </View>
            ))}
          </ScrollView>
          {gallery.length > 1 && (
            <View style={styles.dots} aria-hidden>
              {gallery.map((_, slideIndex) => (
                <View key={slideIndex} style={[styles.dot, slideIndex === index && styles.current]} />
              ))}
            </View>
          )}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.ink, 0.72),
  },
  panel: {
    paddingVertical: space.m,
    gap: space.m,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radius.dialog,
    overflow: 'hidden',
    backgroundColor: colors.ink,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
  },
  strip: { flexGrow: 0, flexShrink: 1 },
  slide: { alignItems: 'center', gap: space.m, paddingHorizontal: space.m },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: withOpacity(colors.white, 0.4) },
  current: { width: 21, backgroundColor: colors.white },
});
