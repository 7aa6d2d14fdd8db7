import { useRetryOnline } from '@/components/shell/useRetryOnline';
import { Card } from '@/components/ui/Card';
import { Loaded } from '@/components/ui/Loaded';
import type { Loadable } from '@/components/ui/useLoaded';

type Props<T> = { tale: Loadable<T>; children: (tale: T) => React.ReactNode };

/** Shows a tale when it has loaded, and a card with a loading indicator or an error until then. */
export function Told<T>({ tale, children }: Props<T>) {
  useRetryOnline(tale);
  if (tale.value !== undefined) return children(tale.value);
  return (
    <Card>
      <Loaded of={tale}>{() => null}</Loaded>
    </Card>
  );
}
