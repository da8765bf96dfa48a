/** Whether a swipe first moves the pages within a page, and the outer ones only after the last of them. */
export const innerPagerComesFirst = true;
