/** On a phone all parts of the app are there from the start. */
export {};
