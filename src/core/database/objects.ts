import { ObjectDatabase } from '#/device/objects';
import { migrate } from './migrate';

export const objects = new ObjectDatabase('Db', { version: 14, migrate });
