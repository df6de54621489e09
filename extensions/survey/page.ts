/*
 * Provides the survey screen that the bundle's route waits for.
 */
import { providePage } from '../shared/later';
import { SurveyPage } from './SurveyPage';

providePage('survey', SurveyPage);
