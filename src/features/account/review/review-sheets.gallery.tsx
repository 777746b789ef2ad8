/*
 * Offers two gallery buttons that raise the review sheets through the application's store; the
 * sheets themselves are drawn elsewhere, from the flags set here.
 */
import { Button } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { dispatch } from '@/core/app-store';
import { showHelpReviewSheet, showUserReviewSheet } from './slice';

const gallery: Gallery = {
  title: 'Review sheets',
  states: {
    stars: () => <Button title="Ask for stars" onPress={() => dispatch(showUserReviewSheet())} />,
    help: () => <Button title="Ask for help" onPress={() => dispatch(showHelpReviewSheet())} />,
  },
};

export default gallery;
