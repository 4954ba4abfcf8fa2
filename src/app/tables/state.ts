// The state of features and of what they share: a line for each slice.
export {};
