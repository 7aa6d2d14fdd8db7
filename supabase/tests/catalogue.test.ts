import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { test } from 'node:test';

import { createCatalogueSql } from '../../scripts/catalogue-sql';

test('supabase/catalogue.sql matches the data of the app', () => {
  const written = readFileSync(path.resolve('supabase/catalogue.sql'), 'utf8');
  assert.ok(written === createCatalogueSql(), 'The tables have changed: run `npm run catalogue`.');
});
