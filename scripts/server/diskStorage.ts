import { createHash } from 'node:crypto';
import { copyFile, mkdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import path from 'node:path';

import type { App } from '@supabase/lite';

type Adapter = NonNullable<App['_storageAdapter']>;

/** Uploaded files in a folder. Rights are the policies' business, not this class's. */
export class DiskStorage implements Adapter {
  driver = undefined;

  constructor(private readonly folder: string) {}

  /** A name of our own: theirs may be too long, lead out of the folder, or hold signs that Windows refuses. */
  private file(bucket: string, key: string) {
    return path.join(this.folder, createHash('sha1').update(`${bucket}/${key}`).digest('hex'));
  }

  private async describe(file: string, key: string) {
    const { size, mtime } = await stat(file);
    return {
      cacheControl: 'no-cache',
      contentLength: size,
      size,
      // All buckets hold pictures. Whatever a name ends in, it must not open as a page of ours.
      mimetype: /\.png$/i.test(key) ? 'image/png' : 'image/jpeg',
      lastModified: mtime,
      eTag: `"${createHash('md5').update(`${file}:${mtime.getTime()}`).digest('hex')}"`,
    };
  }

  async getObject(...[bucket, key, , headers]: Parameters<Adapter['getObject']>) {
    const file = this.file(bucket, key);
    const metadata = await this.describe(file, key);
    if (headers?.ifNoneMatch === metadata.eTag) return { httpStatusCode: 304, metadata };
    return { httpStatusCode: 200, metadata, body: await readFile(file) };
  }

  async uploadObject(...[bucket, key, , body, , cacheControl]: Parameters<Adapter['uploadObject']>) {
    const file = this.file(bucket, key);
    await mkdir(path.dirname(file), { recursive: true });
    await writeFile(file, new Uint8Array(await new Response(body as BodyInit).arrayBuffer()));
    return { ...(await this.describe(file, key)), cacheControl };
  }

  async deleteObject(bucket: string, key: string) {
    await rm(this.file(bucket, key), { force: true });
  }

  async deleteObjects(bucket: string, keys: string[]) {
    await Promise.all(keys.map((key) => this.deleteObject(bucket, key)));
  }

  async copyObject(...[fromBucket, from, , toBucket, to]: Parameters<Adapter['copyObject']>) {
    const target = this.file(toBucket, to);
    await mkdir(path.dirname(target), { recursive: true });
    await copyFile(this.file(fromBucket, from), target);
    const { eTag, lastModified } = await this.describe(target, to);
    return { httpStatusCode: 200, eTag, lastModified };
  }

  headObject(bucket: string, key: string) {
    return this.describe(this.file(bucket, key), key);
  }

  async privateAssetUrl(bucket: string, key: string) {
    return `file://${this.file(bucket, key)}`;
  }
}
