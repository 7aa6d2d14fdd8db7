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

import { colors, column, space } from '@/theme';

import { Parchment } from './Parchment';
import { StatusStrip } from './StatusStrip';

export type ScreenProps = {
  /** As wide as the window. Stays above what scrolls. */
  header?: React.ReactNode;
  /** Or goes with it. */
  headerScrolls?: boolean;
  children: React.ReactNode;
  /** Account screens are narrower. */
  narrow?: boolean;
  /** For screens that hold a list of their own. */
  still?: boolean;
  ground?: 'parchment' | 'veiled' | 'oak';
  /** No room kept for the status bar: the header or a picture takes it. */
  flush?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** For whoever has to move the content, such as a form to what is wrong with it. */
  scroller?: React.Ref<ScrollView>;
  /** The traveller begins to move the content: whatever hangs over it can go. */
  onDrag?: () => void;
  testID?: string;
};

/** The desk: parchment stays, the content scrolls over it in one column. */
export function Screen(props: ScreenProps) {
  const {
    header,
    headerScrolls,
    children,
    narrow,
    still,
    ground = 'parchment',
    flush = !!header,
    contentStyle,
    scroller,
    onDrag,
    testID,
  } = props;
  const insets = useSafeAreaInsets();
  const [isScrolled, setScrolled] = useState(false);
  const look = (event: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrolled(event.nativeEvent.contentOffset.y > insets.top);
  const content = [
    styles.column,
    { maxWidth: narrow ? column.narrow : column.wide },
    !flush && { paddingTop: insets.top },
    !still && { paddingBottom: insets.bottom + space.xxl, flexGrow: 1 },
    contentStyle,
  ];
  return (
    <View style={[styles.desk, ground === 'oak' && { backgroundColor: colors.oak }]} testID={testID}>
      {ground !== 'oak' && <Parchment veiled={ground === 'veiled'} />}
      {ground === 'parchment' && !flush && <DarkSigns />}
      {!headerScrolls && header}
      {still ? (
        <View style={[content, { flex: 1 }]}>{children}</View>
      ) : (
        // Android draws behind the keyboard too, and no longer makes the window smaller for it.
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <ScrollView
            ref={scroller}
            onScroll={headerScrolls ? look : undefined}
            scrollEventThrottle={64}
            onScrollBeginDrag={onDrag}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={headerScrolls ? { flexGrow: 1 } : content}
          >
            {headerScrolls ? (
              <>
                {header}
                <View style={content}>{children}</View>
              </>
            ) : (
              children
            )}
          </ScrollView>
        </KeyboardAvoidingView>
      )}
      {isScrolled && <StatusStrip />}
    </View>
  );
}

/** Where bare parchment lies under them, the phone's clock and battery are dark. Hidden tabs have no say in it. */
const DarkSigns = () => useIsFocused() && <StatusBar style="dark" />;

const styles = StyleSheet.create({
  desk: { flex: 1, backgroundColor: colors.parchment },
  column: { width: '100%', alignSelf: 'center' },
});
