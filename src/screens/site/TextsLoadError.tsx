import { Card } from '@/components/ui/Card';
import { AsyncContent } from '@/components/ui/AsyncContent';

import type { SitePageState } from './useSitePageState';

/** Shows an error when the texts could not be loaded, and nothing while they load. */
export const TextsLoadError = ({ loading }: Pick<SitePageState, 'loading'>) =>
  loading.hasFailed ? (
    <Card>
      <AsyncContent data={loading}>{() => null}</AsyncContent>
    </Card>
  ) : null;
