import { createHash } from 'node:crypto';
import { copyFile, mkdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import path from 'node:path';

import type { App } from '@supabase/lite';

type Adapter = NonNullable<App['_storageAdapter']>;

/** Stores uploaded files in a folder. The database policies check the rights before. */
export class DiskStorage implements Adapter {
  driver = undefined;

  constructor(private readonly folder: string) {}

  /** A hash as file name: the uploaded name may be too long, contain ".." or characters that Windows does not allow. */
  private pathOf(bucket: string, key: string) {
    return path.join(this.folder, createHash('sha1').update(`${bucket}/${key}`).digest('hex'));
  }

  private async describe(file: string, key: string) {
    const { size, mtime } = await stat(file);
    return {
      cacheControl: 'no-cache',
      contentLength: size,
      size,
      // All buckets contain pictures. A file named .html must not open as a page of this server.
      mimetype: /\.png$/i.test(key) ? 'image/png' : 'image/jpeg',
      lastModified: mtime,
      eTag: `"${createHash('md5').update(`${file}:${mtime.getTime()}`).digest('hex')}"`,
    };
  }

  async getObject(...[bucket, key, , headers]: Parameters<Adapter['getObject']>) {
    const file = this.pathOf(bucket, key);
    const metadata = await this.describe(file, key);
    if (headers?.ifNoneMatch === metadata.eTag) return { httpStatusCode: 304, metadata };
    return { httpStatusCode: 200, metadata, body: await readFile(file) };
  }

  async uploadObject(...[bucket, key, , body, , cacheControl]: Parameters<Adapter['uploadObject']>) {
    const file = this.pathOf(bucket, key);
    await mkdir(path.dirname(file), { recursive: true });
    await writeFile(file, new Uint8Array(await new Response(body as BodyInit).arrayBuffer()));
    return { ...(await this.describe(file, key)), cacheControl };
  }

  async deleteObject(bucket: string, key: string) {
    await rm(this.pathOf(bucket, key), { force: true });
  }

  async deleteObjects(bucket: string, keys: string[]) {
    await Promise.all(keys.map((key) => this.deleteObject(bucket, key)));
  }

  async copyObject(...[fromBucket, from, , toBucket, to]: Parameters<Adapter['copyObject']>) {
    const target = this.pathOf(toBucket, to);
    await mkdir(path.dirname(target), { recursive: true });
    await copyFile(this.pathOf(fromBucket, from), target);
    const { eTag, lastModified } = await this.describe(target, to);
    return { httpStatusCode: 200, eTag, lastModified };
  }

  headObject(bucket: string, key: string) {
    return this.describe(this.pathOf(bucket, key), key);
  }

  async privateAssetUrl(bucket: string, key: string) {
    return `file://${this.pathOf(bucket, key)}`;
  }
}
