import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { screenLayout } from './screenLayout';

/** What all stacks of pages have in common. */
export const pageStack = {
  screenLayout,
  screenOptions: {
    headerShown: false,
    animation: 'fade',
    // Pages are left by a swipe from the edge only: elsewhere it would get in the way of maps and swiped rows.
    fullScreenGestureEnabled: false,
  },
  UNSTABLE_router: reopenCoveredPages,
} as const;

/**
 * A page that is opened while it already lies further down is closed there, and opened anew. The library would move
 * it to the top, but phones can't change the order of pages, and would leave a dead picture of one.
 */
function reopenCoveredPages<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  const getStateForAction: typeof router.getStateForAction = (state, action, options) => {
    const next = router.getStateForAction(state, action, options);
    const top = next?.routes.at(-1)?.key;
    const before = state.routes.findIndex(({ key }) => key === top);
    const hasMoved = before >= 0 && next !== null && next.routes.length - 1 > before;
    if (!hasMoved) return next;
    const routes = state.routes.filter(({ key }) => key !== top);
    return getStateForAction({ ...state, routes, index: routes.length - 1 }, action, options);
  };
  return { getStateForAction };
}
