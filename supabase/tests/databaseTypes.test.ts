import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';

import { DATABASE_TYPES_FILE, createDatabaseTypes } from '../../scripts/database-types';

import { startTestBackend } from './setup';

const { sql } = startTestBackend();

test('database.types.ts matches the migrations', async () => {
  const written = readFileSync(DATABASE_TYPES_FILE, 'utf8');
  assert.ok(
    written === (await createDatabaseTypes(sql)),
    'The migrations have changed: run `npm run database-types`.',
  );
});
