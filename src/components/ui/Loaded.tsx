import { useLanguageStore } from '@/translations/useLanguageStore';

import { Empty, Loading, type EmptyProps } from './States';
import type { Loadable } from './useLoaded';

type Props<T> = {
  of: Loadable<T>;
  /** Replaces the general "Loading…" text. */
  loading?: string;
  /** Shown in place of an empty list. */
  empty?: EmptyProps;
  children: (value: T) => React.ReactNode;
};

/** Shows a loading indicator until the data of `useLoaded` is there, or a button to retry when it failed. */
export function Loaded<T>({ of: data, loading: loadingText, empty, children }: Props<T>) {
  const { noData, retry } = useLanguageStore((state) => state.t.leaderboard);
  const defaultLoadingText = useLanguageStore((state) => state.t.common.loading);
  const { value } = data;
  if (value === undefined) {
    return data.hasFailed ? (
      <Empty icon="wifi-off" text={noData} action={retry} onAction={data.retry} />
    ) : (
      <Loading text={loadingText ?? defaultLoadingText} />
    );
  }
  if (empty && Array.isArray(value) && value.length === 0) return <Empty {...empty} />;
  return children(value);
}
