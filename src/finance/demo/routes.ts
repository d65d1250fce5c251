/** The demonstration screens, to which no button leads. */
export type DemoRoutes = { demo: undefined; demoList: undefined };
