import { refuse } from './refusals';

/** The catalogue's ids are written by hand and stay below. */
const FIRST_NEW_ID = 10001;
let lastId = FIRST_NEW_ID - 1;

/** One sequence numbers everything that customers have and make. */
export function newId(): number {
  lastId += 1;
  return lastId;
}

export type Item = { id: number; userId?: number | null };

/** Who answers the customer: restaurant, rider, provider, operator. They never use the app, so they are played here. */
type OtherSide<T> = {
  /** What it does next by itself; nothing when it has done its part. */
  next?(item: T): Partial<T> | undefined;
  /** What follows from a change that it made: time logs, events, push messages, refunds. */
  after?(item: T, before: T, userId?: number): void;
};

const allRecords = new Map<string, Records<Item>>();

/**
 * Records of one kind. One with a `userId` belongs to that customer, who alone sees it; the others are shared.
 * A shared record can be changed for a single customer.
 */
export class Records<T extends Item> {
  otherSide?: OtherSide<T>;
  private readonly items = new Map<number, T>();
  private readonly changes = new Map<number, Map<number, Partial<T>>>();

  constructor(name: string, items: T[] = []) {
    for (const item of items) this.items.set(item.id, item);
    allRecords.set(name, this);
  }

  /** What this customer sees, oldest first. */
  all(userId?: number): T[] {
    return [...this.items.values()]
      .filter((item) => isFor(item, userId))
      .map((item) => this.seen(item, userId));
  }

  /** Refuses what does not exist and what is another customer's. */
  get(id: number | string, userId?: number): T {
    const item = this.items.get(Number(id));
    if (!item || !isFor(item, userId)) refuse('Sorry, this could not be found.');
    return this.seen(item, userId);
  }

  /** Whoever owns it. */
  find(id: number, userId?: number): T | undefined {
    const item = this.items.get(id);
    return item && this.seen(item, userId);
  }

  /** A copy of another record gets an id of its own too, unless one was made for it before. */
  add(item: Omit<T, 'id'>, id = newId()): T {
    const added = { ...item, id } as T;
    this.items.set(added.id, added);
    return added;
  }

  /** With `userId` a shared record changes for that customer alone. */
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

/** Gives `to` copies of all that `from` has. They refer to each other as the originals do. */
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

/** Lists are replaced; records inside the record are merged, so that one of their fields can change alone. */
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
