/**
 * The English texts, and so the list of every text there is: other languages translate what they can of it and
 * show the rest in English. A text is shown exactly as written; where one ends in a blank, the screen writes on.
 */
export const enTranslations = {
  common: {
    add: 'Add',
    added: 'Added',
    appName: 'Verdlet',
    attention: 'Attention',
    back: 'Back',
    cancel: 'Cancel',
    close: 'Close',
    complete: 'Complete',
    congratulations: 'Congratulations',
    continue: 'Continue',
    create: 'Create',
    dayPlural: 'Days',
    daySingular: 'Day',
    delete: 'Delete',
    done: 'Done',
    edit: 'Edit',
    error: 'Error',
    every: 'Every',
    get: 'Get',
    getStarted: 'Get Started',
    goToLearn: 'Go to learn >',
    gotIt: 'Got it!',
    help: 'Help',
    imageLoadError: 'Couldn’t load image.',
    loading: 'Loading',
    learnMore: 'Learn More',
    next: 'Next',
    notNow: 'Not Now',
    ok: 'OK',
    question: 'Question',
    reset: 'Reset',
    retake: 'Retake',
    save: 'Save',
    select: 'Select',
    settings: 'Settings',
    share: 'Share',
    showLess: 'Show Less',
    showMore: 'Show More',
    skip: 'Skip',
    start: 'Start',
    submit: 'Submit',
    success: 'Success',
    tryAgain: 'Try Again',
    tryAgainLater: 'Try Again Later',
    undo: 'Undo',
    use: 'Use',
    viewAll: 'View All',
    warning: 'Warning',
    week: 'Week',
    errors: {
      somethingWentWrong: 'Something went wrong. Please try again.',
    },
  },
  tabBarRoutes: {
    'ask-botanist': 'Ask Botanist',
    home: 'Home',
    'my-garden': 'My Garden',
    profile: 'Profile',
  },
  search: {
    placeholder: 'Search plants, flowers, trees',
    noResult: {
      redirectPageName: 'Identify Plant',
      resultCardTitle: "Can't find the plant you are looking for?\nGo to <0>{{ redirectPageName }}</0>",
      subtitle: 'There were no results for {{ query }}.\nTry a new search.',
      title: 'No Result',
    },
  },
  splash: {
    gettingReady: 'Getting things ready...',
    preparingPlants: 'Preparing your plants...',
    settingUpGarden: 'Setting up your garden...',
    almostReady: 'Almost ready...',
    justAMoment: 'Just a moment...',
  },
  quickActions: {
    identify: 'Identify Plant',
  },
  forceUpdate: {
    message:
      'We have launched a new and improved version of Verdlet. In order to unlock the full potential of Verdlet, please update your current version.',
    submit: 'Update Now',
    title: 'Update Required',
  },
  offlineBlocker: {
    description: 'It seems there is a problem with your connection. Please check your network status',
    title: 'You are offline',
  },
  maintenance: {
    subtitle:
      'Due to high traffic, Verdlet is temporarily unavailable. We’re working hard to be back soon. Thank you for your patience!',
    title: 'We Are Under Maintenance',
  },
  bugBubble: {
    dataTool: {
      descriptionAndroid:
        'This will purge all persisted data. (Except for the user ID) After the data is reset, please remove the app from your device and reinstall it.',
      descriptionIOS:
        'This will delete the Keychain user ID and purge all persisted data. After the data is reset, please remove the app from your device and reinstall it.',
      error: 'Failed to reset data. Check console for details.',
      success: 'Data has been reset. Please reinstall the app.',
      title: 'Delete Data',
      alert: {
        deleteButton: 'Delete',
        message:
          'This will reset the data and purge all persisted data. Please remove the app from your device and reinstall it.',
        title: 'Delete Data',
      },
    },
  },
  errorBoundary: {
    description: "We're experiencing a temporary issue. Please try again.",
    mailBody: 'Please describe below the bug you encountered.',
    reportMailSubject: 'Bug Report',
    sendMail: 'Send Mail',
    title: 'Uh oh! An error occurred',
    tryAgain: 'Try Again',
  },
  detail: {
    articles: 'Articles',
  },
  letUsKnow: {
    redirectTitle: 'Let us know!',
    title: 'Is the information for this plant incorrect or inaccurate? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Care tools\nfor your plant',
    title: 'Our Tools',
    askBotanist: {
      subtitle: 'Get advice from an expert',
      title: 'Ask The Botanist',
    },
    lightMeter: {
      subtitle: 'Measure the light amount',
      title: 'Light Meter',
    },
    waterCalculator: {
      subtitle: "Calculate your plants' water needs",
      title: 'Water Calculator',
    },
  },
  plantTools: {
    askBotanist: 'Ask Botanist',
    diseaseIdentifier: 'Disease Identifier',
    lightMeter: 'Light Meter',
    mushroomIdentifier: 'Mushroom Identifier',
    plantFinder: 'Plant Finder',
    plantIdentifier: 'Plant Identifier',
    toxicityIdentifier: 'Toxicity Identifier',
    treeIdentifier: 'Tree Identifier',
    waterMeter: 'Water Meter',
    weedIdentifier: 'Weed Identification',
  },
  permissions: {
    calendarPermission: 'Calendar access lets Verdlet add care reminders to your calendar.',
    cameraPermissionDescription:
      'Camera access is needed to take a photo of the plant and analyze the image to identify its species',
    cameraPermissionTitle: 'Verdlet Would Like to Access Your Camera',
    locationPermission: 'Our application needs access to your location to get weather data',
    openSettings: 'Open Settings',
  },
  location: {
    unavailable: 'Location Unavailable',
  },
  auth: {
    alreadyHaveAccount: 'Already have an account?',
    confirmationText:
      'I agree to the <0>Privacy Policy</0>, the <1>Terms of Service</1> and the <2>Subscription Policy</2>',
    email: 'Email address',
    failedToAppleSignIn: 'Failed to sign in with Apple',
    failedToFacebookSignIn: 'Failed to sign in with Facebook',
    failedToGoogleSignIn: 'Failed to sign in with Google',
    forgotPassword: 'Forgot password',
    fullName: 'Full Name',
    logIn: 'Log in',
    login: 'Login',
    orContinueWith: 'or continue with',
    password: 'Password',
    rePassword: 'Re-Password',
    signUp: 'Sign Up',
    showPassword: 'Show password',
    signUpMotto: 'Stay with your plants forever!',
    failedToLogin: 'Failed to login',
    authenticationFlow: {
      noWebAccount: "I don't have a web account",
      emailSent: {
        changeEmail: 'Change Email',
        resendIn: 'Resend in {{time}}',
        sendAgain: 'Send Again',
        subtitle: 'Please check your inbox (and spam). We sent the recovery email to ',
        title: 'Recovery email sent',
      },
      errors: {
        accountNotFound: 'Account not found',
        noExistingUser: 'No existing user found with this email',
        passwordIncorrect: 'Password is incorrect',
      },
      forgotPassword: {
        ctaButton: 'Continue',
        emailPlaceholder: 'E-mail',
        subtitle: "We'll email you a link to reset your password",
        title: 'Reset password',
      },
      signIn: {
        ctaButton: 'Continue',
        emailPlaceholder: 'Email',
        forgotPassword: 'Forgot password?',
        passwordPlaceholder: 'Password',
        subtitle: 'Use the email address you signed up with on the Verdlet website.',
        title: 'Sign in to your web account',
      },
    },
    deleteAccount: {
      description:
        "We're really sorry to see you go. Are you sure you want to delete your account? Once you confirm, your data will be gone.",
      logInAgain: 'To delete your account, please log in again first.',
      title: 'Delete Account',
      reason: {
        alert: {
          message: 'Are you sure you want to delete your account? This action cannot be reversed.',
          title: 'Delete account',
        },
        options: {
          '1': 'Did not meet my expectations',
          '2': 'Not accurate enough',
          '3': 'Found a better alternative',
          '4': 'Not enough features',
          '5': 'Difficult to navigate or use',
          '6': 'Issues with payments or refunds',
          '7': 'Other',
        },
      },
    },
    resetPassword: {
      description:
        'Enter the email address you used to create your account. We’ll send you a link to reset your password.',
      descriptionAfterSubmit:
        'Check your email for a password reset link. Follow the instructions to set a new password and regain access.',
      sendLink: 'Send Link',
      title: 'Reset Password',
    },
    socials: {
      apple: 'Continue with Apple',
      facebook: 'Continue with Facebook',
      google: 'Continue with Google',
      mail: 'Continue with Email',
    },
    validation: {
      agreementRequired: 'Please accept the terms and conditions',
      confirmPasswordRequired: 'Please confirm your password',
      emailAlreadyInUse: 'The email is taken!',
      emailInvalid: 'Please enter a valid email',
      emailRequired: 'Email is required',
      fullNameRequired: 'Please enter a full name',
      invalidEmail: 'The email address is not valid',
      passwordMismatch: "Passwords don't match",
      passwordRequired: 'Password is required',
      userNotFound: 'Email is not registered',
      weakPassword: 'The password is too weak',
      wrongCredentials: 'The email or password is incorrect',
    },
  },
  settings: {
    deleteAccount: 'Delete Account',
    faq: 'FAQ',
    feedback: 'Feedback',
    location: 'Location',
    logout: 'Logout',
    notifications: 'Notifications',
    plantStatistics: 'Plant Statistics',
    privacyPolicy: 'Privacy Policy',
    rateUs: 'Rate Us',
    termsOfUse: 'Terms of Use',
    userId: 'User ID',
    userIdCopied: 'User ID copied.',
    version: 'Version {{ version }}',
    faqSection: {
      section1: {
        description:
          "Take your photo in good light, with the plant well inside the frame. Flowers, leaves or the whole plant will all do. Keep to one species per photo, since several in one picture can lead to a wrong match. Avoid images that are dark, overexposed or blurry. If the result isn't what you hoped for, try again with these tips in mind.",
        title: 'How to identify a plant?',
      },
      section2: {
        description:
          'Try again with another photo, perhaps from a different angle.\nMake sure that your plant is clearly visible and the only plant in the picture.\nMove to a spot with better light and step back until the whole plant fits in the frame.\nStill no match? You can always find your plant by hand: just type its name into the plant search.',
        title: 'Can not identify a plant',
      },
      section3: {
        description:
          "Our database holds over 20 000 plant species, from houseplants and garden flowers to lichens and mosses. Verdlet also identifies trees, shrubs and succulents, so take it along on your next walk. Some plants are still missing a full description or care tips, but our experts are adding new ones all the time. If you have a question or a suggestion, or can't find a plant you love, we are happy to hear from you at {{ contactAddress }}",
        title: 'How many plants can Verdlet identify?',
      },
      section4: {
        description:
          "The Tasks tab of My Garden shows which plants need you today, and on any other day. Switch on Auto Reminders in a task, and Verdlet sends you a push notification when it's time.",
        title: 'How can I quickly tell which plants need attention?',
      },
      section5: {
        description: "You can change the care schedule on the plant's detail page or on the reminders page.",
        title: 'How can I update plant care schedule?',
      },
      section6: {
        description: 'Leave us your feedback, and we will update Verdlet accordingly.',
        title: 'I need some feature/functionality',
      },
    },
    signUpCard: {
      subtitle: 'Sign Up or Log In if you\nalready have an account',
      title: 'Sign Up',
    },
  },
  review: {
    helpUs: {
      ctaButton: 'Help Verdlet',
      subtitle:
        "We'd love to get a detailed review from you on the App Store, telling the world why you enjoy Verdlet!",
      title: 'Do you like us as much as we like you?',
    },
    rateUs: {
      closeButton: 'Close',
      feedbackPlaceholder: "Sorry things didn't go as expected. How can we make it right?",
      highRatingButton: 'Yes!',
      highRatingSubtitle: 'Loving the experience? Drop us a quick review and spread the word.',
      highRatingTitle: 'Rate Us',
      lowRatingSubtitle: "Your feedback makes a difference. Let us know how we're doing.",
      lowRatingTitle: 'Rate Us',
      submitButton: 'Submit',
      subtitle: 'Loving the experience? Drop us a quick review and spread the word.',
      thankYouSubtitle: "Your feedback makes a difference. Let us know how we're doing.",
      thankYouTitle: 'Thank you for\nyour feedback',
      title: 'Rate Us',
    },
  },
  userInterviewSheet: {
    cta: 'Join the Interview',
    description1: 'Love growing with us?',
    description2:
      'Help us make Verdlet even smarter and more helpful for plant lovers like you.\u2028Join a short user interview and share your experience.',
    footer: 'Spots are limited — reserve yours now and grow with us.',
    reward1: 'As a thank-you, you’ll receive: ',
    reward2: '💚 A say in what we grow next',
    reward3: '🎁 $50 Amazon Gift Card',
    title: 'Shape the Future of Plant Care',
  },
  clipboard: {
    keepYourPlantsHappy: 'Keep your plants happy!',
    welcomeVerdlet: 'Welcome to Verdlet',
  },
  identification: {
    premiumOfflineLimitReached:
      'You have reached the offline identification limit. Connect to the internet to continue identifying plants.',
    offlinePlantOnly: 'Offline mode supports only Plant Identification with On-Device AI.',
    switchCamera: 'Switch camera',
    addPlantModal: {
      cameraSubtitle: 'Identify trees, plants etc.',
      cameraTitle: 'Take a Photo',
      gallerySubtitle: 'Upload plants picture',
      galleryTitle: 'Choose from Gallery',
      title: 'Add Plant',
    },
    cameraFeatureType: {
      multiple: 'Multiple',
      single: 'Identify',
    },
    disease: {
      askExpert: 'Ask AI Botanist',
      exploreDisease: 'Explore Disease',
      noResult: {
        resultCardTitle:
          "Can't find the disease you are looking for?\nGo to <0>{{ redirectPageName }}</0> or try again",
        subtitle: 'Nothing found.\nTry a new search.',
        title: 'No Diseases Found',
      },
      search: {
        headerTitle: 'Common Problems',
        placeholder: 'Search for problems',
        redirectPageName: 'the camera',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identify Again',
      defaultSubtitle: 'Use the tips below for improved identification',
      defaultTitle: 'No Identification Results',
      disease: 'We couldn’t find any diseases',
      plant: 'We couldn’t identify your plant',
    },
    noResult: {
      redirectPageName: 'Search',
      resultCardTitle:
        "Can't find the plant you are looking for?\nGo to <0>{{ redirectPageName }}</0> or try again",
      subtitle: 'Nothing identified. Please try another photo or search by name.',
      title: 'No Identification Results',
    },
    scanTypes: {
      disease: 'Disease',
      mushroom: 'Mushroom',
      plant: 'Plant',
      toxicity: 'Toxicity',
      tree: 'Tree',
      weed: 'Weed',
    },
    tips: {
      subtitle: 'Leave enough room for your plant in the picture',
      title: 'Identification Tips',
      'unchecked-1': 'Too Close',
      'unchecked-2': 'Too Far',
      'unchecked-3': 'Multi-species',
    },
    tutorial: {
      multiple: {
        subtitle: 'Take clear photos of your plant from several sides',
        title: 'Multiple Photos',
      },
      mushroom: {
        subtitle: 'Get the whole mushroom into the picture, from cap to stem',
        title: 'Identify a Mushroom',
      },
      single: {
        subtitle: 'Align your plant within the frame to identify it and learn more',
        title: 'Center your plant',
      },
    },
  },
  process: {
    description: 'We analyze your plant with AI',
    step1: 'Analyzing image',
    step2: 'Detecting leaves',
    step3: 'Identifying plant',
    title: 'We scan for you',
  },
  potentialResults: {
    dislike: 'Dislike',
    feedbackQuestion: 'Are you happy with the results?',
    feedbackSubtitle: 'Thanks for your feedback!',
    like: 'Like',
    subtitle: 'The {{ count }} closest plants are listed',
    title: 'Potential Results',
    questionnaire: {
      subtitle: 'This will help us improve our service',
      title: 'Send Feedback',
      options: {
        '1': "Couldn't identify my plant.",
        '2': 'Expected more plant details.',
        '3': 'Feature feels incomplete.',
        '4': 'Expected quicker results.',
        '5': 'Not worth the subscription.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Care Requirements',
    feedbackQuestion: 'Are you happy with the results?',
    pestsAndDisease: 'Pests and Diseases',
    saveToMyGarden: 'Save to My Garden',
    scientificClassifications: 'Scientific Classifications',
    careGuide: {
      optimalCare: 'Optimal Care',
      plantCare: 'Plant Care',
      statusCard: {
        description: '{{dayLabel}} of care, growth, and companionship with this plant.',
        timePlural: 'times',
        timeSingular: 'time',
        taskTitles: {
          cutting: 'Cut',
          fertilizing: 'Fertilized',
          misting: 'Misted',
          rotating: 'Rotated',
          watering: 'Watered',
        },
      },
    },
    careSettings: {
      allowLocation: 'Allow Location',
      allowLocationDescription:
        'Allow location access in your phone’s settings so that Verdlet can note where your plant stands.',
      goToSettings: 'Go to Settings',
      plantGroup: 'Plant Group',
      remove: 'Remove this Plant',
      removeConfirmMessage: 'Are you sure you want to remove the plant?',
      removeSuccess: 'Plant Removed',
      retire: 'Retire Plant',
      retireConfirmMessage: 'Are you sure you want to retire the plant?',
      retireSuccess: 'Plant Retired',
      schedule: 'Care Schedule',
      settings: 'Care Settings',
      warningTitle: 'Warning',
      location: {
        subtitle: 'Choose the place to adapt',
        title: 'Plant Location',
      },
      waterCalculator: {
        subtitle: 'Find out how much water',
        title: 'Water Amount',
      },
    },
    classificationsKeys: {
      class: 'Class',
      family: 'Family',
      genus: 'Genus',
      order: 'Order',
      phylum: 'Phylum',
    },
    notes: {
      editNote: 'Edit Note',
      placeholder: 'Type your note here',
      uploading: 'Your note is being created',
      editNoteOptions: {
        deleteMessage: 'Are you sure you want to delete this note?',
        deleteSuccess: 'Note Deleted',
        description: 'Select an action',
      },
      empty: {
        subtitle: 'Your plant’s story is just beginning.\nAdd a note to track its growth and care!',
        title: 'No Notes',
      },
    },
    pagerTitles: {
      careGuide: 'Care Guide',
      plantInfo: 'Plant Info',
      plantNotes: 'Plant Notes',
    },
    quickInfo: {
      title: 'Quick Info',
      sections: {
        depth: 'Depth',
        frost: 'Frost',
        germination: 'Germination',
        harvest: 'Harvest',
        matureHeight: 'Mature Height',
        season: 'Season',
        soilPh: 'Soil pH',
        spacing: 'Spacing',
        sun: 'Sun',
        water: 'Water',
      },
    },
    saveToGarden: {
      success: 'Plant Added to {{ groupName }}',
    },
    sections: {
      articles: 'Articles',
      culture: 'Culture',
      faq: 'FAQ',
      overview: 'Overview',
      requirements: 'Requirements',
    },
    toxicity: {
      nonToxic: 'Non-Toxic',
      poisonous: 'Poisonous',
      poisonousToAnimals: 'Toxic to Animals',
      poisonousToHumans: 'Toxic to People',
      safe: 'Not Poisonous',
      safeToAnimals: 'Safe to Animals',
      safeToHumans: 'Safe to People',
      toxic: 'Toxic',
    },
    disclaimerCard: {
      content:
        'Toxicity information may be subject to error. Do not use Verdlet as only source of information and do not consume a plant without consulting an expert.',
      title: 'Attention',
    },
  },
  diseaseDetail: {
    disclaimer:
      'This diagnosis is based on the photos you provided and may be a misidentification. Before you treat your plant, please check that its symptoms really match the diagnosed issue.',
    subtitle: 'Diseases',
    sections: {
      overview: 'Overview',
    },
  },
  mushroomDetail: {
    disclaimer: 'Do not use only one source of information as a basis for eating or touching any mushroom.',
    characteristics: {
      hymeniumattachment: 'Hymenium Attachment',
      hymeniumtype: 'Hymenium Type',
      mushroomcapshape: 'Mushroom Cap Shape',
      mushroomecologicaltype: 'Mushroom Ecological Type',
      sporeprintcolor: 'Spore Print Color',
      stipecharacter: 'Stipe Character',
      title: 'Characteristics',
    },
    toxicity: {
      edibility: 'Edibility',
      notPoisonous: 'Safe',
      notSafeToEat: 'Not Safe to Eat',
      poisonous: 'Poisonous',
      safeToEat: 'Safe to Eat',
      toxicity: 'Toxicity',
    },
  },
  toxicityDetail: {
    disclaimer:
      'This identification and its safety information are for general reference and may not be fully accurate. Never eat, touch or otherwise interact with a plant on the strength of this result alone. Always have a qualified expert confirm it before you consider a plant safe for people, pets or the environment.',
    disclaimerSafe:
      "We can't fully guarantee that this identification and its safety classification are correct, even when the photo looks like a perfect match. Please have a qualified expert confirm them before you handle or eat the plant, or let anyone or anything come into contact with it.",
  },
  myGarden: {
    allPlants: 'All My Plants',
    addToGardenOffline: 'Connect to the internet to add plants to your garden.',
    maxPlantCount:
      'Your group has reached the maximum plant amount. Create a new group or remove existing plants from group',
    chooseGarden: {
      description: 'Group your plants by location or care schedule for easier management.',
      title: 'Choose a Garden',
    },
    createGroup: {
      description: 'Create spaces where you can position and grow your plants',
      inputPlaceholder: 'Group Name',
      inputTitle: 'Create Group',
      success: 'Created {{ groupName }}.',
      title: 'Create New Group',
      errors: {
        alreadyExists: 'The group name is already taken!',
        maxGroupError: 'Your garden reached the maximum group number. Delete a group to continue.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Add First Plant',
      description: 'Manage your plant family, view care tips, and track plant growth here.',
      title: 'Your Garden is Empty',
    },
    emptyGroup: {
      addFirstPlant: 'Add First Plant',
      description: 'Add your first plant to your group to get started.',
      title: 'Group is Empty',
    },
    groupOptions: {
      addNewPlant: 'Add New Plant to Group',
      description: 'Edit or manage your garden',
      editGroup: 'Edit Group Name',
      editGroupName: {
        placeholder: 'Enter group name',
        success: 'Group name changed to {{ newGroupName }}',
        title: 'Edit Group Name',
        error: {
          alreadyExists: 'The group name is already taken!',
        },
      },
      removeGroup: {
        success: 'Group {{ groupName }} has been removed',
        title: 'Delete Group',
        alert: {
          message: 'Are you sure you want to delete this group?',
          title: 'Warning',
        },
      },
    },
    groups: {
      addPlant: 'Add Plant',
      newGroup: 'New Group',
      plants: 'plants',
      title: 'Group',
    },
    plantOptions: {
      changeGroup: 'Change Group',
      deletePlant: 'Delete Plant',
      description: 'Edit or manage your plant',
      editName: {
        placeholder: 'Enter plant name',
        success: 'Plant name changed to {{ newPlantName }}',
        title: 'Edit Name',
        error: {
          alreadyExists: 'The plant name is already taken!',
        },
      },
      removeFromGroup: {
        success: 'Plant Removed',
        title: 'Remove from Group',
        alert: {
          message: 'Are you sure you want to remove the plant?',
          title: 'Warning',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'We are saving {{ plantName }} to your list',
      title: 'Saving the Plant',
    },
    snapHistory: {
      cancel: 'Cancel',
      delete: 'Delete',
      deleteSuccess: 'Identification Deleted.',
      deleteWarningMessage: 'Are you sure you want to delete this identification?',
      deleteWarningTitle: 'Warning',
      loading: 'Loading Previous Snaps...',
      title: 'Snaps',
      noSnap: {
        buttonTitle: 'Identify Plant',
        subtitle: 'Take pictures of plants around you to learn what they are.',
        title: 'No Snap History',
      },
    },
    tabs: {
      garden: 'My Garden',
      history: 'Snap History',
      tasks: 'Tasks',
    },
    tasks: {
      addFirstPlant: 'Add First Plant',
      addFirstTask: 'Add First Task',
      addTask: 'Add Task',
      nextTask: 'Next Task: {{date}}',
      noPlantDescription: 'Add your first plant and carry out your daily plant care routines',
      noPlantTitle: 'You Have No Tasks',
      noTaskDescription: "They'll help you remember to take care of your plants",
      noTaskForThisDayDescription: 'Add a new care reminder and carry out your daily plant care routines',
      noTaskForThisDayTitle: 'You Have No Tasks on This Day',
      noTaskForTodayDescription: 'But you can set a new one or check the upcoming tasks',
      noTaskForTodayTitle: 'No Tasks for This Day',
      noTaskTitle: "Let's Create Your First Tasks",
      tasksCompleted: 'Tasks completed.',
      todayCompleted: 'Today Completed',
      createTask: {
        autoReminders: 'Auto Reminders',
        autoRemindersDescription: 'Notify me about my care reminders',
        deleteTask: 'Delete Task',
        remindMeAbout: 'Remind Me About',
        repeat: 'Repeat',
        selectPlant: 'Select Plant',
        time: 'Time',
        title: 'Create Task',
        reminders: {
          caring: 'Caring',
          cutting: 'Cutting',
          fertilizing: 'Fertilizing',
          misting: 'Misting',
          rotating: 'Rotating',
          watering: 'Watering',
        },
        repeatTime: {
          days: 'Days',
          months: 'Months',
          weeks: 'Weeks',
        },
      },
      editTask: {
        title: 'Edit Task',
      },
    },
  },
  plantCare: {
    cutting: 'Cut',
    fertilizing: 'Fertilizer',
    misting: 'Mist',
    rotating: 'Rotate',
    watering: 'Water',
  },
  calendarSync: {
    syncToCalendar: 'Sync to Device Calendar',
    syncToCalendarDescription: "Automatically add care reminders to your phone's calendar app",
    syncFailed: 'Failed to sync reminders to calendar. Please try again.',
  },
  vacationMode: {
    perfectForYou:
      "If you don't want to take your plants with you on vacation, this mode is perfect for you!",
    tryItNow: 'Try it Now!',
    turnOff: 'Turn Off',
    turnOffVacationMode: 'Turn Off Vacation Mode',
    turnOffVacationModeDescription: 'Vacation Mode ends {{ endDate }}. Are you sure you want to turn it off?',
    vacationMode: 'Vacation Mode',
    welcomeTo: 'Welcome to',
    step1: {
      subtitle: 'Choose how long you’ll be away',
      title: 'STEP 1',
    },
    step2: {
      readyInMoment: 'Ready in a moment',
      subtitle: 'Check your plant care schedule',
      title: 'STEP 2',
      totalDays: 'Total Days: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Enjoy your carefree vacation',
      modeSet: 'Vacation Mode Set!',
      subtitle: 'Share the schedule',
      title: 'STEP 3',
    },
  },
  plantStatistics: {
    title: 'Plant Statistics',
    banner: {
      title: 'Your plant statistics',
      allTime: 'All time',
    },
    sections: {
      identification: {
        title: 'Identification',
        text: 'Plants identified',
        recentTitle: 'Recent Identifications',
      },
      care: {
        title: 'Care',
        text: 'Total care done',
      },
      diagnosis: {
        title: 'Diagnosis',
        diagnosed: 'Plants diagnosed',
      },
    },
    careTypes: {
      fertilizing: 'Fertilizing',
      misting: 'Misting',
      watering: 'Watering',
      rotating: 'Rotating',
      cutting: 'Cutting',
    },
    segments: {
      month: '{{count}} month',
      month_plural: '{{count}} months',
      total: 'Total',
    },
  },
  notifications: {
    allow: 'Allow Notifications',
    description:
      'Allow notifications to stay on top of your plant care routine, including watering schedules, fertilizing reminders, and other important tasks for healthy plants.',
    title: 'Keep Up with Your Reminders',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI Botanist',
    askBotanist: 'Ask Botanist',
    bannerTitle: 'Get expert plant advice instantly—powered by AI, trusted by botanists.',
    camera: 'Camera',
    chatExport: 'Chat Export',
    noImageUploadCredit:
      "You have no chat images left, so your photo won't be sent to the AI botanist. You can still ask your question in text.",
    photos: 'Photos',
    welcomeMessage:
      "Hey there! You can ask me anything about your plants. Need tips on watering, sunlight, or pests? I'm here to help your plants thrive.",
    attachmentError: {
      description: 'Please upload a document less than 10 MB',
      submit: 'Reupload',
      title: 'An error occurred',
    },
    card: {
      headerSubtitle: 'Ask the Botanist',
      headerTitle: 'Expert Tools',
      subtitle: 'Get advice from an expert',
      title: 'Use Unlimited Chatbot',
    },
    chat: {
      placeholder: 'Type anything...',
    },
    exportError: {
      description: 'Failed to export chat',
      title: 'An error occurred',
    },
    inbox: {
      aiBotanist: 'AI Botanist',
      deleteAlert: 'Are you sure you want to delete this chat?',
      title: 'My Inbox',
      empty: {
        subtitle: 'As you talk with AI, your conversations will appear here.',
        title: 'No Chats',
      },
    },
    newQuestion: {
      title: 'New Question',
      titleLength: '3 to 40 characters',
      fields: {
        email: {
          label: 'Email',
          placeholder: 'Your email',
        },
        photos: {
          label: 'Photos',
        },
        plantType: {
          label: 'Plant Type',
          text: 'Select',
        },
        question: {
          label: 'Question',
          placeholder: 'Your question',
        },
        title: {
          label: 'Title',
          placeholder: 'Question title',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Search a plant',
    },
    sections: {
      category: 'Browse by Category',
      gardeningTips: 'Gardening Tips',
      harvest: 'Home Harvest',
      plantTools: 'Plant Tools',
      suggestions: 'Suggestions',
      trending: 'Trending',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Search plants, flowers, trees',
    title: 'Categories & Plants',
  },
  harvestDetail: {
    sections: {
      beneficialCreatures: 'Beneficial Creatures',
      combativePlants: 'Combative Plants',
      companionPlants: 'Companion Plants',
      diseases: 'Diseases',
      info: 'Info',
      nutrition: 'Nutrition',
      overview: 'Overview',
      pests: 'Pests',
      quickInfo: 'Quick Info',
      varieties: 'Varieties',
    },
    frostTolerance: {
      tolerant: 'Frost Tolerant',
      notTolerant: 'Frost Intolerant',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Take the Quiz! >',
    sectionDescription: 'How much of a botanist are you?',
    sectionTitle: 'Weekly Quiz',
    unavailableTitle: "You've completed the quiz. You'll need to wait until Monday for the next.",
    wrongSubtitle: 'Maybe next time...',
    wrongTitle: "Don't worry",
    intro: {
      banner: 'Week {{ week }} Quiz',
      subtitle: 'This quiz consists of 3 questions.',
      title: 'Welcome to the',
    },
    result: {
      description1: 'You answered {{ correctCount }}/{{ totalCount }} correctly.',
      description2: "We have no doubt you'll get it all right next time.",
      subtitle: "This week's quiz completed",
    },
  },
  waterCalculator: {
    great: 'Great!',
    letsStart: "Let's Start",
    search: {
      headerTitle: 'Popular Plants',
    },
    step1: {
      subtitle: 'Complete the quiz to find out how much water your plant needs',
      title: 'Watering Calculator',
    },
    step2: {
      title: 'Choose where your plant is located',
      area: {
        indoor: {
          subtitle: 'Living room, kitchen, bedroom etc.',
          title: 'Indoor Area',
        },
        outdoor: {
          subtitle: 'Only Garden',
          title: 'Outdoor Area',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: "I don't know",
      title: 'Indicate humidity level around the plant',
    },
    step4: {
      dontKnowButtonTitle: "I don't know",
      title: 'Indicate temperature around the plant',
    },
    step5: {
      dontKnowButtonTitle: "I don't know",
      title: "Indicate the pot's diameter",
    },
    step6: {
      subtitle: 'P.S. Plant requirements depend on pot, soil, light, season, and location.',
      title: 'Your plant needs',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Try adjusting the filters to see more results',
    noMatchingPlantsTitle: 'No Matching Plants',
    title: 'Plant Finder',
    banner: {
      subtitle: 'Choose the perfect plants for you!',
      title: 'Perfect Plant',
    },
    loading: {
      message: 'Creating your plant list...',
      title: 'Matched Plant',
    },
    result: {
      title: 'Matched Plant ({{ count }})',
    },
    sections: {
      plantType: 'Plant Type',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Current Level',
      helpText:
        'The light meter measures how strong the light is where your plant stands, using your camera and its exposure settings. It tells natural light from artificial light by their color temperature and spectrum. Plants perceive the two differently, because they live on parts of the light that our eyes hardly notice. A lamp that seems bright to you can therefore give a plant much less to grow on than the light from a window does. For a reading you can rely on, measure during daylight hours only.',
      label: 'Light',
      title: 'Use the light meter from 10 AM to 7 PM for the most accurate results.',
      state: {
        dark: 'Dark',
        fullSun: 'Full Sun',
        partSun: 'Part Sun',
        shade: 'Shade',
      },
    },
  },
  onboarding: {
    hardRateCta: 'Rate Us',
    hardRateText: 'Show your love by giving us a review on the {{ storeName }}.',
    hardRateTitle: 'Help Us Grow',
    getStartedLoginModal: {
      haveAccount: 'I already have an account',
      title: 'Welcome to Verdlet! Ready to explore gardening?',
    },
    getStartedV2: {
      description: 'Identify <0>{{ moreThan }}</0> plants.',
      descriptionStep2: '& Get Timely Care Reminders!',
      highlightKey: 'more than 3000',
      title: 'Welcome to Verdlet',
      titleStep2: 'Get Plant Care',
    },
    getStartedV3: {
      agreement: 'By continuing you agree to our <0>Terms of Service</0> & <1>Privacy Policy</1>',
      alreadyRegistered: 'Already registered?',
      signIn: 'Sign in',
      trustRankSubtitle: 'Choice for Plant Lovers (2022–2025)',
      trustRankTitle: '#1',
      trustRatingsSubtitle: '100,000+ ratings',
      trustRatingsTitle: '4.7',
      trustUsersSubtitle: 'users',
      trustUsersTitle: '10,000,000+',
      welcomeLine1: 'Welcome to',
      welcomeLine2: 'Verdlet',
    },
    getStartedV5: {
      alreadyRegistered: 'Already registered?',
      signIn: 'Sign in',
      step1: {
        title: 'Identify any plant',
        subtitle: 'Identify from 45,000+ plant species',
      },
      step2: {
        title: 'Check plant health',
        subtitle: 'Turn plant issues into a recovery plan',
      },
      step3: {
        title: 'Get smart care tips',
        subtitle: 'Find the right care for every plant',
      },
    },
    getStarted: {
      description: 'Identify <0>{{ moreThan }}</0> plants with 88% accuracy',
      highlightKey: 'more than 3000',
      title: 'Welcome to Verdlet',
      v4: {
        alreadyRegistered: 'Already registered?',
        signIn: 'Sign in',
        subtitle: 'Help your plants thrive',
        title: 'Welcome to Verdlet',
      },
    },
    step1: {
      step1v1: {
        title: 'Take a photo to identify the plant!',
      },
      step1v2: {
        subtitle: 'Identify any plant instantly and give it the care it truly deserves.',
        titleLine1: 'Help',
        titleLine2: 'Your Plants',
        titleLine3: 'Thrive',
      },
      step1v3: {
        title: 'Snap a plant to reveal its name',
      },
      step1v4: {
        scene1AppName: 'Verdlet',
        scene1Greeting: 'Hi!',
        scene1WelcomeText: 'Welcome to',
        scene2Title: 'Everything your plants need in one place',
        scene3Title: 'Help your plants thrive! 🌱',
      },
    },
    step2: {
      step2v1: {
        title: 'Get plant care guides',
      },
      step2v2: {
        title: 'Get plant care tips in a guide',
      },
      step2v3: {
        title: '90% of our users',
        subtitle: 'care for plants with reminders',
        description: 'Get timely reminders so you never miss what your plants need',
      },
    },
    step3: {
      step3v1: {
        title: 'Get timely care reminders!',
      },
      step3v3: {
        title: 'Detect a disease and cure your plant',
      },
    },
    step4: {
      step4v1: {
        title: 'Join 10,000,000+ Proud Plant Lovers',
        reviews: {
          review1: {
            title: 'My balcony is in bloom 🌸',
            author: 'balcony_bee',
            description:
              'I took a photo of a tired geranium and had its name and a care guide in seconds. A month later, it is covered in flowers.',
          },
          review2: {
            title: 'No more guessing 🌿',
            author: 'fernfriend',
            description:
              'I used to water everything on Sundays and hope for the best. Now I know what each plant is called and what it needs.',
          },
          review3: {
            title: 'Our mystery plant has a name ✨',
            author: 'mossandme',
            description:
              'This cutting has been in our family for thirty years, and nobody knew what it was. One photo, and now we do!',
          },
          review4: {
            title: 'My calathea forgives me 💚',
            author: 'leafylines',
            description:
              'The crispy edges came from dry air. The care tips explained it in plain words, and the new leaves are perfect.',
          },
          review5: {
            title: 'Happy plants, happy me 💧',
            author: 'drizzleday',
            description:
              'I forget birthdays, but I no longer forget my ferns. The advice is easy to follow, and the reminders come at the right time.',
          },
          review6: {
            title: 'A botanist in my pocket 🌱💚',
            author: 'trailmix_22',
            description:
              'I find something new on every walk. I take a photo, read about the plant and walk on a little wiser.',
          },
          review7: {
            title: 'It saved my monstera 🌿✨',
            author: 'potted_joy',
            description:
              'Yellow leaves everywhere, and I had no idea why. It turned out that I was watering too much. I followed the steps, and last week a new leaf opened!',
          },
          review8: {
            title: 'Perfect for beginners 🌼',
            author: 'firstsprout',
            description:
              'I started with one pot of basil on the windowsill. The tips are short and clear, and now I have a whole kitchen garden.',
          },
          review9: {
            title: 'I finally know my garden 🌷',
            author: 'rosehip_row',
            description:
              'We moved into a house with a garden full of strangers. I identified them one by one, trees and shrubs included, and now I know how to look after them all.',
          },
          review10: {
            title: 'Love at first scan 💚',
            author: 'cactuscloud',
            description:
              'My succulents all look the same to me, but not to Verdlet. Thanks to the light and water advice, every single one is thriving.',
          },
        },
      },
    },
    weed: {
      step1: {
        title: 'Transform your lawn from dry to thriving!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Tap here to identify your first plant! You can use the plant we have prepared or take your own pictures',
    tooltipTapHere: 'Now tap here!',
    tooltipTitle: 'Identify your plant!',
    tooltipWhichPlant: 'Want to know which plant it is?',
    step1: {
      description: 'Identify the plant we have prepared for you to see how quick and easy Verdlet is.',
      title: "We've prepared a plant",
      tryExample: 'Try with an example',
      tryReal: 'Identify my real plant',
    },
  },
};

/**
 * Walks the shape of a nested text object and rebuilds it with the same keys, calling itself for
 * each nested group until it reaches the strings. Because the shape is taken from the English
 * object, a key added, renamed or removed there changes what other languages may hold, with no
 * second list to maintain. Only keys and nesting are checked: a placeholder such as {{ count }} or
 * a tag such as <0> is plain text to the compiler, so a translation that drops or misspells one
 * still compiles.
 */
type Translated<Texts> = {
  /**
   * The question mark applies at every depth, so a language may leave out one text or a whole
   * group, and code reading a value must expect undefined at each step. For common, the value is
   * an object, so the type recurses; for common.add it is a string, so the result is string. Thus
   * { common: { add: 'Ajouter' } } fits, { common: 'Ajouter' } does not, and a misspelt key in an
   * object literal checked against the type is an error. Giving string rather than Texts[Key]
   * keeps other wordings allowed even if the English values were narrowed to literal types.
   */
  [Key in keyof Texts]?: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** What another language holds: any share of the English texts, under the same keys. */
export type TranslationSet = Translated<typeof enTranslations>;
