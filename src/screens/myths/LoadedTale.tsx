import { Card } from '@/components/ui/Card';
import { AsyncContent } from '@/components/ui/AsyncContent';
import type { AsyncData } from '@/components/ui/useAsyncData';

type Props<T> = { tale: AsyncData<T>; children: (tale: T) => React.ReactNode };

/** Shows a tale when it has loaded, and a card with a loading indicator or an error until then. */
export function LoadedTale<T>({ tale, children }: Props<T>) {
  if (tale.value !== undefined) return children(tale.value);
  return (
    <Card>
      <AsyncContent data={tale}>{() => null}</AsyncContent>
    </Card>
  );
}
