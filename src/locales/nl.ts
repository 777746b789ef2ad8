/*
 * Holds the Dutch interface texts in a single constant tree and, when loaded, registers Day.js's
 * Dutch locale so dates can be formatted to match. Data flows one way: callers look up a text by
 * its path, then substitute the named slots and handle the numbered tags and line breaks it
 * contains. The locale import must stay even though nothing refers to it, because its effect is
 * the registration itself, which does not switch the active locale. The type import is erased on
 * compilation, so using the English module's type does not load that module at run time.
 */
import 'dayjs/locale/nl';

import type { TranslationSet } from './en';

/**
 * Sentences and their inserted fragments are stored apart, so they have to agree grammatically
 * once joined: identification.disease.search.redirectPageName is "de camera", article included,
 * and in the disease resultCardTitle it gives "Ga naar de camera of probeer het opnieuw". Changing
 * either text means rereading the joined result. The plantCare group and
 * myGarden.tasks.createTask.reminders share the same five keys but hold independent wording, for
 * instance "Vernevelen" against "Bespuiten" for misting, so an edit to one does not reach the
 * other. Texts containing an apostrophe, such as "Foto's", use double quotes to avoid escaping,
 * and \n inside a value is a real line break in the string.
 */
export const nlTranslations: TranslationSet = {
  common: {
    add: 'Toevoegen',
    added: 'Toegevoegd',
    appName: 'Verdlet',
    attention: 'Let op',
    back: 'Terug',
    cancel: 'Annuleren',
    close: 'Sluiten',
    complete: 'Voltooien',
    congratulations: 'Gefeliciteerd',
    continue: 'Doorgaan',
    create: 'Aanmaken',
    delete: 'Verwijderen',
    done: 'Klaar',
    edit: 'Bewerken',
    error: 'Fout',
    every: 'Elke',
    get: 'Openen',
    getStarted: 'Aan de slag',
    goToLearn: 'Meer informatie >',
    gotIt: 'Ik begrijp het!',
    help: 'Help',
    imageLoadError: 'De afbeelding kan niet worden geladen.',
    loading: 'Laden',
    learnMore: 'Meer informatie',
    next: 'Volgende',
    notNow: 'Niet nu',
    ok: 'OK',
    question: 'Vraag',
    reset: 'Wissen',
    retake: 'Opnieuw maken',
    save: 'Opslaan',
    select: 'Selecteren',
    settings: 'Instellingen',
    share: 'Delen',
    showLess: 'Toon minder',
    showMore: 'Toon meer',
    skip: 'Overslaan',
    start: 'Starten',
    submit: 'Versturen',
    success: 'Gelukt',
    tryAgain: 'Probeer Opnieuw',
    tryAgainLater: 'Probeer Het Later Opnieuw',
    undo: 'Ongedaan maken',
    use: 'Gebruik',
    viewAll: 'Bekijk alles',
    warning: 'Waarschuwing',
    week: 'Week',
  },
  tabBarRoutes: {
    'ask-botanist': 'Vraag Botanicus',
    home: 'Startpagina',
    'my-garden': 'Mijn Tuin',
    profile: 'Profiel',
  },
  search: {
    placeholder: 'Planten, bloemen, bomen',
    noResult: {
      redirectPageName: 'Plant Identificeren',
      resultCardTitle: 'Kun je de plant die je zoekt niet vinden? Ga naar <0>{{ redirectPageName }}</0>',
      subtitle: 'Er waren geen resultaten voor {{ query }}. Probeer een nieuwe zoekopdracht.',
      title: 'Geen resultaat',
    },
  },
  quickActions: {
    identify: 'Identificeer plant',
  },
  forceUpdate: {
    message:
      'We hebben een nieuwe en verbeterde versie van Verdlet gelanceerd. Update uw huidige versie om het volledige potentieel van Verdlet te benutten.',
    submit: 'Nu Updaten',
    title: 'Update vereist',
  },
  offlineBlocker: {
    description: 'Er lijkt een probleem te zijn met je verbinding. Controleer je netwerk',
    title: 'Je bent offline',
  },
  maintenance: {
    subtitle:
      'Vanwege druk verkeer is Verdlet tijdelijk niet beschikbaar. We werken hard om snel terug te zijn. Bedankt voor je geduld!',
    title: 'We zijn bezig met onderhoud',
  },
  errorBoundary: {
    description: 'We hebben een tijdelijke storing. Probeer het opnieuw.',
    mailBody: 'Beschrijf hieronder de bug die je bent tegengekomen.',
    reportMailSubject: 'Bugrapport',
    sendMail: 'Stuur e-mail',
    title: 'Oeps! Er ging iets mis',
    tryAgain: 'Probeer Opnieuw',
  },
  detail: {
    articles: 'Artikelen',
  },
  letUsKnow: {
    redirectTitle: 'Laat het ons weten!',
    title: 'Is de informatie over deze plant onjuist of onnauwkeurig? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Verzorgingstools',
    title: 'Onze tools',
    askBotanist: {
      subtitle: 'Vraag een expert om advies',
      title: 'Vraag Het De Botanicus',
    },
    lightMeter: {
      subtitle: 'Meet de hoeveelheid licht',
      title: 'Licht Meter',
    },
    waterCalculator: {
      subtitle: 'Bereken hoeveel water je planten nodig hebben',
      title: 'Water Calculator',
    },
  },
  plantTools: {
    askBotanist: 'Vraag Botanicus',
    diseaseIdentifier: 'Ziekte-herkenner',
    lightMeter: 'Licht Meter',
    mushroomIdentifier: 'Paddenstoelenherkenner',
    plantFinder: 'Plantenzoeker',
    plantIdentifier: 'Plantenherkenner',
    toxicityIdentifier: 'Toxiciteitsherkenner',
    treeIdentifier: 'Boomherkenner',
    waterMeter: 'Water Meter',
    weedIdentifier: 'Onkruidherkenning',
  },
  permissions: {
    cameraPermissionDescription:
      'Toegang tot de camera is nodig om een foto van de plant te maken en aan de hand daarvan de soort te bepalen',
    cameraPermissionTitle: 'Verdlet Wil Toegang Tot Je Camera',
    locationPermission: 'Onze app heeft toegang tot je locatie nodig om het weer op te halen',
    openSettings: 'Open instellingen',
  },
  location: {
    unavailable: 'Locatie niet beschikbaar',
  },
  auth: {
    alreadyHaveAccount: 'Heb je al een account?',
    confirmationText:
      'Door een account aan te maken ga ik akkoord met het <0>Privacybeleid</0>, <1>Servicevoorwaarden</1> en het <2>Abonnementbeleid</2>.',
    email: 'E-mailadres',
    failedToAppleSignIn: 'Inloggen met Apple is mislukt',
    failedToFacebookSignIn: 'Inloggen met Facebook is mislukt',
    failedToGoogleSignIn: 'Inloggen met Google is mislukt',
    forgotPassword: 'Wachtwoord vergeten',
    fullName: 'Volledige naam',
    logIn: 'Log in',
    login: 'Inloggen',
    orContinueWith: 'of ga verder met',
    password: 'Wachtwoord',
    rePassword: 'Herhaal wachtwoord',
    signUp: 'Registreren',
    showPassword: 'Wachtwoord tonen',
    signUpMotto: 'Altijd dicht bij je planten!',
    failedToLogin: 'Inloggen is mislukt',
    deleteAccount: {
      description:
        'We vinden het echt jammer dat je weggaat. Weet je zeker dat je je account wilt verwijderen? Zodra je dit bevestigt, zijn je gegevens weg.',
      logInAgain: 'Log eerst opnieuw in om je account te verwijderen.',
      title: 'Verwijder Account',
      reason: {
        alert: {
          message: 'Weet je zeker dat je je account wilt verwijderen? Dit kan niet ongedaan worden gemaakt.',
          title: 'Account verwijderen',
        },
        options: {
          '1': 'Voldeed niet aan mijn verwachtingen',
          '2': 'Niet nauwkeurig genoeg',
          '3': 'Iets beters gevonden',
          '4': 'Te weinig functies',
          '5': 'Lastig in gebruik',
          '6': 'Problemen met betalingen of terugbetalingen',
          '7': 'Anders',
        },
      },
    },
    resetPassword: {
      description:
        'Vul het e-mailadres in waarmee u uw account heeft aangemaakt. We sturen u een link om uw wachtwoord opnieuw in te stellen.',
      descriptionAfterSubmit:
        'Bekijk uw e-mail voor de link om uw wachtwoord opnieuw in te stellen. Volg de instructies, kies een nieuw wachtwoord en u kunt weer inloggen.',
      sendLink: 'Stuur Link',
      title: 'Nieuw wachtwoord',
    },
    socials: {
      apple: 'Doorgaan met Apple',
      facebook: 'Doorgaan met Facebook',
      google: 'Doorgaan met Google',
      mail: 'Doorgaan met e-mail',
    },
    validation: {
      agreementRequired: 'Ga akkoord met de voorwaarden',
      emailAlreadyInUse: 'Dit e-mailadres is al in gebruik!',
      emailInvalid: 'Vul een geldig e-mailadres in',
      emailRequired: 'E-mailadres is verplicht',
      fullNameRequired: 'Vul je volledige naam in',
      invalidEmail: 'Het e-mailadres is niet geldig',
      passwordMismatch: 'De wachtwoorden komen niet overeen',
      passwordRequired: 'Wachtwoord is verplicht',
      userNotFound: 'Dit e-mailadres is niet geregistreerd',
      weakPassword: 'Het wachtwoord is te zwak',
      wrongCredentials: 'Het e-mailadres of wachtwoord is onjuist',
    },
  },
  settings: {
    deleteAccount: 'Verwijder Account',
    faq: 'Veelgestelde Vragen',
    feedback: 'Feedback',
    location: 'Locatie',
    logout: 'Uitloggen',
    notifications: 'Meldingen',
    privacyPolicy: 'Privacy Beleid',
    rateUs: 'Beoordeel ons',
    termsOfUse: 'Gebruiksvoorwaarden',
    userId: 'Gebruikers ID',
    userIdCopied: 'Gebruikers ID gekopieerd.',
    version: 'Versie {{ version }}',
    faqSection: {
      section1: {
        description:
          "Maak je foto bij goed licht, met de plant ruim binnen het kader. Een bloem, een blad of de hele plant: het kan allemaal. Houd het bij één soort per foto - meer soorten door elkaar geven snel een verkeerd resultaat. Vermijd foto's die donker, overbelicht of onscherp zijn. Is het resultaat niet wat je hoopte? Probeer het dan opnieuw met deze tips.",
        title: 'Hoe identificeer ik een plant?',
      },
      section2: {
        description:
          'Als je de plant niet kunt identificeren, probeer dan een andere foto te gebruiken.\nLet op, zorg ervoor dat de plant duidelijk zichtbaar is en dat het de enige plant op de afbeelding is.\nProbeer naar een betere verlichting te gaan, zorg ervoor dat de plant zich volledig binnen het kader bevindt en duidelijk zichtbaar is.\nAls dat nog steeds niet werkt, kun je de plant handmatig vinden via onze plantenzoekfunctie.',
        title: 'Mijn plant wordt niet herkend',
      },
      section3: {
        description:
          'Onze database telt meer dan 20.000 plantensoorten, van kamerplanten en tuinbloemen tot mossen en korstmossen. Verdlet herkent ook bomen, struiken en vetplanten, dus neem de app mee op je volgende wandeling. Bij sommige planten ontbreken nog een volledige beschrijving of verzorgingstips, maar onze experts vullen ze voortdurend aan. Heb je een vraag of een idee, of mis je een plant waar je van houdt? Mail ons gerust op {{ contactAddress }}',
        title: 'Hoeveel planten kan Verdlet identificeren?',
      },
      section4: {
        description:
          'Het tabblad Taken in Mijn Tuin laat zien welke planten je vandaag of op een andere dag nodig hebben. Zet bij een taak Automatische Herinneringen aan, dan stuurt Verdlet je een pushmelding als het zover is.',
        title: 'Hoe zie ik snel welke planten aandacht nodig hebben?',
      },
      section5: {
        description:
          'Je kunt het verzorgingsschema aanpassen op de pagina van de plant of bij de herinneringen.',
        title: 'Hoe pas ik het verzorgingsschema aan?',
      },
      section6: {
        description: 'Geef ons je feedback en we passen Verdlet aan op basis van jouw wensen',
        title: 'Ik mis een functie',
      },
    },
    signUpCard: {
      subtitle: 'Meld je aan of log in als je al een account hebt',
      title: 'Registreren',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Houd je planten gelukkig!',
    welcomeVerdlet: 'Welkom bij Verdlet',
  },
  identification: {
    switchCamera: 'Camera wisselen',
    addPlantModal: {
      cameraSubtitle: 'Identificeer bomen, planten en meer',
      cameraTitle: 'Maak een foto',
      gallerySubtitle: 'Upload een foto van je plant',
      galleryTitle: 'Kies uit Galerij',
      title: 'Plant toevoegen',
    },
    cameraFeatureType: {
      multiple: 'Meerdere',
      single: 'Identificeer',
    },
    disease: {
      askExpert: 'Vraag AI-Botanicus',
      exploreDisease: 'Ontdek plantenziekten',
      noResult: {
        resultCardTitle:
          'Kun je de ziekte die je zoekt niet vinden?\nGa naar <0>{{ redirectPageName }}</0> of probeer het opnieuw',
        subtitle: 'Niets gevonden.\nProbeer een nieuwe zoekopdracht.',
        title: 'Geen ziekten gevonden',
      },
      search: {
        headerTitle: 'Veelvoorkomende problemen',
        placeholder: 'Zoek naar problemen',
        redirectPageName: 'de camera',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Opnieuw identificeren',
      defaultSubtitle: 'Gebruik de tips hieronder voor een beter resultaat',
      defaultTitle: 'Geen identificatieresultaten',
      disease: 'We konden geen ziekten vinden',
      plant: 'We konden uw plant niet identificeren',
    },
    noResult: {
      redirectPageName: 'Zoeken',
      resultCardTitle:
        'Kun je de plant die je zoekt niet vinden?\nGa naar <0>{{ redirectPageName }}</0> of probeer het opnieuw',
      subtitle: 'Niets geïdentificeerd. Probeer een andere foto of zoek op naam.',
      title: 'Geen identificatieresultaten',
    },
    scanTypes: {
      disease: 'Ziekte-herkenner',
      mushroom: 'Paddestoel',
      plant: 'Plantidentificatie',
      toxicity: 'Toxiciteit',
      tree: 'Boom',
      weed: 'Onkruid',
    },
    tips: {
      subtitle: 'Geef je plant genoeg ruimte in beeld',
      title: 'Tips voor identificatie',
      'unchecked-1': 'Te dichtbij',
      'unchecked-2': 'Te ver weg',
      'unchecked-3': 'Meerdere soorten',
    },
    tutorial: {
      multiple: {
        subtitle: 'Zorg dat je je plant op elke foto goed in beeld hebt',
        title: "Meerdere foto's",
      },
      mushroom: {
        subtitle: 'Zorg dat u de hele paddenstoel in beeld hebt',
        title: 'Paddestoel identificeren',
      },
      single: {
        subtitle: 'Plaats je plant binnen het kader om hem te identificeren en meer te ontdekken',
        title: 'Zet je plant in het midden',
      },
    },
  },
  process: {
    description: 'We analyseren je plant met AI',
    step1: 'Afbeelding analyseren',
    step2: 'Bladeren zoeken',
    step3: 'Plant identificeren',
    title: 'We scannen voor jou',
  },
  potentialResults: {
    dislike: 'Vind ik niet leuk',
    feedbackQuestion: 'Ben je tevreden met de resultaten?',
    feedbackSubtitle: 'Bedankt voor je feedback!',
    like: 'Vind ik leuk',
    subtitle: 'De {{ count }} dichtstbijzijnde planten zijn weergegeven',
    title: 'Mogelijke resultaten',
    questionnaire: {
      subtitle: 'Zo kunnen we onze service verbeteren',
      title: 'Stuur feedback',
      options: {
        '1': 'Mijn plant werd niet herkend.',
        '2': 'Ik had meer details verwacht.',
        '3': 'De functie voelt niet af.',
        '4': 'Ik had sneller resultaat verwacht.',
        '5': 'Het abonnement niet waard.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Verzorgingsbehoeften',
    pestsAndDisease: 'Ziekten en plagen',
    saveToMyGarden: 'Opslaan in mijn tuin',
    scientificClassifications: 'Wetenschappelijke indeling',
    careGuide: {
      optimalCare: 'Optimale verzorging',
      plantCare: 'Plantverzorging',
    },
    careSettings: {
      allowLocation: 'Locatie toestaan',
      allowLocationDescription:
        'Geef in de instellingen van je telefoon toegang tot je locatie, zodat Verdlet kan onthouden waar je plant staat.',
      goToSettings: 'Ga naar instellingen',
      plantGroup: 'Plantengroep',
      remove: 'Verwijder deze plant',
      removeConfirmMessage: 'Weet je zeker dat je de plant wilt verwijderen?',
      removeSuccess: 'Plant Verwijderd',
      retire: 'Plant uit de tuin halen',
      retireConfirmMessage: 'Weet je zeker dat je de plant wilt verwijderen?',
      retireSuccess: 'Plant Verwijderd',
      schedule: 'Verzorgingsschema',
      settings: 'Verzorgingsinstellingen',
      warningTitle: 'Waarschuwing',
      location: {
        subtitle: 'Waar staat je plant?',
        title: 'Locatie van de plant',
      },
      waterCalculator: {
        subtitle: 'Ontdek hoeveel water nodig is',
        title: 'Hoeveelheid water',
      },
    },
    classificationsKeys: {
      class: 'Klasse',
      family: 'Familie',
      genus: 'Geslacht',
      order: 'Orde',
      phylum: 'Phylum',
    },
    notes: {
      editNote: 'Opmerking bewerken',
      placeholder: 'Typ hier uw notitie',
      uploading: 'Je notitie wordt aangemaakt',
      editNoteOptions: {
        deleteMessage: 'Weet u zeker dat u deze notitie wilt verwijderen?',
        deleteSuccess: 'Opmerking verwijderd',
        description: 'Kies een actie',
      },
      empty: {
        subtitle:
          'Het verhaal van je plant is nog maar net begonnen.\nVoeg een notitie toe om de groei en verzorging ervan te volgen!',
        title: 'Geen notities',
      },
    },
    pagerTitles: {
      careGuide: 'Verzorgingsgids',
      plantInfo: 'Plantinfo',
      plantNotes: 'Plantennotities',
    },
    quickInfo: {
      title: 'In het kort',
      sections: {
        depth: 'Diepte',
        frost: 'Vorst',
        germination: 'Ontkieming',
        harvest: 'Oogst',
        matureHeight: 'Volgroeide hoogte',
        season: 'Seizoen',
        soilPh: 'Bodem-pH',
        spacing: 'Plantafstand',
        sun: 'Zon',
        water: 'Water',
      },
    },
    saveToGarden: {
      success: 'Plant toegevoegd aan {{ groupName }}',
    },
    sections: {
      articles: 'Artikelen',
      culture: 'Teelt',
      faq: 'Veelgestelde Vragen',
      overview: 'Overzicht',
      requirements: 'Behoeften',
    },
    toxicity: {
      nonToxic: 'Niet-giftig',
      poisonous: 'Giftig',
      poisonousToAnimals: 'Giftig voor dieren',
      poisonousToHumans: 'Giftig voor mensen',
      safe: 'Niet Giftig',
      safeToAnimals: 'Veilig voor dieren',
      safeToHumans: 'Veilig voor mensen',
      toxic: 'Giftig',
    },
    disclaimerCard: {
      content:
        'Informatie over giftigheid kan fouten bevatten. Gebruik Verdlet niet als enige bron en eet nooit een plant zonder eerst een deskundige te raadplegen.',
      title: 'Let op',
    },
  },
  diseaseDetail: {
    disclaimer:
      "Deze diagnose is gebaseerd op jouw foto's en kan onjuist zijn. Controleer voordat je je plant behandelt of de symptomen echt bij het gevonden probleem passen.",
    subtitle: 'Ziekten',
    sections: {
      overview: 'Overzicht',
    },
  },
  mushroomDetail: {
    disclaimer: 'Gebruik niet slechts één informatiebron als basis voor het eten van een paddenstoel.',
    characteristics: {
      hymeniumattachment: 'Hymenium-aanhechting',
      hymeniumtype: 'Hymenium-type',
      mushroomcapshape: 'Vorm van de paddenstoelhoed',
      mushroomecologicaltype: 'Ecologisch type',
      sporeprintcolor: 'Kleur van de sporenprint',
      stipecharacter: 'Steelkenmerken',
      title: 'Kenmerken',
    },
    toxicity: {
      edibility: 'Eetbaarheid',
      notPoisonous: 'Veilig',
      notSafeToEat: 'Niet eetbaar',
      poisonous: 'Giftig',
      safeToEat: 'Eetbaar',
      toxicity: 'Toxiciteit',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Deze identificatie en de veiligheidsinformatie zijn alleen een algemene richtlijn en mogelijk niet helemaal juist. Eet een plant nooit, raak hem niet aan en kom er niet mee in contact op grond van dit resultaat alleen. Laat het altijd bevestigen door een deskundige voordat je een plant veilig acht voor mensen, dieren of het milieu.',
    disclaimerSafe:
      'We kunnen niet volledig garanderen dat deze identificatie en de veiligheidsinschatting kloppen, ook niet als de foto perfect lijkt te passen. Laat ze bevestigen door een deskundige voordat je de plant vastpakt of eet, of er iemand mee in contact laat komen.',
  },
  myGarden: {
    allPlants: 'Al Mijn Planten',
    maxPlantCount:
      'Je groep heeft het maximale aantal planten bereikt. Maak een nieuwe groep of verwijder planten uit de groep',
    chooseGarden: {
      description: 'Groepeer je planten op plek of verzorgingsschema, dan houd je makkelijk overzicht.',
      title: 'Kies een tuin',
    },
    createGroup: {
      description: 'Creëer plekken waar je planten kunnen staan en groeien',
      inputPlaceholder: 'Groepsnaam',
      inputTitle: 'Groep Aanmaken',
      success: 'Aangemaakt {{ groupName }}.',
      title: 'Nieuwe Groep Aanmaken',
      errors: {
        alreadyExists: 'Deze groepsnaam is al in gebruik!',
        maxGroupError:
          'Je tuin heeft het maximale aantal groepen bereikt. Verwijder een groep om door te gaan.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Voeg Je Eerste Plant Toe',
      description: 'Zorg voor je plantenfamilie, vind tips en volg de groei.',
      title: 'Je Tuin is leeg',
    },
    emptyGroup: {
      addFirstPlant: 'Voeg Je Eerste Plant Toe',
      description: 'Voeg je eerste plant toe aan de groep om te beginnen.',
      title: 'Groep is leeg',
    },
    groupOptions: {
      addNewPlant: 'Nieuwe Plant Toevoegen Aan Groep',
      description: 'Wat wil je doen in je tuin?',
      editGroup: 'Groepsnaam Bewerken',
      editGroupName: {
        placeholder: 'Vul een groepsnaam in',
        success: 'Groepsnaam gewijzigd in {{ newGroupName }}',
        title: 'Groepsnaam Bewerken',
        error: {
          alreadyExists: 'Deze groepsnaam is al in gebruik!',
        },
      },
      removeGroup: {
        success: 'Groep {{ groupName }} werd verwijderd',
        title: 'Groep Verwijderen',
        alert: {
          message: 'Weet je zeker dat je deze groep wilt verwijderen?',
          title: 'Waarschuwing',
        },
      },
    },
    groups: {
      addPlant: 'Plant toevoegen',
      newGroup: 'Nieuwe groep',
      plants: 'planten',
      title: 'Groep',
    },
    plantOptions: {
      changeGroup: 'Groep Wijzigen',
      deletePlant: 'Plant Verwijderen',
      description: 'Wat wil je doen met je plant?',
      editName: {
        placeholder: 'Vul een plantnaam in',
        success: 'Plantnaam gewijzigd in {{ newPlantName }}',
        title: 'Naam Bewerken',
        error: {
          alreadyExists: 'Deze plantnaam is al in gebruik!',
        },
      },
      removeFromGroup: {
        success: 'Plant Verwijderd',
        title: 'Verwijderen Uit Groep',
        alert: {
          message: 'Weet je zeker dat je de plant wilt verwijderen?',
          title: 'Waarschuwing',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'We slaan {{ plantName }} op in uw lijst',
      title: 'Plant opslaan',
    },
    snapHistory: {
      cancel: 'Annuleren',
      delete: 'Verwijderen',
      deleteSuccess: 'Identificatie verwijderd.',
      deleteWarningMessage: 'Weet je zeker dat je deze identificatie wilt verwijderen?',
      deleteWarningTitle: 'Waarschuwing',
      loading: 'Vorige snaps laden...',
      title: 'Opnames',
      noSnap: {
        buttonTitle: 'Identificeer plant',
        subtitle: "Maak foto's van planten om je heen en ontdek wat het zijn.",
        title: 'Nog geen opnames',
      },
    },
    tabs: {
      garden: 'Mijn Tuin',
      history: 'Geschiedenis',
      tasks: 'Taken',
    },
    tasks: {
      addFirstPlant: 'Voeg Je Eerste Plant Toe',
      addFirstTask: 'Voeg Je Eerste Taak Toe',
      addTask: 'Taak Toevoegen',
      nextTask: 'Volgende Taak: {{date}}',
      noPlantDescription: 'Voeg je eerste plant toe en zorg er elke dag voor',
      noPlantTitle: 'Je Hebt Geen Taken',
      noTaskDescription: 'Zo vergeet je nooit om voor je planten te zorgen',
      noTaskForThisDayDescription: 'Voeg een verzorgingsherinnering toe en zorg elke dag voor uw planten',
      noTaskForThisDayTitle: 'Geen Taken Op Deze Dag',
      noTaskForTodayDescription: 'Je kunt een nieuwe taak toevoegen of de volgende taken bekijken',
      noTaskForTodayTitle: 'Geen Taken Voor Vandaag',
      noTaskTitle: 'Maak Je Eerste Taken Aan',
      tasksCompleted: 'Taken voltooid.',
      todayCompleted: 'Vandaag voltooid',
      createTask: {
        autoReminders: 'Automatische Herinneringen',
        autoRemindersDescription: 'Stuur me een melding als een plant me nodig heeft',
        deleteTask: 'Taak Verwijderen',
        remindMeAbout: 'Herinner Me Aan',
        repeat: 'Herhalen',
        selectPlant: 'Plant Selecteren',
        time: 'Tijd',
        title: 'Taak Aanmaken',
        reminders: {
          cutting: 'Knippen',
          fertilizing: 'Bemesten',
          misting: 'Bespuiten',
          rotating: 'Draaien',
          watering: 'Water Geven',
        },
        repeatTime: {
          days: 'Dagen',
          months: 'Maanden',
          weeks: 'Weken',
        },
      },
      editTask: {
        title: 'Taak Bewerken',
      },
    },
  },
  plantCare: {
    cutting: 'Knippen',
    fertilizing: 'Bemesten',
    misting: 'Vernevelen',
    rotating: 'Draaien',
    watering: 'Water',
  },
  vacationMode: {
    perfectForYou: 'Blijven je planten thuis als je op vakantie gaat? Dan is deze modus perfect voor jou!',
    tryItNow: 'Probeer het nu!',
    turnOff: 'Schakel uit',
    turnOffVacationMode: 'Schakel vakantiemodus uit',
    turnOffVacationModeDescription:
      'De vakantiemodus eindigt op {{ endDate }}. Weet je zeker dat je het wilt uitschakelen?',
    vacationMode: 'Vakantiemodus',
    welcomeTo: 'Welkom bij',
    step1: {
      subtitle: 'Kies hoelang je weg bent',
      title: 'STAP 1',
    },
    step2: {
      readyInMoment: 'Bijna klaar',
      subtitle: 'Bekijk uw verzorgingsschema',
      title: 'STAP 2',
      totalDays: 'Totaal aantal dagen: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Geniet van een zorgeloze vakantie',
      modeSet: 'Vakantiemodus ingesteld!',
      subtitle: 'Deel het schema',
      title: 'STAP 3',
    },
  },
  notifications: {
    allow: 'Meldingen Toestaan',
    description:
      "Sta meldingen toe en blijf bij met de verzorging: watergeefschema's, bemesten en alles wat je planten verder gezond houdt.",
    title: 'Houd Je Herinneringen Bij',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI Botanicus',
    askBotanist: 'Vraag Botanicus',
    bannerTitle: 'Direct deskundig plantenadvies – aangedreven door AI, gewaardeerd door botanici.',
    camera: 'Camera',
    chatExport: 'Chat Export',
    noImageUploadCredit:
      'Je hebt geen afbeeldingen meer voor de chat, dus je foto wordt niet naar de AI-botanicus gestuurd. Je kunt je vraag nog wel als tekst stellen.',
    photos: "Foto's",
    welcomeMessage:
      'Hallo! Je kunt me alles vragen over je planten. Tips nodig over water, zonlicht of plagen? Ik help je planten graag groeien en bloeien.',
    attachmentError: {
      description: 'Upload een document van minder dan 10 MB',
      submit: 'Opnieuw uploaden',
      title: 'Er is een fout opgetreden',
    },
    card: {
      headerSubtitle: 'Vraag het de Botanicus',
      headerTitle: 'Tools van experts',
      subtitle: 'Vraag een expert om advies',
      title: 'Onbeperkt chatten',
    },
    chat: {
      placeholder: 'Typ iets...',
    },
    exportError: {
      description: 'De chat kan niet worden geëxporteerd',
      title: 'Er is een fout opgetreden',
    },
    inbox: {
      aiBotanist: 'AI Botanicus',
      deleteAlert: 'Weet je zeker dat je deze chat wilt verwijderen?',
      title: 'Mijn Inbox',
      empty: {
        subtitle: 'Je gesprekken met de AI verschijnen hier.',
        title: 'Geen Chats',
      },
    },
    newQuestion: {
      title: 'Nieuwe vraag',
      titleLength: '3 tot 40 tekens',
      fields: {
        email: {
          label: 'E-mail',
          placeholder: 'Je e-mailadres',
        },
        photos: {
          label: "Foto's",
        },
        plantType: {
          label: 'Plantsoort',
          text: 'Selecteren',
        },
        question: {
          label: 'Vraag',
          placeholder: 'Uw vraag',
        },
        title: {
          label: 'Titel',
          placeholder: 'Titel van je vraag',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Zoek een plant',
    },
    sections: {
      category: 'Blader op categorie',
      gardeningTips: 'Tuiniertips',
      harvest: 'Thuisoogst',
      plantTools: 'Plantentools',
      suggestions: 'Suggesties',
      trending: 'Populair',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Planten, bloemen, bomen',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Slechte buren',
      companionPlants: 'Goede buren',
      diseases: 'Ziekten',
      info: 'Info',
      nutrition: 'Voedingswaarde',
      overview: 'Overzicht',
      pests: 'Plagen',
      quickInfo: 'In het kort',
      varieties: 'Rassen',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Doe de quiz! >',
    sectionDescription: 'Hoeveel botanist ben jij?',
    sectionTitle: 'Wekelijkse quiz',
    unavailableTitle: 'Je hebt de quiz voltooid. Maandag staat de volgende klaar.',
    wrongSubtitle: 'Misschien de volgende keer...',
    wrongTitle: 'Maak je geen zorgen',
    intro: {
      banner: 'Week {{ week }} Quiz',
      subtitle: 'Deze quiz bestaat uit 3 vragen.',
      title: 'Welkom bij de',
    },
    result: {
      description1: 'Je hebt {{ correctCount }}/{{ totalCount }} correct geantwoord.',
      description2: 'De volgende keer heb je ze vast allemaal goed.',
      subtitle: 'Quiz van deze week voltooid',
    },
  },
  waterCalculator: {
    great: 'Geweldig!',
    letsStart: 'Laten we beginnen',
    search: {
      headerTitle: 'Populaire planten',
    },
    step1: {
      subtitle: 'Beantwoord een paar vragen en ontdek hoeveel water je plant nodig heeft',
      title: 'Water Calculator',
    },
    step2: {
      title: 'Kies waar je plant staat',
      area: {
        indoor: {
          subtitle: 'Woonkamer, keuken, slaapkamer enz.',
          title: 'Binnen',
        },
        outdoor: {
          subtitle: 'Alleen de tuin',
          title: 'Buiten',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Ik weet het niet',
      title: 'Geef de luchtvochtigheid rond de plant aan',
    },
    step4: {
      dontKnowButtonTitle: 'Ik weet het niet',
      title: 'Geef de temperatuur rond de plant aan',
    },
    step5: {
      dontKnowButtonTitle: 'Ik weet het niet',
      title: 'Diameter van de pot',
    },
    step6: {
      subtitle: 'P.S. De behoefte hangt af van pot, grond, licht, seizoen en plek.',
      title: 'Water voor je plant',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Pas de filters aan om meer resultaten te zien',
    noMatchingPlantsTitle: 'Geen overeenkomende planten',
    title: 'Plantenzoeker',
    banner: {
      subtitle: 'Kies de perfecte planten voor jou!',
      title: 'De perfecte plant',
    },
    loading: {
      message: 'Uw plantenlijst maken...',
      title: 'Overeenkomende plant',
    },
    result: {
      title: 'Overeenkomende plant ({{ count }})',
    },
    sections: {
      plantType: 'Plantsoort',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Huidig niveau',
      helpText:
        'De lichtmeter meet met je camera en de belichtingsinstellingen hoe sterk het licht is op de plek van je plant. Aan de kleurtemperatuur en het spectrum ziet hij het verschil tussen daglicht en kunstlicht. Planten ervaren die twee anders, want ze leven van een deel van het licht dat onze ogen nauwelijks opmerken. Een lamp die jij fel vindt, kan een plant dus veel minder geven dan het licht uit een raam. Meet voor een betrouwbaar resultaat alleen overdag.',
      label: 'Licht',
      title: 'Gebruik de lichtmeter van 10:00 tot 19:00 uur voor het nauwkeurigste resultaat.',
      state: {
        dark: 'Donker',
        fullSun: 'Volle zon',
        partSun: 'Halfschaduw',
        shade: 'Schaduw',
      },
    },
  },
  onboarding: {
    hardRateText: 'Toon je waardering door ons een review te geven op de {{ storeName }}.',
    hardRateTitle: 'Help ons groeien',
    getStartedLoginModal: {
      haveAccount: 'Ik heb al een account',
      title: 'Welkom bij Verdlet! Klaar om tuinieren te ontdekken?',
    },
    getStartedV2: {
      description: 'Identificeer <0>{{ moreThan }}</0> planten met 88% nauwkeurigheid',
      descriptionStep2: '& Ontvang tijdige verzorgingsherinneringen!',
      highlightKey: 'meer dan 3000',
      title: 'Welkom bij Verdlet',
      titleStep2: 'Zorg goed voor je planten',
    },
    getStarted: {
      description: 'Identificeer <0>{{ moreThan }}</0> planten met 88% nauwkeurigheid',
      highlightKey: 'meer dan 3000',
      title: 'Welkom bij Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Maak een foto om de plant te identificeren!',
      },
    },
    step2: {
      step2v1: {
        title: 'Ontvang verzorgingsgidsen',
      },
    },
    step3: {
      step3v1: {
        title: 'Ontvang op tijd herinneringen!',
      },
    },
    weed: {
      step1: {
        title: 'Maak van uw dorre gazon weer een groen tapijt!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      "Tik hier om je eerste plant te identificeren! U kunt de plant gebruiken die we hebben voorbereid of uw eigen foto's maken",
    tooltipTapHere: 'Tik hier nu!',
    tooltipTitle: 'Identificeer je plant!',
    tooltipWhichPlant: 'Wil je weten welke plant het is?',
    step1: {
      description:
        'Identificeer de plant die we voor je hebben voorbereid om te zien hoe snel en eenvoudig Verdlet is.',
      title: 'We hebben een plant voorbereid',
      tryExample: 'Probeer een voorbeeld',
      tryReal: 'Identificeer mijn eigen plant',
    },
  },
};
