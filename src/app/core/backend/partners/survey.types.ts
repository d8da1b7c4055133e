/** 1: still to be taken; 2 and 3: taken. */
type SurveyStatus = number;

export interface SurveyInfo {
  survey_imagen: string;
  survey_title: string;
  /** Points of a list, with bars between. */
  survey_description: string;
  survey_status_user_id: SurveyStatus;
}

export interface SurveyModule {
  module_id: number;
  module_title: string;
  title_long: string;
  /** Points of a list, with bars between. */
  module_description: string;
  imagen_module: string;
  total_question: number;
  points: number;
  /** 1 when completed, 0 while open. */
  module_progress: number;
  /** The first question. */
  question_id: number;
  /** Until it can be answered again: "3 days", or the number alone. */
  days_left: string | number;
  background_color: string;
  letter_color: string;
  line_color: string;
  points_color: string;
}

export interface SurveyModules {
  completed_modules: boolean;
  list_modules: SurveyModule[];
}

export interface SurveyQuestionStep {
  /** Nothing after the last question of the module. */
  question?: {
    question_id: number;
    question: string;
    title_module: string;
    module_progress: string;
    /** 1: yes or no. */
    question_type_id: number;
  } | null;
  answer_list: { answer_id: number; answer: string }[];
}

export interface SurveyResult {
  module_list:
    | {
        module_id: number;
        icon_module: string;
        module_title: string;
        module_description: string;
      }[]
    | null;
}

/** A question with all its answers, of a questionnaire that is shown at once. */
export interface SurveyQuestion {
  question_id: number;
  /** With markup. */
  question: string;
  question_type_id: number;
  question_order: number;
  answers: { answer_id: number; answer: string; answer_type: number }[];
}
