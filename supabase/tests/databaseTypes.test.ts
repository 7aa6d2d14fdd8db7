import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';

import { DATABASE_TYPES, databaseTypes } from '../../scripts/database-types';

import { backendForTests } from './setup';

const { sql } = backendForTests();

test('database.types.ts matches the migrations', async () => {
  const written = readFileSync(DATABASE_TYPES, 'utf8');
  assert.ok(
    written === (await databaseTypes(sql)),
    'The migrations have changed: run `npm run database-types`.',
  );
});
