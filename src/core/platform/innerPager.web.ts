/** The browser's pager gives every swipe to the outer pages, unless they are held still. */
export const innerPagerComesFirst = false;
