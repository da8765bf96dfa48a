/** The browser's pager always moves the outer pages. */
export const innerPagerComesFirst = false;
