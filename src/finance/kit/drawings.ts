import { circle, pictures } from '../../common/pictures';

/**
 * Line drawings of 24 by 24, as SVG path data. They take their colour from where they are used, so one
 * drawing serves as a small icon, on a coloured tile and as a picture that a server sends.
 */
export const drawings = {
  ...pictures,
  arrowsDown: 'M6 5l6 6 6-6M6 13l6 6 6-6',
  arrowRising: 'M6 18L18 6M9 6h9v9',
  dot: circle(12, 12, 8),
  thumb:
    'M7 11v9H3.5v-9zM7 12l4-8.5c1.6 0 2.5 1 2.5 2.5V9.5h5a2 2 0 0 1 2 2.3l-1 6.5a2 2 0 0 1-2 1.7H7',
  people:
    'M9 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM2.5 20c0-3.6 2.9-6 6.5-6s6.5 2.4 6.5 6M15.5 4.3a3.5 3.5 0 0 1 0 6.4M18 14.6c2.1.8 3.5 2.7 3.5 5.4',
  celebration:
    'M4 20l4.5-12 7.5 7.5zM13 7c0-2 1-3.5 3-4M17 11c1.5-1 3-1 4 0M15.5 8.5L20 4M10 3.5v.1M20.5 16v.1',
  rupee: 'M7 4h10M7 8.5h10M7 4h3.5a4.5 4.5 0 0 1 0 9H7l8 7',
  card: 'M3 6h18v12H3zM3 10h18M6.5 14.5h4',
  notes: 'M3 7h18v10H3zM12 9.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5zM6 12v.1M18 12v.1',
  car: 'M4 16.5v-4l2-5.5h12l2 5.5v4zM4 12.5h16M6.5 16.5V19M17.5 16.5V19M7.5 14.5v.1M16.5 14.5v.1',
  film: 'M4 5h16v14H4zM8 5v14M16 5v14M4 9.7h4M4 14.3h4M16 9.7h4M16 14.3h4',
  cutlery: 'M7 3v18M4.5 3v4.5a2.5 2.5 0 0 0 5 0V3M17 21V3c-2.2 1-3.5 3.5-3.5 6.5V13H17',
  umbrella: 'M12 3v2M3.5 13a8.5 8.5 0 0 1 17 0zM12 13v5.5a2 2 0 0 0 4 0',
  growth: 'M4 20V10M10 20V5M16 20v-8M21 20H3M16 8l4-4M16.5 4H20v3.5',
  medicalCross: 'M9.5 4h5v5.5H20v5h-5.5V20h-5v-5.5H4v-5h5.5z',
  grid: 'M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM13.5 13.5H20V20h-6.5z',
  dots: 'M5.5 12v.1M12 12v.1M18.5 12v.1M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z',
  bag: 'M5 8h14l1 12.5H4zM8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5',
  play: 'M3.5 5h17v11.5h-17zM10 8.2v5l4.3-2.5zM8 20h8',
  bank: 'M3.5 9L12 4l8.5 5zM5.5 9v8M10 9v8M14 9v8M18.5 9v8M3.5 20h17M4.5 17h15',
  repeat: 'M4 11a8 8 0 0 1 13.7-5L20 8.3M20 4v4.3h-4.3M20 13a8 8 0 0 1-13.7 5L4 15.7M4 20v-4.3h4.3',
  piggy:
    'M4 12.5C4 9 7 7 11 7h3l3.5-2v3.5c1 .8 1.6 1.7 2 3H21v4h-2l-2 2V20h-3v-1.5H9.5V20h-3v-3C5 16 4 14.5 4 12.5zM15.5 11.5v.1M9 10h3',
  briefcase: 'M3.5 8h17v11.5h-17zM9 8V5h6v3M3.5 13h17',
  pot: 'M6 10h12l-1.5 10h-9zM12 10V5.5M12 7c0-2 1.5-3.5 4-3.5 0 2.5-1.5 3.5-4 3.5zM12 8.5C12 6.5 10.5 5 8 5c0 2.5 1.5 3.5 4 3.5z',
  picture: 'M4 5h16v14H4zM4 16l5-5 4 4 2.5-2.5L20 16.5M15.5 9v.1',
} as const;

export type DrawingName = keyof typeof drawings;
