type VersionPrompt = (versionData: unknown) => void;

let versionPrompt: VersionPrompt | undefined;

/** The prompt belongs to the session, above the settings: it registers itself at start. */
export const registerVersionPrompt = (prompt: VersionPrompt): void => {
  versionPrompt = prompt;
};

export const showVersionPrompt = (versionData: unknown): void => versionPrompt?.(versionData);
