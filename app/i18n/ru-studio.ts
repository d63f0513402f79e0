// Sections that only authors of courses need.
export {};
