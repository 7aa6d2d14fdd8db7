import { useRef, useState } from 'react';
import { Dimensions, StyleSheet, TextInput, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { cdnImage } from '@/services/media';
import { colors, fade } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Moving } from '../Moving';
import { FILMS, VICTORY_PALETTE } from '../tables/victory';
import { today } from './certificatePage';
import { Exports } from './Exports';
import { Rule } from './Rule';
import { useHand, Written } from './Written';

const BACKGROUND = cdnImage('assets/images/certificate-bg.webp');
const WIDTH = Math.min(Dimensions.get('window').width - 32, 450);
const WRITING_WIDTH = WIDTH - 2 * 44;
const LONGEST_NAME = 40;

/** Long names are written smaller, so that the picture shows them whole. */
const sizeOf = (name: string) => Math.min(14, (WRITING_WIDTH / name.length - 1) / 0.6);

/** The keepsake: a card to write one's name on, and the ways to take it along. */
export function Certificate() {
  const t = useLanguageStore((state) => state.t.victory);
  const hand = useHand();
  const card = useRef<View>(null);
  const [name, setName] = useState('');
  return (
    <>
      <Moving film={FILMS.certificate} style={styles.place}>
        {/* Android leaves out views that only hold others, and then there is nothing to take a picture of. */}
        <View ref={card} collapsable={false} style={styles.card} testID="certificate">
          <Picture source={BACKGROUND} fit="contain" style={StyleSheet.absoluteFill} />
          <View style={styles.writing}>
            <Line>{t.certCertifies}</Line>
            <TextInput
              value={name}
              onChangeText={setName}
              maxLength={LONGEST_NAME}
              placeholder={t.certNamePlaceholder}
              placeholderTextColor="#8D6E6380"
              accessibilityLabel={t.certNamePlaceholder}
              autoCapitalize="words"
              autoCorrect={false}
              allowFontScaling={false}
              hitSlop={12}
              style={[styles.name, { fontWeight: 'bold' }, hand, { fontSize: sizeOf(name) }]}
              testID="certificate-name"
            />
            <Line>{t.certWalkedPath}</Line>
            <Rule width={WRITING_WIDTH / 2} color={fade(colors.oak, 0.21)} />
            <Written fixed color={VICTORY_PALETTE.inkDark} style={styles.title}>
              {t.certGuardian}
            </Written>
            <Line size={8}>{today()}</Line>
          </View>
        </View>
      </Moving>
      <Moving film={FILMS.buttons} style={styles.place}>
        <Exports card={card} name={name} />
      </Moving>
    </>
  );
}

const Line = ({ size = 11, children }: { size?: number; children: string }) => (
  <Text
    fixed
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
  name: {
    minWidth: 160,
    maxWidth: '100%',
    padding: 0,
    paddingBottom: 3,
    textAlign: 'center',
    letterSpacing: 1,
    color: VICTORY_PALETTE.inkDark,
    borderBottomWidth: 1,
    borderBottomColor: '#1A0E0840',
  },
  title: { fontSize: 12, lineHeight: 16 },
});
