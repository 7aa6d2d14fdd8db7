import { useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, maxContentWidth, space } from '@/theme';

import { ParchmentBackground } from './ParchmentBackground';
import { StatusBarBackground } from './StatusBarBackground';

export type ScreenProps = {
  /** As wide as the window, while the content keeps to one column. */
  header?: React.ReactNode;
  /** The header scrolls with the content. By default it stays at the top. */
  headerScrolls?: boolean;
  children: React.ReactNode;
  /** A narrower column, for account screens. */
  narrow?: boolean;
  /** Without a scroll view, for screens with a list of their own. */
  noScroll?: boolean;
  background?: 'parchment' | 'darkParchment' | 'oak';
  /** The content begins under the status bar. This is the default with a header. */
  underStatusBar?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  scrollRef?: React.Ref<ScrollView>;
  onScrollBeginDrag?: () => void;
  testID?: string;
};

/** The background and the scrolling column of every screen. */
export function Screen(props: ScreenProps) {
  const { header, headerScrolls, children, narrow, noScroll, contentStyle, testID } = props;
  const { background = 'parchment', underStatusBar = !!header } = props;
  const { scrollRef, onScrollBeginDrag } = props;
  const insets = useSafeAreaInsets();
  const [isScrolled, setScrolled] = useState(false);
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrolled(event.nativeEvent.contentOffset.y > insets.top);
  const columnStyle = [
    styles.column,
    { maxWidth: narrow ? maxContentWidth.narrow : maxContentWidth.wide },
    !underStatusBar && { paddingTop: insets.top },
    !noScroll && { paddingBottom: insets.bottom + space.xxl, flexGrow: 1 },
    contentStyle,
  ];
  return (
    <View style={[styles.screen, background === 'oak' && { backgroundColor: colors.oak }]} testID={testID}>
      {background !== 'oak' && <ParchmentBackground darkened={background === 'darkParchment'} />}
      {background === 'parchment' && !underStatusBar && <DarkStatusBarText />}
      {!headerScrolls && header}
      {noScroll ? (
        <View style={[columnStyle, { flex: 1 }]}>{children}</View>
      ) : (
        // Android no longer shrinks the window when the keyboard opens, so the content has to move itself.
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <ScrollView
            ref={scrollRef}
            onScroll={headerScrolls ? handleScroll : undefined}
            scrollEventThrottle={64}
            onScrollBeginDrag={onScrollBeginDrag}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={headerScrolls ? { flexGrow: 1 } : columnStyle}
          >
            {headerScrolls ? (
              <>
                {header}
                <View style={columnStyle}>{children}</View>
              </>
            ) : (
              children
            )}
          </ScrollView>
        </KeyboardAvoidingView>
      )}
      {isScrolled && <StatusBarBackground />}
    </View>
  );
}

/** Dark clock and battery icons, for light backgrounds. Only the focused screen may set them. */
const DarkStatusBarText = () => useIsFocused() && <StatusBar style="dark" />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.parchment },
  column: { width: '100%', alignSelf: 'center' },
});
