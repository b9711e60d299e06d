interface Template {
  /** From the upper left to the lower right. */
  ground: [string, string, string];
  text: string;
  /** Beside the name, and what matters less. */
  quiet: string;
  badge: string;
}

/** The grounds a card can be drawn on. */
export const templates: Template[] = [
  { ground: ['#4E97F3', '#337DE0', '#1B5FBC'], text: '#FFFFFF', quiet: '#E3EEFC', badge: 'rgba(255,255,255,0.2)' },
  { ground: ['#FFFFFF', '#F4F8FE', '#DCE9FA'], text: '#222222', quiet: '#5B6472', badge: '#DCE9FA' },
  { ground: ['#3A4254', '#272D3B', '#1A1F2A'], text: '#F3DEB5', quiet: '#D9CDB6', badge: 'rgba(243,222,181,0.16)' },
];
