import { renderRouter } from 'expo-router/testing-library';
import type { ComponentType } from 'react';
import { Text } from 'react-native';

const createEmptyPage = (name: string) =>
  function EmptyPage() {
    return <Text>{name}</Text>;
  };

let rendered: ReturnType<typeof renderRouter>;

/** Renders the given screens in the real router. Other routes that they may open are empty pages. */
export function renderAppAt(url: string, screens: Record<string, ComponentType>) {
  const names = [
    'index',
    '(auth)/login',
    '(auth)/register',
    '(tabs)/home',
    'onboarding',
    'nto/[id]',
    'terms',
  ];
  const emptyPages = Object.fromEntries(names.map((name) => [name, createEmptyPage(name)]));
  rendered = renderRouter({ ...emptyPages, ...screens }, { initialUrl: url });
}

export const getCurrentPath = () => rendered.getPathname();
