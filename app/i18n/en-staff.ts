// Sections that only schools and administrators need.
export {};
