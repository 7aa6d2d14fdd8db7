import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startTestBackend } from './setup';

const { sql } = startTestBackend();

/** The statement that starts at this index, up to its semicolon or to the end of the brackets around it. */
function statementAt(text: string, start: number): string {
  let depth = 0;
  for (let index = start; index < text.length; index++) {
    const sign = text[index];
    if (sign === '(') depth += 1;
    if (sign === ')') depth -= 1;
    if (sign === ';' || depth < 0) return text.slice(start, index);
  }
  return text.slice(start);
}

test('no procedure deletes or updates without a condition, which hosted projects refuse', async () => {
  const procedures = await sql<{ name: string; text: string }>(`
    select oid::regprocedure::text as name, prosrc as text from pg_proc
    where pronamespace in ('public'::regnamespace, 'private'::regnamespace)`);
  const changes = procedures.flatMap(({ name, text }) => {
    const code = text.replace(/--.*/g, '');
    const starts = code.matchAll(/\bdelete\s+from\b|(?<!\b(for|do)\s+)\bupdate\s+(?!set\b)/gi);
    return [...starts].map(({ index }) => ({ name, statement: statementAt(code, index) }));
  });
  assert.ok(changes.length > 5, 'The statements were not found.');
  assert.deepEqual(
    changes.filter(({ statement }) => !/\bwhere\b/i.test(statement)),
    [],
  );
});
