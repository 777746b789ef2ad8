/*
 * Shows the list of questions in the gallery, with its title and without.
 */
import type { Gallery } from '../gallery/gallery';
import { FAQList } from './faq-list';

/**
 * The third question is long enough to test wrapping beside the arrow, and the answers differ in
 * length to test the measured heights.
 */
const faqData = [
  {
    question: 'Why do the leaves turn yellow?',
    description:
      'Most often the soil stays wet for too long. Let the upper few centimetres dry before you water again, and empty the saucer afterwards.',
  },
  { question: 'Does it need fertilizer in winter?', description: 'No. Begin again in March.' },
  {
    question: 'How can I tell that the pot has become too small for the roots of a plant that still grows?',
    description: 'Roots show at the holes in its bottom.',
  },
];

/**
 * The slice from 1 to 2 holds the second entry alone, which is then also the last and has no line
 * below it.
 */
const gallery: Gallery = {
  title: 'FAQList',
  states: {
    'with its title': () => <FAQList faqData={faqData} />,
    'one question, without a title': () => <FAQList faqData={faqData.slice(1, 2)} showTitle={false} />,
  },
};

export default gallery;
