import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { FacebookShareButton } from '../FacebookShareButton';
import { VICTORY_PALETTE } from '../tables/victory';
import { downloadPDF, uploadCertificate, shareCertificate } from './certificateExports';

/** Buttons that share the certificate as a picture, as a post and as a PDF. */
export function CertificateButtons({ card, name }: { card: RefObject<View | null>; name: string }) {
  const t = useLanguageStore((state) => state.t);
  return (
    <View style={styles.section}>
      <Text variant="heading" center color={colors.oak}>
        {t.victory.shareAchievement}
      </Text>
      <Button
        title={t.victory.share}
        icon="share"
        variant="brown"
        onPress={() => void shareCertificate(card.current)}
        testID="certificate-share"
      />
      <FacebookShareButton
        siteName="Пазител на българската история"
        picture={() => uploadCertificate(card.current)}
        success={t.share.certificatePosted}
        words={{ shared: t.share.onFacebook, failed: t.share.notPosted }}
      />
      <PressableOpacity onPress={() => void downloadPDF(name)} style={styles.pdf} testID="certificate-pdf">
        <Icon name="picture-as-pdf" color={VICTORY_PALETTE.red} />
        <Text variant="strong" center color={VICTORY_PALETTE.red} style={{ flexShrink: 1 }}>
          {t.victory.downloadPDF}
        </Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: 312, gap: space.m },
  pdf: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderColor: VICTORY_PALETTE.red,
    borderRadius: radius.card,
    backgroundColor: withOpacity(VICTORY_PALETTE.red, 0.06),
  },
});
