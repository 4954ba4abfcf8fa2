// What features do after every sign-in, and after a start that finds a session: a line for each step.
export {};
