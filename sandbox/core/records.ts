import { refuse } from './refusals';

/** Hand-written ids of the catalogue are lower. */
const FIRST_NEW_ID = 10001;
let lastId = FIRST_NEW_ID - 1;

/** One sequence of ids for everything that customers have and make. */
export function newId(): number {
  lastId += 1;
  return lastId;
}

export type Item = { id: number; userId?: number | null };

/** Restaurant, rider, provider or operator. They do not use the app, so the sandbox plays them. */
export type OtherSide<T> = {
  /** Its next step, if there is one. */
  next?(item: T): Partial<T> | undefined;
  /** Everything that follows from a change: time logs, events, push messages, refunds. */
  after?(item: T, before: T, userId?: number): void;
};

const allRecords = new Map<string, Records<Item>>();

/**
 * Records of one kind. With a `userId` a record belongs to that customer, and nobody else sees it. All others
 * are shared, but can be changed for a single customer.
 */
export class Records<T extends Item> {
  otherSide?: OtherSide<T>;
  private readonly items = new Map<number, T>();
  private readonly changes = new Map<number, Map<number, Partial<T>>>();

  constructor(name: string, items: T[] = []) {
    for (const item of items) this.items.set(item.id, item);
    allRecords.set(name, this);
  }

  /** All records that the customer sees, oldest first. */
  all(userId?: number): T[] {
    return [...this.items.values()]
      .filter((item) => isFor(item, userId))
      .map((item) => this.seen(item, userId));
  }

  /** Refuses records that do not exist or belong to someone else. */
  get(id: number | string, userId?: number): T {
    const item = this.items.get(Number(id));
    if (!item || !isFor(item, userId)) refuse('Sorry, this could not be found.');
    return this.seen(item, userId);
  }

  /** Whoever it belongs to. */
  find(id: number, userId?: number): T | undefined {
    const item = this.items.get(id);
    return item && this.seen(item, userId);
  }

  /** Copies of other records get a new id too. */
  add(item: Omit<T, 'id'>, id = newId()): T {
    const added = { ...item, id } as T;
    this.items.set(added.id, added);
    return added;
  }

  /** With `userId`, a shared record changes for that customer only. */
  change(id: number, fields: Partial<T>, userId?: number): T {
    const item = this.items.get(id);
    if (!item) refuse('Sorry, this could not be found.');
    if (userId === undefined || item.userId) return merge(item, fields);
    const changes = this.changes.get(userId) ?? new Map<number, Partial<T>>();
    this.changes.set(userId, changes.set(id, merge({ ...changes.get(id) } as Partial<T>, fields)));
    return this.seen(item, userId);
  }

  remove(id: number): void {
    this.items.delete(id);
  }

  removeAllOf(userId: number): void {
    for (const item of this.items.values()) if (item.userId === userId) this.items.delete(item.id);
    this.changes.delete(userId);
  }

  copyAllOf(userId: number, copy: <V>(value: V) => V): void {
    for (const item of [...this.items.values()].filter((item) => item.userId === userId)) {
      const copied = copy(item);
      this.items.set(copied.id, copied);
    }
  }

  private seen(item: T, userId = 0): T {
    const changes = this.changes.get(userId)?.get(item.id);
    return changes ? merge({ ...item }, changes) : item;
  }
}

function isFor(item: Item, userId?: number): boolean {
  return !item.userId || item.userId === userId;
}

export function recordsNamed(name: string): Records<Item> | undefined {
  return allRecords.get(name);
}

export function removeEverythingOf(userId: number): void {
  for (const records of allRecords.values()) records.removeAllOf(userId);
}

/** Copies all records of `from` to `to`, with the references between them. */
export function copyEverything(from: number, to: number): void {
  const ids = new Map<number, number>();
  function copyId(name: string, id: unknown): unknown {
    if (Array.isArray(id)) return id.map((one) => copyId(name, one));
    if (name === 'userId') return id === from ? to : id;
    if (typeof id !== 'number' || id < FIRST_NEW_ID) return id;
    const copied = ids.get(id) ?? newId();
    ids.set(id, copied);
    return copied;
  }
  const copy = <V>(value: V): V =>
    JSON.parse(JSON.stringify(value), (name, part) =>
      /(^id|Id|Ids)$/.test(name) ? copyId(name, part) : part,
    );
  for (const records of allRecords.values()) records.copyAllOf(from, copy);
}

/** Lists are replaced. Objects are merged, so that single fields can be changed. */
function merge<T extends object>(into: T, fields: object): T {
  for (const [name, value] of Object.entries(fields)) {
    const old = into[name as keyof T];
    Object.assign(into, { [name]: isPlain(old) && isPlain(value) ? merge({ ...old }, value) : value });
  }
  return into;
}

function isPlain(value: unknown): value is object {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
