/*
 * Supplies the French interface text as one nested constant, grouped by screen or feature, and
 * loads dayjs's French locale data alongside it. The dayjs import binds no name because it is
 * there for its side effect: it registers the "fr" locale, so dropping it as unused would leave
 * dayjs without French month and day names unless something else loads them. Registering does not
 * switch dayjs to French; that takes a separate dayjs.locale('fr') call or a per-instance locale.
 * The texts are plain data with no logic, so placeholders and numbered tags inside them stay
 * literal until the code that displays them substitutes values.
 */
import 'dayjs/locale/fr';

import type { TranslationSet } from './en';

export const frTranslations: TranslationSet = {
  common: {
    add: 'Ajouter',
    added: 'Ajoutée',
    appName: 'Verdlet',
    attention: 'Attention',
    back: 'Retour',
    cancel: 'Annuler',
    close: 'Fermer',
    complete: 'Terminer',
    congratulations: 'Félicitations',
    continue: 'Continuer',
    create: 'Créer',
    delete: 'Supprimer',
    done: 'Terminé',
    edit: 'Modifier',
    error: 'Erreur',
    every: 'Tous les',
    get: 'Ouvrir',
    getStarted: 'Commencer',
    goToLearn: 'En savoir plus >',
    gotIt: 'Compris !',
    help: 'Aide',
    imageLoadError: "Impossible de charger l'image.",
    loading: 'Chargement',
    learnMore: 'En savoir plus',
    next: 'Suivant',
    notNow: 'Pas maintenant',
    ok: 'Ok',
    question: 'Question',
    reset: 'Effacer',
    retake: 'Reprendre',
    save: 'Enregistrer',
    select: 'Choisir',
    settings: 'Paramètres',
    share: 'Partager',
    showLess: 'Voir moins',
    showMore: 'Voir plus',
    skip: 'Passer',
    start: 'Démarrer',
    submit: 'Envoyer',
    success: 'Réussi',
    tryAgain: 'Réessayez',
    tryAgainLater: 'Réessayez plus tard',
    undo: 'Annuler',
    use: 'Utiliser',
    viewAll: 'Tout voir',
    warning: 'Avertissement',
    week: 'Semaine',
  },
  tabBarRoutes: {
    'ask-botanist': 'Botaniste',
    home: 'Accueil',
    'my-garden': 'Mon jardin',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Plantes, fleurs, arbres',
    noResult: {
      redirectPageName: 'Identifier une plante',
      resultCardTitle:
        'Vous ne trouvez pas la plante que vous cherchez?\nAllez à <0>{{ redirectPageName }}</0>',
      subtitle: 'Aucun résultat pour {{ query }}.\nEssayez une nouvelle recherche.',
      title: 'Aucun résultat',
    },
  },
  quickActions: {
    identify: 'Identifier une plante',
  },
  forceUpdate: {
    message:
      'Nous avons lancé une nouvelle version améliorée de Verdlet. Pour exploiter tout le potentiel de Verdlet, veuillez mettre à jour votre version actuelle.',
    submit: 'Mettez à jour maintenant',
    title: 'Mise à jour requise',
  },
  offlineBlocker: {
    description:
      "Il semble qu'il y ait un problème avec votre connexion. Veuillez vérifier votre statut réseau",
    title: 'Vous êtes hors ligne',
  },
  maintenance: {
    subtitle:
      'En raison du trafic élevé, Verdlet est temporairement indisponible. Nous travaillons dur pour être de retour bientôt. Merci pour votre patience !',
    title: 'En cours de maintenance',
  },
  errorBoundary: {
    description: 'Nous rencontrons un problème temporaire. Veuillez réessayer.',
    mailBody: 'Veuillez décrire ci-dessous le bug que vous avez rencontré.',
    reportMailSubject: 'Rapport de bug',
    sendMail: 'Envoyer un e-mail',
    title: "Oups ! Une erreur s'est produite",
    tryAgain: 'Réessayer',
  },
  detail: {
    articles: 'Articles',
  },
  letUsKnow: {
    redirectTitle: 'Dites-le-nous !',
    title:
      'Les informations pour cette plante sont-elles incorrectes ou inexactes ? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Un entretien\nsans souci',
    title: 'Nos outils',
    askBotanist: {
      subtitle: "Les conseils d'un expert",
      title: 'Demandez au botaniste',
    },
    lightMeter: {
      subtitle: 'Mesurez la lumière ambiante',
      title: 'Luxmètre',
    },
    waterCalculator: {
      subtitle: 'Calculez les besoins en eau de vos plantes',
      title: "Calculateur d'eau",
    },
  },
  plantTools: {
    askBotanist: 'Avis du botaniste',
    diseaseIdentifier: 'Maladies',
    lightMeter: 'Luxmètre',
    mushroomIdentifier: 'Quel champignon ?',
    plantFinder: 'Trouver sa plante',
    plantIdentifier: 'Quelle plante ?',
    toxicityIdentifier: 'Toxicité',
    treeIdentifier: 'Quel arbre ?',
    waterMeter: "Calculateur d'eau",
    weedIdentifier: 'Mauvaises herbes',
  },
  permissions: {
    cameraPermissionDescription:
      "L'accès à l'appareil photo est nécessaire pour prendre une photo de la plante et analyser l'image pour identifier son espèce",
    cameraPermissionTitle: 'Verdlet souhaite accéder à votre appareil photo',
    locationPermission:
      "Notre application nécessite d'accéder à la localisation pour obtenir les données météo",
    openSettings: 'Ouvrir les paramètres',
  },
  location: {
    unavailable: 'Localisation indisponible',
  },
  auth: {
    alreadyHaveAccount: 'Vous avez déjà un compte ?',
    confirmationText:
      "J'accepte la<0> politique de confidentialité </0>ainsi que les<1> conditions d'utilisation </1>et les<2> conditions d'abonnement </2>",
    email: 'Adresse e-mail',
    failedToAppleSignIn: 'Échec de la connexion avec Apple',
    failedToFacebookSignIn: 'Échec de la connexion avec Facebook',
    failedToGoogleSignIn: 'Échec de la connexion avec Google',
    forgotPassword: 'Mot de passe oublié',
    fullName: 'Nom complet',
    logIn: 'Se connecter',
    login: 'Connexion',
    orContinueWith: 'ou continuer avec',
    password: 'Mot de passe',
    rePassword: 'Confirmer le mot de passe',
    signUp: "S'inscrire",
    showPassword: 'Afficher le mot de passe',
    signUpMotto: 'Restez auprès de vos plantes, pour toujours !',
    deleteAccount: {
      description:
        'Nous sommes vraiment tristes de vous voir partir. Voulez-vous supprimer votre compte ? Une fois la suppression confirmée, vos données seront effacées.',
      logInAgain: "Pour supprimer votre compte, veuillez d'abord vous reconnecter.",
      title: 'Supprimer le compte',
      reason: {
        alert: {
          message: 'Êtes-vous sûr de vouloir supprimer votre compte ? Cette action est irréversible.',
          title: 'Supprimer le compte',
        },
        options: {
          '1': "Je m'attendais à mieux",
          '2': 'Pas assez précis',
          '3': "J'ai trouvé mieux ailleurs",
          '4': 'Pas assez de fonctionnalités',
          '5': 'Difficile à utiliser',
          '6': 'Problèmes de paiement ou de remboursement',
          '7': 'Autre',
        },
      },
    },
    resetPassword: {
      description:
        "Saisissez l'adresse e-mail avec laquelle vous avez créé votre compte. Nous vous enverrons un lien pour réinitialiser votre mot de passe.",
      descriptionAfterSubmit:
        'Consultez votre messagerie : un lien de réinitialisation vous y attend. Suivez les instructions pour choisir un nouveau mot de passe et retrouver votre compte.',
      sendLink: 'Envoyer le lien',
      title: 'Nouveau mot de passe',
    },
    socials: {
      apple: 'Continuer avec Apple',
      facebook: 'Continuer avec Facebook',
      google: 'Continuer avec Google',
      mail: 'Continuer avec un e-mail',
    },
    validation: {
      agreementRequired: 'Veuillez accepter les termes et conditions',
      emailAlreadyInUse: "L'e-mail est déjà pris !",
      emailInvalid: 'Veuillez entrer un e-mail valide',
      emailRequired: "L'e-mail est requis",
      fullNameRequired: 'Veuillez entrer un nom complet',
      invalidEmail: "L'adresse e-mail n'est pas valide",
      passwordMismatch: 'Les mots de passe ne correspondent pas',
      passwordRequired: 'Le mot de passe est requis',
      userNotFound: "L'e-mail n'est pas enregistré",
      weakPassword: 'Le mot de passe est trop faible',
      wrongCredentials: "L'e-mail ou le mot de passe est incorrect",
    },
  },
  settings: {
    deleteAccount: 'Supprimer le compte',
    faq: 'FAQ',
    feedback: 'Votre avis',
    location: 'Localisation',
    logout: 'Se déconnecter',
    notifications: 'Notifications',
    privacyPolicy: 'Politique de confidentialité',
    rateUs: 'Évaluez-nous',
    termsOfUse: "Conditions d'utilisation",
    userId: 'ID utilisateur',
    userIdCopied: "ID de l'utilisateur copié.",
    version: 'Version {{ version }}',
    faqSection: {
      section1: {
        description:
          'Prenez votre photo avec une bonne lumière, la plante bien dans le cadre. Une fleur, une feuille ou la plante entière, tout convient. Photographiez une seule espèce à la fois, car plusieurs plantes sur une même image peuvent fausser le résultat. Évitez les photos sombres, surexposées ou floues. Si le résultat vous déçoit, réessayez en suivant ces conseils.',
        title: 'Comment identifier une plante ?',
      },
      section2: {
        description:
          "Essayez avec une autre photo, peut-être sous un autre angle.\nVérifiez que votre plante est bien visible et seule sur l'image.\nCherchez une meilleure lumière et reculez jusqu'à ce que la plante entière tienne dans le cadre.\nToujours rien ? Vous pouvez aussi trouver votre plante vous-même : tapez simplement son nom dans la recherche.",
        title: "Ma plante n'est pas reconnue",
      },
      section3: {
        description:
          "Notre base de données compte plus de 20 000 espèces, des plantes d'intérieur et fleurs de jardin aux lichens et aux mousses. Verdlet identifie aussi les arbres, les arbustes et les plantes grasses : emmenez-la en promenade. Il manque encore à certaines plantes une description complète ou des conseils d'entretien, mais nos experts en ajoutent sans cesse. Pour toute question ou suggestion, ou si une plante que vous aimez est introuvable, écrivez-nous à {{ contactAddress }}.",
        title: 'Combien de plantes Verdlet peut-elle identifier ?',
      },
      section4: {
        description:
          "Dans Mon jardin, l'onglet Tâches montre quelles plantes ont besoin de vous aujourd'hui ou un autre jour. Activez Rappels automatiques pour une tâche et, le moment venu, Verdlet vous envoie une notification.",
        title: "Comment voir d'un coup d'œil quelles plantes ont besoin de moi ?",
      },
      section5: {
        description:
          "Vous pouvez modifier le calendrier d'entretien sur la fiche de la plante ou sur la page des rappels.",
        title: "Comment modifier le calendrier d'entretien ?",
      },
      section6: {
        description: "Dites-nous ce qu'il vous manque, et nous ferons évoluer Verdlet en conséquence.",
        title: 'Il me manque une fonctionnalité',
      },
    },
    signUpCard: {
      subtitle: 'Inscrivez-vous\nou connectez-vous',
      title: "S'inscrire",
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Rendez vos plantes heureuses !',
    welcomeVerdlet: 'Bienvenue sur Verdlet',
  },
  identification: {
    switchCamera: "Changer d'appareil photo",
    addPlantModal: {
      cameraSubtitle: 'Identifiez arbres, fleurs et plus',
      cameraTitle: 'Prendre une photo',
      gallerySubtitle: 'Importez une photo de votre plante',
      galleryTitle: 'Choisir dans la galerie',
      title: 'Ajouter une plante',
    },
    cameraFeatureType: {
      multiple: 'Plusieurs',
      single: 'Identifier',
    },
    disease: {
      askExpert: 'Demander au botaniste IA',
      exploreDisease: 'Découvrir les maladies',
      noResult: {
        resultCardTitle:
          'Vous ne trouvez pas la maladie que vous cherchez ?\nAllez à <0>{{ redirectPageName }}</0> ou réessayez',
        subtitle: "Nous n'avons rien trouvé.\nEssayez une nouvelle recherche.",
        title: 'Aucune maladie trouvée',
      },
      search: {
        headerTitle: 'Problèmes courants',
        placeholder: 'Rechercher un problème',
        redirectPageName: "l'appareil photo",
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identifier à nouveau',
      defaultSubtitle: 'Suivez ces conseils pour une meilleure identification',
      defaultTitle: "Aucun résultat d'identification",
      disease: "Nous n'avons trouvé aucune maladie",
      plant: "Nous n'avons pas pu identifier votre plante",
    },
    noResult: {
      redirectPageName: 'Recherche',
      resultCardTitle:
        'Vous ne trouvez pas la plante que vous cherchez?\nAllez à <0>{{ redirectPageName }}</0> ou réessayez',
      subtitle: "Rien n'a été identifié. Essayez avec une autre photo ou cherchez par nom.",
      title: "Aucun résultat d'identification",
    },
    scanTypes: {
      disease: 'Maladie',
      mushroom: 'Champignon',
      plant: 'Plante',
      toxicity: 'Toxicité',
      tree: 'Arbre',
      weed: 'Mauvaise herbe',
    },
    tips: {
      subtitle: 'Laissez assez de place à votre plante dans le cadre',
      title: "Conseils d'identification",
      'unchecked-1': 'Trop près',
      'unchecked-2': 'Trop loin',
      'unchecked-3': 'Plusieurs espèces',
    },
    tutorial: {
      multiple: {
        subtitle: 'Laissez assez de place à votre plante sur chaque photo',
        title: 'Plusieurs photos',
      },
      mushroom: {
        subtitle: 'Laissez assez de place au champignon dans le cadre',
        title: 'Identifier un champignon',
      },
      single: {
        subtitle: "Placez la plante dans le cadre pour l'identifier et en savoir plus",
        title: 'Centrez votre plante',
      },
    },
  },
  process: {
    description: 'Notre IA examine votre plante',
    step1: "Analyse de l'image",
    step2: 'Détection des feuilles',
    step3: 'Identification de la plante',
    title: 'Analyse en cours',
  },
  potentialResults: {
    dislike: "Je n'aime pas",
    feedbackQuestion: 'Êtes-vous satisfait des résultats ?',
    feedbackSubtitle: 'Merci pour vos commentaires !',
    like: "J'aime",
    subtitle: 'Les {{ count }} plantes les plus proches sont listées',
    title: 'Résultats possibles',
    questionnaire: {
      subtitle: 'Cela nous aide à nous améliorer',
      title: 'Donner votre avis',
      options: {
        '1': "Ma plante n'a pas été identifiée.",
        '2': 'Je voulais plus de détails.',
        '3': 'La fonction semble incomplète.',
        '4': 'Je voulais un résultat plus rapide.',
        '5': "L'abonnement est trop cher.",
      },
    },
  },
  plantDetail: {
    careRequirements: "Besoins d'entretien",
    pestsAndDisease: 'Ravageurs et maladies',
    saveToMyGarden: 'Ajouter à mon jardin',
    scientificClassifications: 'Classification scientifique',
    careGuide: {
      optimalCare: 'Entretien idéal',
      plantCare: 'Entretien de la plante',
    },
    careSettings: {
      allowLocation: 'Autoriser la localisation',
      allowLocationDescription:
        'Pour que Verdlet puisse noter où se trouve votre plante, autorisez la localisation dans les paramètres du téléphone.',
      goToSettings: 'Ouvrir les paramètres',
      plantGroup: 'Groupe de plantes',
      remove: 'Retirer cette plante',
      removeConfirmMessage: 'Êtes-vous sûr de vouloir retirer la plante ?',
      removeSuccess: 'Plante retirée',
      retire: 'Mettre en retraite',
      retireConfirmMessage: 'Êtes-vous sûr de vouloir faire prendre sa retraite à la plante?',
      retireSuccess: 'Plante mise en retraite',
      schedule: "Calendrier d'entretien",
      settings: "Réglages d'entretien",
      warningTitle: 'Avertissement',
      location: {
        subtitle: 'Où se trouve votre plante ?',
        title: 'Emplacement',
      },
      waterCalculator: {
        subtitle: "Combien d'eau lui faut-il ?",
        title: "Quantité d'eau",
      },
    },
    classificationsKeys: {
      class: 'Classe',
      family: 'Famille',
      genus: 'Genre',
      order: 'Ordre',
      phylum: 'Phylum',
    },
    notes: {
      editNote: 'Modifier la note',
      placeholder: 'Écrivez votre note ici',
      uploading: 'Votre note est en cours de création',
      editNoteOptions: {
        deleteMessage: 'Êtes-vous sûr de vouloir supprimer cette note ?',
        deleteSuccess: 'Remarque supprimée',
        description: 'Que souhaitez-vous faire ?',
      },
      empty: {
        subtitle:
          "L'histoire de votre plante ne fait que commencer.\nAjoutez une note pour suivre sa croissance\u00a0!",
        title: 'Aucune note',
      },
    },
    pagerTitles: {
      careGuide: 'Entretien',
      plantInfo: 'Infos',
      plantNotes: 'Notes',
    },
    quickInfo: {
      title: 'En bref',
      sections: {
        depth: 'Profondeur',
        frost: 'Gel',
        germination: 'Germination',
        harvest: 'Récolte',
        matureHeight: 'Hauteur adulte',
        season: 'Saison',
        soilPh: 'pH du sol',
        spacing: 'Espacement',
        sun: 'Soleil',
        water: 'Eau',
      },
    },
    saveToGarden: {
      success: 'Plante ajoutée à {{ groupName }}',
    },
    sections: {
      articles: 'Articles',
      culture: 'Culture',
      faq: 'FAQ',
      overview: 'Aperçu',
      requirements: 'Besoins',
    },
    toxicity: {
      nonToxic: 'Non toxique',
      poisonous: 'Toxique',
      poisonousToAnimals: 'Toxique pour les animaux',
      poisonousToHumans: "Toxique pour l'homme",
      safe: 'Sans danger',
      safeToAnimals: 'Sans danger pour les animaux',
      safeToHumans: "Sans danger pour l'homme",
      toxic: 'Toxique',
    },
    disclaimerCard: {
      content:
        'Les informations sur la toxicité peuvent comporter des erreurs. Ne vous fiez pas uniquement à Verdlet et ne consommez aucune plante sans consulter un spécialiste.',
      title: 'Attention',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Ce diagnostic repose sur vos photos et peut être erroné. Avant de traiter votre plante, vérifiez que ses symptômes correspondent bien au problème indiqué.',
    subtitle: 'Maladies',
    sections: {
      overview: 'Aperçu',
    },
  },
  mushroomDetail: {
    disclaimer: 'Ne vous fiez jamais à une seule source avant de manger ou de toucher un champignon.',
    characteristics: {
      hymeniumattachment: "Insertion de l'hyménium",
      hymeniumtype: "Type d'hyménium",
      mushroomcapshape: 'Forme du chapeau',
      mushroomecologicaltype: 'Mode de vie',
      sporeprintcolor: 'Couleur de la sporée',
      stipecharacter: 'Aspect du pied',
      title: 'Caractéristiques',
    },
    toxicity: {
      edibility: 'Comestibilité',
      notPoisonous: 'Sans danger',
      notSafeToEat: 'Non comestible',
      poisonous: 'Toxique',
      safeToEat: 'Comestible',
      toxicity: 'Toxicité',
    },
  },
  toxicityDetail: {
    disclaimer:
      "Cette identification et ces informations de sécurité sont données à titre indicatif et ne sont pas fiables à 100 %. Ne mangez pas une plante, ne la touchez pas et n’interagissez pas avec elle sur la seule foi de ce résultat. Demandez toujours confirmation à un spécialiste avant de la considérer comme sans danger pour les personnes, les animaux ou l'environnement.",
    disclaimerSafe:
      'Nous ne pouvons pas garantir que cette identification et son niveau de sécurité sont exacts, même si la photo semble correspondre parfaitement. Faites-les confirmer par un spécialiste avant de manipuler la plante, de la manger ou de laisser quiconque entrer en contact avec elle.',
  },
  myGarden: {
    allPlants: 'Toutes mes plantes',
    maxPlantCount:
      'Votre groupe a atteint le nombre maximum de plantes. Créez un nouveau groupe ou retirez des plantes existantes du groupe',
    chooseGarden: {
      description:
        "Regroupez vos plantes par emplacement ou par calendrier d'entretien pour vous en occuper plus facilement.",
      title: 'Choisir un jardin',
    },
    createGroup: {
      description: 'Créez des espaces où installer vos plantes et les voir grandir',
      inputPlaceholder: 'Nom du groupe',
      inputTitle: 'Créer un groupe',
      success: '{{ groupName }} créé.',
      title: 'Créer un nouveau groupe',
      errors: {
        alreadyExists: 'Le nom du groupe est déjà pris !',
        maxGroupError:
          'Votre jardin a atteint le nombre maximum de groupes. Supprimez un groupe pour continuer.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Ajouter une plante',
      description:
        'Prenez soin de votre famille de plantes, retrouvez des conseils et suivez leur croissance ici.',
      title: 'Votre jardin est vide',
    },
    emptyGroup: {
      addFirstPlant: 'Ajouter une plante',
      description: 'Ajoutez une première plante au groupe pour commencer.',
      title: 'Le groupe est vide',
    },
    groupOptions: {
      addNewPlant: 'Ajouter une plante au groupe',
      description: 'Que souhaitez-vous faire dans votre jardin ?',
      editGroup: 'Renommer le groupe',
      editGroupName: {
        placeholder: 'Saisissez le nom du groupe',
        success: 'Le nom du groupe a été changé en {{ newGroupName }}',
        title: 'Renommer le groupe',
        error: {
          alreadyExists: 'Le nom du groupe est déjà pris !',
        },
      },
      removeGroup: {
        success: 'Le groupe {{ groupName }} a été retiré',
        title: 'Supprimer le groupe',
        alert: {
          message: 'Êtes-vous sûr de vouloir supprimer ce groupe ?',
          title: 'Avertissement',
        },
      },
    },
    groups: {
      addPlant: 'Ajouter',
      newGroup: 'Nouveau groupe',
      plants: 'plantes',
      title: 'Groupe',
    },
    plantOptions: {
      changeGroup: 'Changer de groupe',
      deletePlant: 'Supprimer la plante',
      description: 'Que souhaitez-vous faire de votre plante ?',
      editName: {
        placeholder: 'Saisissez le nom de la plante',
        success: 'Le nom de la plante a été changé en {{ newPlantName }}',
        title: 'Renommer',
        error: {
          alreadyExists: 'Le nom de la plante est déjà pris !',
        },
      },
      removeFromGroup: {
        success: 'Plante retirée',
        title: 'Retirer du groupe',
        alert: {
          message: 'Êtes-vous sûr de vouloir retirer la plante ?',
          title: 'Avertissement',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Nous enregistrons {{ plantName }} dans votre liste',
      title: 'Enregistrement de la plante',
    },
    snapHistory: {
      cancel: 'Annuler',
      delete: 'Supprimer',
      deleteSuccess: 'Identification supprimée.',
      deleteWarningMessage: "Êtes-vous sûr de vouloir supprimer l'identification ?",
      deleteWarningTitle: 'Avertissement',
      loading: 'Chargement de vos photos...',
      title: 'Vos photos',
      noSnap: {
        buttonTitle: 'Identifier une plante',
        subtitle: 'Photographiez les plantes autour de vous pour apprendre à les connaître.',
        title: "Aucune photo pour l'instant",
      },
    },
    tabs: {
      garden: 'Mon jardin',
      history: 'Historique',
      tasks: 'Tâches',
    },
    tasks: {
      addFirstPlant: 'Ajouter une plante',
      addFirstTask: 'Ajouter une première tâche',
      addTask: 'Ajouter une tâche',
      nextTask: 'Prochaine tâche : {{date}}',
      noPlantDescription: 'Ajoutez votre première plante et prenez-en soin jour après jour',
      noPlantTitle: "Vous n'avez aucune tâche",
      noTaskDescription: 'Pour ne jamais oublier de prendre soin de vos plantes',
      noTaskForThisDayDescription: 'Ajoutez un rappel et gardez le rythme auprès de vos plantes',
      noTaskForThisDayTitle: "Vous n'avez aucune tâche ce jour-là",
      noTaskForTodayDescription: 'Vous pouvez en ajouter une ou consulter les prochaines tâches',
      noTaskForTodayTitle: 'Aucune tâche pour ce jour',
      noTaskTitle: 'Créez vos premières tâches',
      tasksCompleted: 'Tâches terminées.',
      todayCompleted: "Fait aujourd'hui",
      createTask: {
        autoReminders: 'Rappels automatiques',
        autoRemindersDescription: "M'avertir quand une plante a besoin de moi",
        deleteTask: 'Supprimer la tâche',
        remindMeAbout: 'Me rappeler',
        repeat: 'Répéter',
        selectPlant: 'Choisir une plante',
        time: 'Heure',
        title: 'Créer une tâche',
        reminders: {
          cutting: 'Taille',
          fertilizing: 'Engrais',
          misting: 'Brumisation',
          rotating: 'Rotation',
          watering: 'Arrosage',
        },
        repeatTime: {
          days: 'Jours',
          months: 'Mois',
          weeks: 'Semaines',
        },
      },
      editTask: {
        title: 'Modifier la tâche',
      },
    },
  },
  plantCare: {
    cutting: 'Tailler',
    fertilizing: 'Fertiliser',
    misting: 'Brumiser',
    rotating: 'Tourner',
    watering: 'Arroser',
  },
  vacationMode: {
    perfectForYou: 'Vos plantes restent à la maison pendant vos vacances ? Ce mode est fait pour vous !',
    tryItNow: 'Essayez maintenant\u00a0!',
    turnOff: 'Désactiver',
    turnOffVacationMode: 'Désactivez le mode vacances',
    turnOffVacationModeDescription:
      'Le mode vacances se termine {{ endDate }}. Êtes-vous sûr de vouloir le désactiver\u00a0?',
    vacationMode: 'Mode vacances',
    welcomeTo: 'Bienvenue en',
    step1: {
      subtitle: 'Choisissez la durée de votre absence',
      title: 'ÉTAPE 1',
    },
    step2: {
      readyInMoment: 'Bientôt prêt',
      subtitle: "Vérifiez votre calendrier d'entretien",
      title: 'ÉTAPE 2',
      totalDays: 'Total des jours\u00a0: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: "Partez l'esprit tranquille",
      modeSet: 'Mode vacances activé !',
      subtitle: 'Partagez le calendrier',
      title: 'ÉTAPE 3',
    },
  },
  notifications: {
    allow: 'Autoriser les notifications',
    description:
      'Autorisez les notifications pour ne rien oublier : arrosage, engrais et tout ce qui maintient vos plantes en bonne santé.',
    title: 'Ne manquez aucun rappel',
  },
  askBotanist: {
    aiChatHeaderTitle: 'Botaniste IA',
    askBotanist: 'Demander au botaniste',
    bannerTitle: "Des conseils d'expert pour vos plantes—propulsés par l'IA, approuvés par les botanistes.",
    camera: 'Appareil photo',
    chatExport: 'Exporter le chat',
    noImageUploadCredit:
      "Vous n'avez plus d'images pour le chat, votre photo ne sera donc pas envoyée au botaniste IA. Vous pouvez toujours poser votre question par écrit.",
    photos: 'Photos',
    welcomeMessage:
      "Bonjour ! Posez-moi toutes vos questions sur vos plantes. Un doute sur l'arrosage, la lumière ou les ravageurs ? Je suis là pour les aider à s'épanouir.",
    attachmentError: {
      description: 'Veuillez télécharger un document de moins de 10 Mo',
      submit: 'Télécharger à nouveau',
      title: "Une erreur s'est produite",
    },
    card: {
      headerSubtitle: 'Demandez au botaniste',
      headerTitle: "Les outils d'experts",
      subtitle: "Les conseils d'un expert",
      title: 'Le chat en illimité',
    },
    chat: {
      placeholder: 'Écrivez quelque chose...',
    },
    exportError: {
      description: "Échec de l'exportation du chat",
      title: "Une erreur s'est produite",
    },
    inbox: {
      aiBotanist: 'Botaniste IA',
      deleteAlert: 'Êtes-vous sûr de vouloir supprimer ce chat ?',
      title: 'Mes messages',
      empty: {
        subtitle: "Vos conversations avec l'IA apparaîtront ici.",
        title: 'Aucune conversation',
      },
    },
    newQuestion: {
      title: 'Nouvelle question',
      titleLength: 'De 3 à 40 caractères',
      fields: {
        email: {
          label: 'E-mail',
          placeholder: 'Votre e-mail',
        },
        photos: {
          label: 'Photos',
        },
        plantType: {
          label: 'Type de plante',
          text: 'Choisir',
        },
        question: {
          label: 'Question',
          placeholder: 'Votre question',
        },
        title: {
          label: 'Titre',
          placeholder: 'Titre de la question',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Rechercher une plante',
    },
    sections: {
      category: 'Explorer par catégorie',
      gardeningTips: 'Conseils de jardinage',
      harvest: 'Récolte maison',
      plantTools: 'Outils pour vos plantes',
      suggestions: 'Suggestions',
      trending: 'Tendances',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Plantes, fleurs, arbres',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Mauvaises voisines',
      companionPlants: 'Plantes compagnes',
      diseases: 'Maladies',
      info: 'Infos',
      nutrition: 'Nutrition',
      overview: 'Aperçu',
      pests: 'Ravageurs',
      quickInfo: 'En bref',
      varieties: 'Variétés',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Faire le quiz ! >',
    sectionDescription: 'La main verte ?',
    sectionTitle: 'Quiz de la semaine',
    unavailableTitle: 'Vous avez terminé le quiz. Le prochain arrive lundi.',
    wrongSubtitle: 'Peut-être la prochaine fois...',
    wrongTitle: 'Ne vous en faites pas',
    intro: {
      banner: 'Quiz de la semaine {{ week }}',
      subtitle: 'Ce quiz comporte 3 questions.',
      title: 'Bienvenue',
    },
    result: {
      description1: 'Vous avez répondu correctement à {{ correctCount }}/{{ totalCount }}.',
      description2: "La prochaine fois, vous aurez tout juste, c'est certain.",
      subtitle: 'Quiz de la semaine terminé',
    },
  },
  waterCalculator: {
    great: 'Parfait !',
    letsStart: "C'est parti",
    search: {
      headerTitle: 'Plantes populaires',
    },
    step1: {
      subtitle: "Quelques questions pour savoir de combien d'eau votre plante a besoin",
      title: "Calculateur d'arrosage",
    },
    step2: {
      title: 'Où se trouve votre plante ?',
      area: {
        indoor: {
          subtitle: 'Salon, cuisine, chambre, etc.',
          title: "À l'intérieur",
        },
        outdoor: {
          subtitle: 'Au jardin seulement',
          title: "À l'extérieur",
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Je ne sais pas',
      title: "Quelle est l'humidité autour de la plante ?",
    },
    step4: {
      dontKnowButtonTitle: 'Je ne sais pas',
      title: 'Quelle est la température autour de la plante ?',
    },
    step5: {
      dontKnowButtonTitle: 'Je ne sais pas',
      title: 'Quel est le diamètre du pot ?',
    },
    step6: {
      subtitle: 'P.-S. Les besoins dépendent du pot, du sol, de la lumière, de la saison et du lieu.',
      title: "Ce qu'il faut à votre plante",
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Modifiez les filtres pour voir plus de résultats',
    noMatchingPlantsTitle: 'Aucune plante correspondante',
    title: 'Trouver sa plante',
    banner: {
      subtitle: 'À chacun sa plante\u00a0!',
      title: 'La plante idéale',
    },
    loading: {
      message: 'Création de votre liste de plantes...',
      title: 'Plante correspondante',
    },
    result: {
      title: 'Plante correspondante ({{ count }})',
    },
    sections: {
      plantType: 'Type de plante',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Niveau actuel',
      helpText:
        "Le luxmètre mesure la lumière que reçoit votre plante, grâce à l'appareil photo et à ses réglages d'exposition. Il distingue la lumière naturelle de la lumière artificielle par leur température de couleur et leur spectre. Les plantes ne les perçoivent pas de la même façon, car elles vivent d'une part de la lumière que nos yeux remarquent à peine. Une lampe qui vous semble vive peut donc leur apporter bien moins que la lumière d'une fenêtre. Pour une mesure fiable, utilisez-le uniquement en plein jour.",
      label: 'Lumière',
      title: 'Pour un résultat précis, mesurez la lumière entre 10 h et 19 h.',
      state: {
        dark: 'Sombre',
        fullSun: 'Plein soleil',
        partSun: 'Mi-ombre',
        shade: 'Ombre',
      },
    },
  },
  onboarding: {
    hardRateText: 'Montrez votre amour en nous donnant un avis sur {{ storeName }}.',
    hardRateTitle: 'Aidez-nous à grandir',
    getStartedLoginModal: {
      haveAccount: "J'ai déjà un compte",
      title: 'Bienvenue sur Verdlet\u00a0! Prêt à explorer le jardinage\u00a0?',
    },
    getStartedV2: {
      description: 'Identifier <0>{{ moreThan }}</0> plantes avec 88 % de précision',
      descriptionStep2: 'et des rappels au bon moment !',
      highlightKey: 'plus de 3000',
      title: 'Bienvenue sur Verdlet',
      titleStep2: 'Prenez soin de vos plantes',
    },
    getStarted: {
      description: 'Identifier <0>{{ moreThan }}</0> plantes avec 88 % de précision',
      highlightKey: 'plus de 3000',
      title: 'Bienvenue sur Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Prenez une photo pour identifier la plante !',
      },
    },
    step2: {
      step2v1: {
        title: "Recevez des guides d'entretien",
      },
    },
    step3: {
      step3v1: {
        title: 'Des rappels au bon moment !',
      },
    },
    weed: {
      step1: {
        title: 'Redonnez vie à votre pelouse desséchée\u00a0!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Touchez ici pour identifier votre première plante ! Utilisez celle que nous avons préparée ou prenez vos propres photos',
    tooltipTapHere: 'Touchez ici !',
    tooltipTitle: 'Identifiez votre plante !',
    tooltipWhichPlant: "Envie de savoir quelle plante c'est ?",
    step1: {
      description:
        'Identifiez la plante que nous avons préparée pour vous montrer à quel point Verdlet est rapide et facile.',
      title: 'Nous vous avons préparé une plante',
      tryExample: 'Essayer avec un exemple',
      tryReal: 'Identifier ma propre plante',
    },
  },
};
