/** For names and descriptions: `pattern(path.name, NoLeadingSpacePattern)` */
export const NoLeadingSpacePattern = /^\S/;
