import { memo } from 'react';
// Parts of a paragraph inherit its style, which our own Text would reset.
import { StyleSheet, Text as Inside, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, fontFamilies, withOpacity, radius, space } from '@/theme';

/** Cells of a progress bar. */
const BAR = /[█░]/;
const MARKED = /(\*\*[^*]+\*\*|_[^_]+_|[█░]+)/;
const QUOTATION = /^[„“"«「][^]*["”»」]$/;
/** A first line up to this length is shown as a title. */
const MAX_TITLE_LENGTH = 42;

/** The text of a message. The marks `**` and `_` are shown and set the style of what they enclose. */
export const MessageText = memo(function Said({ text }: { text: string }) {
  return text
    .split('\n\n')
    .map((part, index) => <Paragraph key={index} text={part.replace(/^\n/, '')} isFirst={index === 0} />);
});

function Paragraph({ text, isFirst }: { text: string; isFirst: boolean }) {
  const isTicket = BAR.test(text);
  const isQuotation = QUOTATION.test(text);
  const isLoud = isQuotation || (isFirst && text.length < MAX_TITLE_LENGTH && !text.includes('\n'));
  const ink = isTicket ? colors.cream : colors.ink;
  return (
    <View style={isTicket && styles.ticket}>
      <Text
        variant={isLoud ? 'heading' : 'body'}
        color={isQuotation ? colors.madder : ink}
        accessibilityRole={isLoud && !isQuotation ? 'header' : undefined}
      >
        {text.split(MARKED).map((piece, index) => {
          if (piece.startsWith('**') && piece.length > 4) {
            const thread = {
              ...styles.stitch,
              color: isTicket ? colors.gold : withOpacity(colors.madder, 0.3),
            };
            return (
              <Inside key={index} style={!isLoud && styles.bold}>
                <Inside style={thread}>**</Inside>
                {piece.slice(2, -2)}
                <Inside style={thread}>**</Inside>
              </Inside>
            );
          }
          if (piece.startsWith('_') && piece.length > 2) {
            const color = isTicket ? colors.cream2 : colors.text2;
            return (
              <Inside key={index} style={{ ...styles.whisper, color }}>
                <Inside style={{ color: withOpacity(color, 0.2) }}>_</Inside>
                {piece.slice(1, -1)}
                <Inside style={{ color: withOpacity(color, 0.2) }}>_</Inside>
              </Inside>
            );
          }
          if (!BAR.test(piece)) return piece;
          return (
            <Inside key={index} style={{ color: colors.gold }}>
              {piece}
            </Inside>
          );
        })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: '700' },
  stitch: { fontFamily: fontFamilies.extraBold, fontWeight: 'normal' },
  whisper: { fontStyle: 'italic' },
  ticket: {
    marginHorizontal: -space.xs,
    padding: space.m,
    borderRadius: radius.input,
    backgroundColor: colors.oak,
  },
});
