import { Card } from '@/components/ui/Card';
import { Loaded } from '@/components/ui/Loaded';

import type { SitePageState } from './useSitePage';

/** Shows an error when the texts could not be loaded, and nothing while they load. */
export const TextsMissing = ({ loading }: Pick<SitePageState, 'loading'>) =>
  loading.hasFailed ? (
    <Card>
      <Loaded of={loading}>{() => null}</Loaded>
    </Card>
  ) : null;
