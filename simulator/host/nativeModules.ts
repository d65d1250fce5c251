const files = import.meta.glob<Record<string, object>>('./bridges/*.ts', { eager: true });

/** The host's native modules by the names under which a program finds them. */
export const nativeModules: Record<string, object> = Object.assign({}, ...Object.values(files));
