import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

/** Catches a screen that cannot be drawn. Its texts are Bulgarian whatever the language: it depends on nothing. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.page} testID="error-screen">
        <Icon name="error-outline" size={64} />
        <Text kind="title" center>
          Нещо се обърка
        </Text>
        <Text center>Моля, опитайте отново</Text>
        <Button title="Опитай отново" icon="refresh" onPress={() => this.setState({ hasError: false })} />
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
