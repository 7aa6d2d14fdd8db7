import { useLanguageStore } from '@/translations/useLanguageStore';

import { Empty, Loading, type EmptyProps } from './States';
import type { Loadable } from './useLoaded';

type Props<T> = {
  of: Loadable<T>;
  /** Under the star, when there is more to say than that it loads. */
  loading?: string;
  /** In place of an empty list. */
  empty?: EmptyProps;
  children: (value: T) => React.ReactNode;
};

/** What comes from the network: the star until it is here, a way to try again when it fails, else the content. */
export function Loaded<T>({ of, loading, empty, children }: Props<T>) {
  const { noData, retry } = useLanguageStore((state) => state.t.leaderboard);
  const plain = useLanguageStore((state) => state.t.common.loading);
  const { value } = of;
  if (value === undefined) {
    return of.hasFailed ? (
      <Empty icon="wifi-off" text={noData} action={retry} onAction={of.retry} />
    ) : (
      <Loading text={loading ?? plain} />
    );
  }
  if (empty && Array.isArray(value) && value.length === 0) return <Empty {...empty} />;
  return children(value);
}
