import { useRetryOnline } from '@/components/shell/useRetryOnline';
import { Card } from '@/components/ui/Card';
import { Loaded } from '@/components/ui/Loaded';
import type { Loadable } from '@/components/ui/useLoaded';

type Props<T> = { tale: Loadable<T>; children: (tale: T) => React.ReactNode };

/** A tale that comes after its page. Until it is here, its place is a sheet of paper with the star. */
export function Told<T>({ tale, children }: Props<T>) {
  useRetryOnline(tale);
  if (tale.value !== undefined) return children(tale.value);
  return (
    <Card>
      <Loaded of={tale}>{() => null}</Loaded>
    </Card>
  );
}
