import type { User } from '@/core/store/records';
import { newId } from './records';

export type Account = {
  user: User;
  /** Missing for sign-ins with Google or Apple. */
  password?: string;
  socialId?: string;
  /** Made by a test: restaurants, riders and providers act only when the test says so. */
  isOnCommand?: boolean;
};

/** Fields of the user record that other areas provide. */
type Figures = Pick<
  User,
  'walletBalance' | 'rewardPoints' | 'rewardAmount' | 'basketCount' | 'onGoingOrdersCount'
>;

type FigureSource = {
  read(userId: number): Figures;
  /** Sets the figures to what a test asks for. */
  write?(userId: number, figures: Figures): void;
};

const accounts = new Map<number, Account>();
const figureSources: FigureSource[] = [];

export function addFigures(source: FigureSource): void {
  figureSources.push(source);
}

/** Figures of the same name are added up. */
export function userRecord(userId: number): User {
  const figures: Figures = {};
  for (const source of figureSources) {
    for (const [name, value] of Object.entries(source.read(userId)) as [keyof Figures, number][]) {
      figures[name] = (figures[name] ?? 0) + value;
    }
  }
  return { ...getAccount(userId).user, ...figures };
}

export function changeUser(userId: number, fields: Partial<User>): void {
  Object.assign(getAccount(userId).user, fields);
  for (const source of figureSources) source.write?.(userId, fields);
}

export function addAccount({
  user,
  ...account
}: Omit<Account, 'user'> & { user: Omit<User, 'id'> & { id?: number } }): Account {
  const added = { ...account, user: { ...newUser, ...user, id: user.id ?? newId() } };
  accounts.set(added.user.id, added);
  return added;
}

const newUser = {
  phoneNumber: '',
  isPhoneVerified: 0,
  isEmailVerified: 0,
  profileUrl: '',
  dateOfBirth: null,
  gender: null,
  cityId: 1,
  cityName: 'Kuala Lumpur',
  isBlocked: 0,
  blockedReason: '',
  walletBalance: 0,
  rewardPoints: 0,
  rewardAmount: 0,
  basketCount: 0,
  onGoingOrdersCount: 0,
};

export function removeAccount(userId: number): void {
  accounts.delete(userId);
}

export function getAccount(userId: number): Account {
  const account = accounts.get(userId);
  if (!account) throw new Error(`There is no customer ${userId}.`);
  return account;
}

export function findAccount(test: (account: Account) => boolean): Account | undefined {
  return [...accounts.values()].find(test);
}
