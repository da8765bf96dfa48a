export const onlyNewTextsAreSaid = true;
