import { useLanguageStore } from '@/translations/useLanguageStore';

import { EmptyState, LoadingIndicator, type EmptyStateProps } from './LoadingAndEmptyState';
import type { AsyncData } from './useAsyncData';

type Props<T> = {
  data: AsyncData<T>;
  /** Replaces the general "Loading…" text. */
  loadingText?: string;
  /** Shown in place of an empty list. */
  empty?: EmptyStateProps;
  children: (value: T) => React.ReactNode;
};

/** Shows a loading indicator until the data of `useAsyncData` is there, or a button to retry when it failed. */
export function AsyncContent<T>({ data, loadingText, empty, children }: Props<T>) {
  const { noData, retry } = useLanguageStore((state) => state.t.leaderboard);
  const defaultLoadingText = useLanguageStore((state) => state.t.common.loading);
  const { value } = data;
  if (value === undefined) {
    return data.hasFailed ? (
      <EmptyState icon="wifi-off" text={noData} action={retry} onAction={data.retry} />
    ) : (
      <LoadingIndicator text={loadingText ?? defaultLoadingText} />
    );
  }
  if (empty && Array.isArray(value) && value.length === 0) return <EmptyState {...empty} />;
  return children(value);
}
