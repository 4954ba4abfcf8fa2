declare module 'tenant-settings' {
  const settings: Partial<Record<keyof typeof import('@/core/config/settingKeys.json'), string>>;
  export default settings;
}

/** In HTML. */
declare module 'tenant-documents' {
  const documents: Record<'termsAndConditions' | 'privacyPolicy', string>;
  export default documents;
}

/** The tenant's white pictures, as the elements of an SVG. */
declare module 'tenant-drawings' {
  type Drawing = { elements: string; width: number; left: number };
  const drawings: Record<'logo' | 'mark', Drawing>;
  export default drawings;
}

declare module 'tenant-folder/colors.json' {
  const colors: Record<'primary' | 'secondary', string>;
  export default colors;
}

declare module 'story-table' {
  const stories: { title: string; states: string[]; load: () => Promise<object> }[];
  export default stories;
}

declare module 'react-dom' {
  /** Draws at once what the given function changes. */
  export function flushSync(change: () => void): void;
}

/** What kind of build this is. */
declare module 'build-options' {
  const options: { isSteerable: boolean };
  export default options;
}
