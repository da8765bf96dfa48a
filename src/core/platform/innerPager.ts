/** A swipe moves the pages within a page first, and the outer ones from their end on. */
export const innerPagerComesFirst = true;
