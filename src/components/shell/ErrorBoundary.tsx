import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Shows an error message with a retry button in place of a screen that throws while it renders. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    const { common, leaderboard } = useLanguageStore.getState().t;
    return (
      <View style={styles.page} testID="error-screen">
        <Icon name="error-outline" size={64} />
        <Text variant="title" center>
          {common.somethingWrong}
        </Text>
        <Text center>{common.pleaseRetry}</Text>
        <Button title={leaderboard.retry} icon="refresh" onPress={() => this.setState({ hasError: false })} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xxl,
    backgroundColor: colors.paper,
  },
});
