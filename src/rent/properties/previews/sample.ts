/** What the previews show: a property that is let, and its tenant. */
export const sample = { property: 'Digital Heights', tenant: 'Ananya Rao' };
