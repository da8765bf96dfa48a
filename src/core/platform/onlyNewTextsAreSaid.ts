/** Whether screen readers only say texts that are new in the page, as those of browsers do. */
export const onlyNewTextsAreSaid = false;
