import { renderRouter } from 'expo-router/testing-library';
import type { ComponentType } from 'react';
import { Text } from 'react-native';

const page = (name: string) =>
  function Page() {
    return <Text>{name}</Text>;
  };

let opened: ReturnType<typeof renderRouter>;

/** The screen under test among empty ones, in the real router. */
export function openAt(url: string, screens: Record<string, ComponentType>) {
  const names = [
    'index',
    '(auth)/login',
    '(auth)/register',
    '(tabs)/home',
    'onboarding',
    'nto/[id]',
    'terms',
  ];
  opened = renderRouter(
    { ...Object.fromEntries(names.map((name) => [name, page(name)])), ...screens },
    { initialUrl: url },
  );
}

export const pathname = () => opened.getPathname();
