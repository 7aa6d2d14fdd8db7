import { Card } from '@/components/ui/Card';
import { Loaded } from '@/components/ui/Loaded';

import type { SitePageState } from './useSitePage';

/** Says that the texts could not be fetched, once that is sure. While they are on their way, their place is empty. */
export const TextsMissing = ({ loading }: Pick<SitePageState, 'loading'>) =>
  loading.hasFailed ? (
    <Card>
      <Loaded of={loading}>{() => null}</Loaded>
    </Card>
  ) : null;
