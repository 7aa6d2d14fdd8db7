import { useRef, useState } from 'react';
import { Dimensions, StyleSheet, TextInput, View, type TextStyle } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { cdnImage } from '@/services/media';
import { colors, withOpacity } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { AnimatedView } from '../motion/AnimatedView';
import { ANIMATIONS, VICTORY_PALETTE } from '../tables/victory';
import { formatToday } from './createCertificateHtml';
import { CertificateButtons } from './CertificateButtons';
import { GoldDivider } from './GoldDivider';
import { useItalicFont, ItalicText } from './ItalicText';

const BACKGROUND = cdnImage('assets/images/certificate-bg.webp');
const WIDTH = Math.min(Dimensions.get('window').width - 32, 450);
const WRITING_WIDTH = WIDTH - 2 * 44;
const MAX_NAME_LENGTH = 40;

/** Long names get smaller letters, so that they fit on one line. */
const getNameFontSize = (name: string) => Math.min(14, (WRITING_WIDTH / name.length - 1) / 0.6);

/** A certificate on which the player writes their name, with buttons to share it. */
export function Certificate() {
  const t = useLanguageStore((state) => state.t.victory);
  const card = useRef<View>(null);
  const [name, setName] = useState('');
  return (
    <>
      <AnimatedView animation={ANIMATIONS.certificate} style={styles.place}>
        {/* Not collapsable: Android removes views that only contain others, and then the capture fails. */}
        <View ref={card} collapsable={false} style={styles.card} testID="certificate">
          <Picture source={BACKGROUND} fit="contain" style={StyleSheet.absoluteFill} />
          <View style={styles.writing}>
            <Line>{t.certCertifies}</Line>
            <NameField name={name} onChange={setName} />
            <Line>{t.certWalkedPath}</Line>
            <GoldDivider width={WRITING_WIDTH / 2} color={withOpacity(colors.oak, 0.21)} />
            <ItalicText fixedFontSize color={VICTORY_PALETTE.inkDark} style={styles.title}>
              {t.certGuardian}
            </ItalicText>
            <Line size={8}>{formatToday()}</Line>
          </View>
        </View>
      </AnimatedView>
      <AnimatedView animation={ANIMATIONS.buttons} style={styles.place}>
        <CertificateButtons card={card} name={name} />
      </AnimatedView>
    </>
  );
}

/** Browsers would draw the cursor in the color of the text, which is transparent. */
const visibleCaret = { caretColor: VICTORY_PALETTE.inkDark } as TextStyle;

/**
 * The name is shown by a text below a transparent field: captured pictures of text fields cut off long names and leave
 * space for the cursor.
 */
function NameField({ name, onChange }: { name: string; onChange: (name: string) => void }) {
  const placeholder = useLanguageStore((state) => state.t.victory.certNamePlaceholder);
  const nameStyle = [
    styles.name,
    { fontWeight: 'bold' as const },
    useItalicFont(),
    { fontSize: getNameFontSize(name) },
  ];
  return (
    <View style={styles.field}>
      <Text
        fixedFontSize
        center
        numberOfLines={1}
        color={name ? VICTORY_PALETTE.inkDark : '#8D6E6380'}
        style={nameStyle}
        aria-hidden
      >
        {name || placeholder}
      </Text>
      <TextInput
        value={name}
        onChangeText={onChange}
        maxLength={MAX_NAME_LENGTH}
        accessibilityLabel={placeholder}
        autoCapitalize="words"
        autoCorrect={false}
        allowFontScaling={false}
        cursorColor={VICTORY_PALETTE.inkDark}
        style={[nameStyle, styles.input, visibleCaret]}
        testID="certificate-name"
      />
    </View>
  );
}

const Line = ({ size = 11, children }: { size?: number; children: string }) => (
  <Text
    fixedFontSize
    center
    color={VICTORY_PALETTE.inkDark}
    style={{ fontSize: size, lineHeight: Math.round(size * 1.4) }}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({
  place: { marginBottom: 28 },
  card: { width: WIDTH, height: 1.4 * WIDTH },
  writing: {
    position: 'absolute',
    left: 44,
    right: 44,
    top: 0.38 * WIDTH,
    bottom: 0.2 * WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  field: { minWidth: 160, maxWidth: '100%', borderBottomWidth: 1, borderBottomColor: '#1A0E0840' },
  name: { lineHeight: 26, letterSpacing: 1 },
  input: {
    ...StyleSheet.absoluteFill,
    // Makes the field high enough to tap.
    top: -12,
    bottom: -12,
    padding: 0,
    textAlign: 'center',
    color: colors.transparent,
    outlineWidth: 0,
  },
  title: { fontSize: 12, lineHeight: 16 },
});
