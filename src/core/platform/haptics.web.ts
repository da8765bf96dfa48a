import { record } from './sandboxHook';

export function lightTap(): void {
  record('lightTap');
}
