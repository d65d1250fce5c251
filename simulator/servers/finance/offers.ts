import type { DrawingName } from '../../../src/finance/kit/drawings';
import type { Customer } from './customers';

/** The addresses of the bank's pictures. */
export interface Pictures {
  drawing: (name: DrawingName, ink: string) => string;
  merchant: (name: string) => string;
  /** A wide picture for an offer. */
  scene: (name: DrawingName) => string;
}

export function savingsOffer(pictures: Pictures) {
  return {
    title: 'Let your savings grow',
    desc: 'Open a fixed deposit at up to 7.2% a year',
    button: { text: 'INVEST NOW', url: '#DepositSection' },
    backgroundImageUrl: pictures.scene('pot'),
  };
}

const groups: { heading: string; drawing: DrawingName; offers: [string, string, string][] }[] = [
  {
    heading: 'INVESTMENTS',
    drawing: 'growth',
    offers: [
      ['Tax saver funds', 'Save tax and stay invested', '#FundsSection'],
      ['Index funds', 'Own a piece of the whole market', '#FundsSection'],
    ],
  },
  {
    heading: 'INSURANCE',
    drawing: 'umbrella',
    offers: [['Family health cover', 'Up to ₹10 lakh for the four of you', '#InsuranceSection']],
  },
  {
    heading: 'AVAIL EXCLUSIVE OFFERS',
    drawing: 'briefcase',
    offers: [
      ['Personal loan', 'Up to ₹8,00,000, in your account today', '#LoanSection'],
      ['Car loan', 'From 8.4% a year', '#LoanSection'],
    ],
  },
  {
    heading: 'CARDS',
    drawing: 'card',
    offers: [
      ['Travel credit card', 'Two lounge visits a quarter', '#CardSection'],
      ['Shopping credit card', 'Five per cent back online', '#CardSection'],
    ],
  },
];

/** The engagement score with the offers and questions that come beside it. */
export function score({ score: value }: Customer, pictures: Pictures) {
  return {
    ...(value === undefined ? { displayFlag: false } : shownScore(value, pictures)),
    curatedItemList: {
      heading: 'Curated for you',
      items: groups.map(({ heading, drawing, offers }) => ({
        iconCatUrl: pictures.drawing(drawing, '#ffffff'),
        iconCatDetailUrl: pictures.scene(drawing),
        heading,
        numberOfMoreProductsText: offers.length > 1 ? `+${offers.length - 1} more` : '',
        productName: offers[0]?.[0],
        description: offers[0]?.[1],
        button: { text: 'KNOW MORE', url: offers[0]?.[2] },
        subCatIntro: 'Picked for people like you',
        subItems: offers.map(([productName, description, url]) => ({
          productName,
          description,
          bckgImageUrl: pictures.scene(drawing),
          button: { text: 'APPLY NOW', url },
        })),
      })),
    },
    FAQ: {
      questions: [
        [
          'What is this score?',
          'It shows from 0 to 100 how well you use what the bank offers you.',
        ],
        ['How often does it change?', 'Once a month, by the 15th.'],
        [
          'How can it improve?',
          'Pay bills on time, save regularly and keep your profile complete.',
        ],
        ['Does it affect my loans?', 'No. It is a guide for you alone.'],
      ].map(([question, answer], index) => ({ id: index + 1, question, answer })),
      knowMore: {
        thumbUrl: pictures.scene('play'),
        icon: pictures.drawing('play', '#fe773a'),
        title: 'See how it works',
        videoUrl: 'https://www.youtube.com/embed/ScoreVideo',
      },
    },
  };
}

function shownScore(value: number, pictures: Pictures) {
  return {
    tovrixvalue: value,
    tovrixText: value > 80 ? 'Excellent' : value > 60 ? 'Very good' : 'On the move',
    tovrixIconUrl: pictures.drawing('thumb', '#fe773a'),
    displayFlag: true,
    pushYourTovrix: {
      displayNudgeFlag: value < 90 ? 'Y' : 'N',
      displayContributorFlag: 'Y',
      overAllImpact: value > 60 ? '+2' : '-1',
      recentAdditions: [
        { itemText: 'Regular income', impact: '+2' },
        { itemText: 'Bills paid before they were due', impact: '+1' },
        { itemText: 'Regular investments', impact: '+1' },
      ],
      subItems: [
        {
          productName: 'Start a monthly plan',
          description: 'Put ₹2,000 a month aside',
          backgroundImageUrl: pictures.scene('piggy'),
          button: { text: 'START NOW', url: '#FundsSection' },
        },
        {
          productName: 'Protect your family',
          description: 'A term cover from ₹490 a month',
          backgroundImageUrl: pictures.scene('umbrella'),
          button: { text: 'KNOW MORE', url: '#InsuranceSection' },
        },
      ],
    },
  };
}

export function profile({ score: value = 0 }: Customer, pictures: Pictures) {
  const isComplete = value >= 90;
  const open: [string, string, DrawingName][] = [
    ['Add your e-mail address', 'to get your statements at once', 'notes'],
    ['Name a nominee', 'to protect your savings', 'people'],
    ['Confirm your address', 'to receive your cards', 'bank'],
  ];
  return {
    description: isComplete ? 'Your profile is complete' : 'A few steps complete your profile',
    profileIconUrl: pictures.drawing('user', '#fe773a'),
    profileCompletion: isComplete ? 100 : 65,
    items: (isComplete ? [] : open).map(([actionText, benefitText, drawing]) => ({
      actionText,
      benefitText,
      iconURL: pictures.drawing(drawing, '#fe773a'),
      linkText: 'ADD NOW',
      linkURL: '#MeSection',
    })),
  };
}

export function services(pictures: Pictures) {
  const offered: [string, string, DrawingName][] = [
    ['Set up automatic payments', 'and never miss a bill', 'calendar'],
    ['Switch to e-statements', 'and find them in one place', 'notes'],
    ['Raise your card limit', 'for the big days', 'card'],
  ];
  return {
    numOfRecomendations: String(offered.length),
    services: offered.map(([actionText, benefitText, drawing]) => ({
      actionText,
      benefitText,
      button: { text: 'SET UP', url: '#ServiceSection' },
      imageUrl: pictures.scene(drawing),
    })),
  };
}
