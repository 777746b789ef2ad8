/*
 * Supplies the Swedish interface texts as one nested object of plain strings, grouped by screen or
 * feature, and loads the Swedish locale data for dayjs. The bare import is there only for its side
 * effect: it registers 'sv' with dayjs but does not make it the active locale, so dates stay in
 * the current language until dayjs is told to use 'sv'. The English import is type-only and
 * vanishes at compile time, so English serves here as the shape to match and not as a source of
 * fallback texts. Nothing is computed here; values that vary are left as named placeholders inside
 * the strings.
 */
import 'dayjs/locale/sv';

import type { TranslationSet } from './en';

/**
 * The annotation has the compiler check the keys against TranslationSet, but not what the strings
 * contain, so markers need care when a text is edited. Names inside {{ }} are identifiers and stay
 * untranslated: with correctCount 2 and totalCount 3, weeklyQuiz.result.description1 is meant to
 * read "Du svarade 2/3 korrekt." Numbered tags such as <0>…</0> mark a span by its index, so
 * auth.confirmationText must keep 0, 1 and 2 on the privacy, terms and subscription links even if
 * the word order changes. Quoted keys such as '1' to '7' are identifiers too, and \n is a
 * deliberate line break.
 */
export const svTranslations: TranslationSet = {
  common: {
    add: 'Lägg till',
    added: 'Tillagd',
    appName: 'Verdlet',
    attention: 'Observera',
    back: 'Tillbaka',
    cancel: 'Avbryt',
    close: 'Stäng',
    complete: 'Slutför',
    congratulations: 'Grattis',
    continue: 'Fortsätt',
    create: 'Skapa',
    delete: 'Ta bort',
    done: 'Klar',
    edit: 'Redigera',
    error: 'Fel',
    every: 'Varje',
    get: 'Öppna',
    getStarted: 'Kom igång',
    goToLearn: 'Lär dig mer >',
    gotIt: 'Jag förstår!',
    help: 'Hjälp',
    imageLoadError: 'Bilden kunde inte laddas.',
    loading: 'Läser in',
    learnMore: 'Läs mer',
    next: 'Nästa',
    notNow: 'Inte nu',
    ok: 'OK',
    question: 'Fråga',
    reset: 'Återställ',
    retake: 'Ta om',
    save: 'Spara',
    select: 'Välj',
    settings: 'Inställningar',
    share: 'Dela',
    showLess: 'Visa mindre',
    showMore: 'Visa mer',
    skip: 'Hoppa över',
    start: 'Start',
    submit: 'Skicka',
    success: 'Klart',
    tryAgain: 'Försök igen',
    tryAgainLater: 'Försök igen senare',
    undo: 'Ångra',
    use: 'Använd',
    viewAll: 'Visa alla',
    warning: 'Varning',
    week: 'Vecka',
  },
  tabBarRoutes: {
    'ask-botanist': 'Fråga en botanist',
    home: 'Start',
    'my-garden': 'Min trädgård',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Sök växter, blommor, träd',
    noResult: {
      redirectPageName: 'Identifiera växt',
      resultCardTitle: 'Hittar du inte växten som du letar efter?\nGå till <0>{{ redirectPageName }}</0>',
      subtitle: 'Det fanns inga resultat för {{ query }}.\nProva en ny sökning.',
      title: 'Inga resultat',
    },
  },
  quickActions: {
    identify: 'Identifiera växt',
  },
  forceUpdate: {
    message:
      'Vi har lanserat en ny och förbättrad version av Verdlet. För att låsa upp hela potentialen i Verdlet, uppdatera din nuvarande version.',
    submit: 'Uppdatera nu',
    title: 'Uppdatering krävs',
  },
  offlineBlocker: {
    description: 'Det verkar vara problem med din anslutning. Kontrollera nätverket',
    title: 'Du är offline',
  },
  maintenance: {
    subtitle:
      'På grund av hög trafik är Verdlet tillfälligt otillgänglig. Vi arbetar hårt för att vara tillbaka snart. Tack för ditt tålamod!',
    title: 'Underhåll pågår',
  },
  errorBoundary: {
    description: 'Vi har ett tillfälligt problem. Försök igen.',
    mailBody: 'Beskriv felet som du stötte på här nedanför.',
    reportMailSubject: 'Felrapport',
    sendMail: 'Skicka e-post',
    title: 'Hoppsan! Något gick fel',
    tryAgain: 'Försök igen',
  },
  detail: {
    articles: 'Artiklar',
  },
  letUsKnow: {
    redirectTitle: 'Berätta för oss!',
    title: 'Är informationen för den här växten felaktig eller ofullständig? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Skötselverktyg\nför din växt',
    title: 'Våra verktyg',
    askBotanist: {
      subtitle: 'Få råd av en expert',
      title: 'Fråga botanisten',
    },
    lightMeter: {
      subtitle: 'Mät mängden ljus',
      title: 'Ljusmätare',
    },
    waterCalculator: {
      subtitle: 'Räkna ut hur mycket vatten dina växter behöver',
      title: 'Vattenkalkylator',
    },
  },
  plantTools: {
    askBotanist: 'Fråga en botanist',
    diseaseIdentifier: 'Sjukdomsidentifierare',
    lightMeter: 'Ljusmätare',
    mushroomIdentifier: 'Svampidentifierare',
    plantFinder: 'Växtsökare',
    plantIdentifier: 'Växtidentifierare',
    toxicityIdentifier: 'Toxicitetsidentifierare',
    treeIdentifier: 'Trädidentifierare',
    waterMeter: 'Vattenkalkylator',
    weedIdentifier: 'Ogräsidentifiering',
  },
  permissions: {
    cameraPermissionDescription:
      'Vi behöver åtkomst till kameran för att ta ett foto av växten och analysera bilden, så att arten kan identifieras',
    cameraPermissionTitle: 'Verdlet ber om åtkomst till din kamera',
    locationPermission: 'Appen behöver din plats för att hämta väderdata',
    openSettings: 'Öppna inställningar',
  },
  location: {
    unavailable: 'Platsen är inte tillgänglig',
  },
  auth: {
    alreadyHaveAccount: 'Har du redan ett konto?',
    confirmationText:
      'Genom att skapa ett konto samtycker jag till <0>sekretesspolicyn</0>, <1>användarvillkoren</1> och <2>prenumerationspolicyn</2>.',
    email: 'E-postadress',
    failedToAppleSignIn: 'Det gick inte att logga in med Apple',
    failedToFacebookSignIn: 'Det gick inte att logga in med Facebook',
    failedToGoogleSignIn: 'Det gick inte att logga in med Google',
    forgotPassword: 'Glömt lösenordet',
    fullName: 'Fullständigt namn',
    logIn: 'Logga in',
    login: 'Logga in',
    orContinueWith: 'eller fortsätt med',
    password: 'Lösenord',
    rePassword: 'Upprepa lösenordet',
    signUp: 'Registrera dig',
    showPassword: 'Visa lösenordet',
    signUpMotto: 'Alltid nära dina växter!',
    failedToLogin: 'Det gick inte att logga in',
    deleteAccount: {
      description:
        'Vi är verkligen ledsna över att du lämnar oss. Är du säker på att du vill radera ditt konto? När du har bekräftat försvinner dina uppgifter.',
      logInAgain: 'För att ta bort ditt konto måste du först logga in igen.',
      title: 'Ta bort konto',
      reason: {
        alert: {
          message: 'Är du säker på att du vill ta bort ditt konto? Det går inte att ångra.',
          title: 'Ta bort konto',
        },
        options: {
          '1': 'Motsvarade inte mina förväntningar',
          '2': 'Inte tillräckligt exakt',
          '3': 'Hittade ett bättre alternativ',
          '4': 'För få funktioner',
          '5': 'Svår att använda',
          '6': 'Problem med betalningar eller återbetalningar',
          '7': 'Annat',
        },
      },
    },
    resetPassword: {
      description:
        'Ange e-postadressen som du skapade ditt konto med. Vi skickar en länk så att du kan återställa lösenordet.',
      descriptionAfterSubmit:
        'Titta i din e-post efter en länk för att återställa lösenordet. Följ anvisningarna och välj ett nytt lösenord, så kommer du in igen.',
      sendLink: 'Skicka länk',
      title: 'Återställ lösenordet',
    },
    socials: {
      apple: 'Fortsätt med Apple',
      facebook: 'Fortsätt med Facebook',
      google: 'Fortsätt med Google',
      mail: 'Fortsätt med e-post',
    },
    validation: {
      agreementRequired: 'Var god och acceptera villkoren',
      emailAlreadyInUse: 'E-postadressen är upptagen!',
      emailInvalid: 'Var god ange en giltig e-postadress',
      emailRequired: 'E-postadress krävs',
      fullNameRequired: 'Var god ange ditt fullständiga namn',
      invalidEmail: 'E-postadressen är inte giltig',
      passwordMismatch: 'Lösenorden stämmer inte överens',
      passwordRequired: 'Lösenord krävs',
      userNotFound: 'E-postadressen är inte registrerad',
      weakPassword: 'Lösenordet är för svagt',
      wrongCredentials: 'E-postadressen eller lösenordet är fel',
    },
  },
  settings: {
    deleteAccount: 'Ta bort konto',
    faq: 'FAQ',
    feedback: 'Feedback',
    location: 'Plats',
    logout: 'Logga ut',
    notifications: 'Notiser',
    privacyPolicy: 'Sekretesspolicy',
    rateUs: 'Betygsätt oss',
    termsOfUse: 'Användarvillkor',
    userId: 'Användar-ID',
    userIdCopied: 'Användar-ID kopierat.',
    version: 'Version {{ version }}',
    faqSection: {
      section1: {
        description:
          'Ta fotot i bra ljus och håll växten väl inom bildramen - det kan vara en blomma, ett blad eller hela växten. Fotografera bara en art åt gången, för flera arter i samma bild kan ge fel svar. Undvik bilder som är mörka, överexponerade eller suddiga. Blev resultatet inte som du hoppades? Försök igen med de här tipsen i minnet.',
        title: 'Hur identifierar jag en växt?',
      },
      section2: {
        description:
          'Om du inte kan identifiera växten försök att använda ett annat foto.\nOBS: se till att växten syns tydligt och att den är i bildramen.\nFörsök att flytta till bättre belysning, där växten är helt i bildramen och syns tydligt.\nOm det fortfarande inte fungerar kan du söka växten manuellt genom vår växtsökning.',
        title: 'Min växt går inte att identifiera',
      },
      section3: {
        description:
          'Vår databas rymmer över 20 000 växtarter, från krukväxter och trädgårdsblommor till lavar och mossor. Verdlet identifierar också träd, buskar och suckulenter, så ta med appen på nästa promenad. En del växter saknar ännu en fullständig beskrivning eller skötselråd, men våra experter fyller på hela tiden. Om du har en fråga eller ett förslag, eller saknar en växt du tycker om, får du gärna skriva till oss på {{ contactAddress }}',
        title: 'Hur många växter kan Verdlet identifiera?',
      },
      section4: {
        description:
          'Fliken Uppgifter i Min trädgård visar vilka växter som behöver dig i dag och andra dagar. Slå på Automatiska påminnelser för en uppgift, så skickar Verdlet en push-notis till dig när det är dags.',
        title: 'Hur ser jag snabbt vilka växter som behöver mig?',
      },
      section5: {
        description: 'Du kan ändra skötselschemat på växtens sida eller på sidan med påminnelser.',
        title: 'Hur ändrar jag skötselschemat?',
      },
      section6: {
        description: 'Ge oss feedback så uppdaterar vi Verdlet enligt era önskemål',
        title: 'Jag saknar en funktion',
      },
    },
    signUpCard: {
      subtitle: 'Registrera dig eller Logga in om du\nredan har ett konto',
      title: 'Registrera dig',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Håll dina växter glada!',
    welcomeVerdlet: 'Välkommen till Verdlet',
  },
  identification: {
    switchCamera: 'Byt kamera',
    addPlantModal: {
      cameraSubtitle: 'Identifiera träd, växter m.m.',
      cameraTitle: 'Ta ett foto',
      gallerySubtitle: 'Ladda upp en bild på växten',
      galleryTitle: 'Välj från galleriet',
      title: 'Lägg till växt',
    },
    cameraFeatureType: {
      multiple: 'Flera',
      single: 'Identifiera',
    },
    disease: {
      askExpert: 'Fråga AI-botanisten',
      exploreDisease: 'Utforska sjukdomar',
      noResult: {
        resultCardTitle:
          'Hittar du inte sjukdomen som du letar efter?\nGå till <0>{{ redirectPageName }}</0> eller försök igen',
        subtitle: 'Inga träffar.\nProva en ny sökning.',
        title: 'Inga sjukdomar hittades',
      },
      search: {
        headerTitle: 'Vanliga problem',
        placeholder: 'Sök efter problem',
        redirectPageName: 'kameran',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identifiera igen',
      defaultSubtitle: 'Följ tipsen nedan för en bättre identifiering',
      defaultTitle: 'Inga identifieringsresultat',
      disease: 'Vi hittade inga sjukdomar',
      plant: 'Vi kunde inte identifiera din växt',
    },
    noResult: {
      redirectPageName: 'Sök',
      resultCardTitle:
        'Hittar du inte växten som du letar efter?\nGå till <0>{{ redirectPageName }}</0> eller försök igen',
      subtitle: 'Inget identifierades. Försök med ett nytt foto eller sök efter namn.',
      title: 'Inga identifieringsresultat',
    },
    scanTypes: {
      disease: 'Sjukdomsidentifierare',
      mushroom: 'Svamp',
      plant: 'Växtidentifierare',
      toxicity: 'Giftighet',
      tree: 'Träd',
      weed: 'Ogräs',
    },
    tips: {
      subtitle: 'Ge växten gott om plats i bildramen',
      title: 'Tips för identifiering',
      'unchecked-1': 'För nära',
      'unchecked-2': 'För långt bort',
      'unchecked-3': 'Flera arter',
    },
    tutorial: {
      multiple: {
        subtitle: 'Visa växten tydligt i varje foto, gärna från olika håll',
        title: 'Flera foton',
      },
      mushroom: {
        subtitle: 'Få med hela svampen i bilden, från hatt till fot',
        title: 'Identifiera svamp',
      },
      single: {
        subtitle: 'Placera växten i bildramen för att identifiera den och lära dig mer',
        title: 'Centrera din växt',
      },
    },
  },
  process: {
    description: 'Vi analyserar din växt med AI',
    step1: 'Analyserar bild',
    step2: 'Letar efter blad',
    step3: 'Identifierar växt',
    title: 'Vi skannar åt dig',
  },
  potentialResults: {
    dislike: 'Ogilla',
    feedbackQuestion: 'Är du nöjd med resultatet?',
    feedbackSubtitle: 'Tack för din feedback!',
    like: 'Gilla',
    subtitle: 'De {{ count }} närmaste växterna är listade',
    title: 'Möjliga resultat',
    questionnaire: {
      subtitle: 'Det hjälper oss att bli bättre',
      title: 'Skicka feedback',
      options: {
        '1': 'Min växt kunde inte identifieras.',
        '2': 'Jag hade väntat mig fler detaljer.',
        '3': 'Funktionen känns ofärdig.',
        '4': 'Det tog för lång tid.',
        '5': 'Inte värt prenumerationen.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Skötselkrav',
    pestsAndDisease: 'Skadedjur och sjukdomar',
    saveToMyGarden: 'Spara i min trädgård',
    scientificClassifications: 'Vetenskaplig klassificering',
    careGuide: {
      optimalCare: 'Optimal skötsel',
      plantCare: 'Växtskötsel',
    },
    careSettings: {
      allowLocation: 'Tillåt plats',
      allowLocationDescription:
        'Tillåt platsåtkomst i telefonens inställningar, så kan Verdlet notera var din växt står.',
      goToSettings: 'Gå till inställningar',
      plantGroup: 'Växtgrupp',
      remove: 'Ta bort den här växten',
      removeConfirmMessage: 'Är du säker på att du vill ta bort växten?',
      removeSuccess: 'Växten har tagits bort',
      retire: 'Pensionera växten',
      retireConfirmMessage: 'Är du säker på att du vill pensionera växten?',
      retireSuccess: 'Växten har pensionerats',
      schedule: 'Skötselschema',
      settings: 'Skötselinställningar',
      warningTitle: 'Varning',
      location: {
        subtitle: 'Var står din växt?',
        title: 'Växtens plats',
      },
      waterCalculator: {
        subtitle: 'Se hur mycket vatten den behöver',
        title: 'Vattenmängd',
      },
    },
    classificationsKeys: {
      class: 'Klass',
      family: 'Familj',
      genus: 'Släkte',
      order: 'Ordning',
      phylum: 'Stam',
    },
    notes: {
      editNote: 'Redigera anteckning',
      placeholder: 'Skriv din anteckning här',
      uploading: 'Din anteckning skapas',
      editNoteOptions: {
        deleteMessage: 'Är du säker på att du vill ta bort anteckningen?',
        deleteSuccess: 'Anteckningen har tagits bort',
        description: 'Välj en åtgärd',
      },
      empty: {
        subtitle:
          'Din växts historia har precis börjat.\nLägg till en anteckning för att spåra dess tillväxt och skötsel!',
        title: 'Inga anteckningar',
      },
    },
    pagerTitles: {
      careGuide: 'Skötselråd',
      plantInfo: 'Växtinfo',
      plantNotes: 'Anteckningar',
    },
    quickInfo: {
      title: 'Snabbinfo',
      sections: {
        depth: 'Djup',
        frost: 'Frost',
        germination: 'Groning',
        harvest: 'Skörd',
        matureHeight: 'Fullvuxen höjd',
        season: 'Säsong',
        soilPh: 'Jordens pH',
        spacing: 'Avstånd',
        sun: 'Sol',
        water: 'Vatten',
      },
    },
    saveToGarden: {
      success: 'Växten har lagts till i {{ groupName }}',
    },
    sections: {
      articles: 'Artiklar',
      culture: 'Odling',
      faq: 'FAQ',
      overview: 'Översikt',
      requirements: 'Krav',
    },
    toxicity: {
      nonToxic: 'Giftfri',
      poisonous: 'Giftig',
      poisonousToAnimals: 'Giftig för djur',
      poisonousToHumans: 'Giftig för människor',
      safe: 'Inte giftig',
      safeToAnimals: 'Säker för djur',
      safeToHumans: 'Säker för människor',
      toxic: 'Toxisk',
    },
    disclaimerCard: {
      content:
        'Uppgifter om giftighet kan innehålla fel. Använd inte Verdlet som enda källa och ät aldrig en växt utan att först fråga en expert.',
      title: 'Observera',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Vi diagnostiserade problemet utifrån dina foton, och resultatet kan vara fel. Kontrollera att växtens symptom verkligen stämmer innan du behandlar den.',
    subtitle: 'Sjukdomar',
    sections: {
      overview: 'Översikt',
    },
  },
  mushroomDetail: {
    disclaimer: 'Lita aldrig på en enda källa när du ska äta eller röra vid en svamp.',
    characteristics: {
      hymeniumattachment: 'Hymeniets fäste',
      hymeniumtype: 'Hymenietyp',
      mushroomcapshape: 'Hattform',
      mushroomecologicaltype: 'Ekologisk typ',
      sporeprintcolor: 'Sporavtryckets färg',
      stipecharacter: 'Fotens utseende',
      title: 'Egenskaper',
    },
    toxicity: {
      edibility: 'Ätlighet',
      notPoisonous: 'Säker',
      notSafeToEat: 'Inte ätlig',
      poisonous: 'Giftig',
      safeToEat: 'Ätlig',
      toxicity: 'Giftighet',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Den här identifieringen och säkerhetsinformationen är bara vägledande och kanske inte stämmer till 100 %. Ät, rör eller hantera aldrig en växt enbart på grund av det här resultatet. Låt alltid en kunnig expert bekräfta det innan du betraktar en växt som säker för människor, husdjur eller miljön.',
    disclaimerSafe:
      'Vi kan inte helt garantera att identifieringen och säkerhetsbedömningen är rätt, även om fotot verkar stämma perfekt. Låt en kunnig expert bekräfta dem innan du hanterar eller äter växten, eller låter någon annan komma i kontakt med den.',
  },
  myGarden: {
    allPlants: 'Alla mina växter',
    maxPlantCount:
      'Din grupp har nått det högsta antalet växter. Skapa en ny grupp eller ta bort växter ur gruppen',
    chooseGarden: {
      description: 'Gruppera dina växter efter plats eller skötselschema, så blir de lättare att ta hand om.',
      title: 'Välj en trädgård',
    },
    createGroup: {
      description: 'Skapa platser där dina plantor får stå och växa',
      inputPlaceholder: 'Gruppnamn',
      inputTitle: 'Skapa grupp',
      success: 'Skapade {{ groupName }}.',
      title: 'Skapa en ny grupp',
      errors: {
        alreadyExists: 'Gruppnamnet är upptaget!',
        maxGroupError:
          'Din trädgård har nått det högsta antalet grupper. Ta bort en grupp för att fortsätta.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Lägg till din första växt',
      description: 'Ta hand om dina växter, hitta skötselråd och se dem växa.',
      title: 'Din trädgård är tom',
    },
    emptyGroup: {
      addFirstPlant: 'Lägg till din första växt',
      description: 'Lägg till din första växt i gruppen för att komma igång.',
      title: 'Gruppen är tom',
    },
    groupOptions: {
      addNewPlant: 'Lägg till en ny växt i gruppen',
      description: 'Vad vill du göra i din trädgård?',
      editGroup: 'Ändra gruppnamn',
      editGroupName: {
        placeholder: 'Ange gruppnamn',
        success: 'Gruppnamnet har ändrats till {{ newGroupName }}',
        title: 'Ändra gruppnamn',
        error: {
          alreadyExists: 'Gruppnamnet är upptaget!',
        },
      },
      removeGroup: {
        success: 'Gruppen {{ groupName }} har tagits bort',
        title: 'Ta bort grupp',
        alert: {
          message: 'Är du säker på att du vill ta bort gruppen?',
          title: 'Varning',
        },
      },
    },
    groups: {
      addPlant: 'Lägg till växt',
      newGroup: 'Ny grupp',
      plants: 'växter',
      title: 'Grupp',
    },
    plantOptions: {
      changeGroup: 'Byt grupp',
      deletePlant: 'Ta bort växt',
      description: 'Vad vill du göra med din växt?',
      editName: {
        placeholder: 'Ange växtens namn',
        success: 'Växtnamnet har ändrats till {{ newPlantName }}',
        title: 'Ändra namn',
        error: {
          alreadyExists: 'Växtnamnet är upptaget!',
        },
      },
      removeFromGroup: {
        success: 'Växten har tagits bort',
        title: 'Ta bort från gruppen',
        alert: {
          message: 'Är du säker på att du vill ta bort växten?',
          title: 'Varning',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Vi sparar {{ plantName }} i din lista',
      title: 'Sparar växten',
    },
    snapHistory: {
      cancel: 'Avbryt',
      delete: 'Ta bort',
      deleteSuccess: 'Identifieringen har tagits bort.',
      deleteWarningMessage: 'Är du säker på att du vill ta bort identifieringen?',
      deleteWarningTitle: 'Varning',
      loading: 'Laddar tidigare bilder...',
      title: 'Bilder',
      noSnap: {
        buttonTitle: 'Identifiera växt',
        subtitle: 'Ta bilder av växterna omkring dig och lär känna dem.',
        title: 'Ingen bildhistorik',
      },
    },
    tabs: {
      garden: 'Min trädgård',
      history: 'Bildhistorik',
      tasks: 'Uppgifter',
    },
    tasks: {
      addFirstPlant: 'Lägg till din första växt',
      addFirstTask: 'Lägg till din första uppgift',
      addTask: 'Lägg till uppgift',
      nextTask: 'Nästa uppgift: {{date}}',
      noPlantDescription: 'Lägg till din första växt och sköt dina växtvårdsuppgifter dag för dag',
      noPlantTitle: 'Du har inga uppgifter',
      noTaskDescription: 'Så glömmer du aldrig att ta hand om dina växter',
      noTaskForThisDayDescription: 'Lägg till en skötselpåminnelse och ta hand om dina växter dag för dag',
      noTaskForThisDayTitle: 'Inga uppgifter den här dagen',
      noTaskForTodayDescription: 'Men du kan lägga till en ny eller se kommande uppgifter',
      noTaskForTodayTitle: 'Inga uppgifter idag',
      noTaskTitle: 'Skapa dina första uppgifter',
      tasksCompleted: 'Uppgifterna är slutförda.',
      todayCompleted: 'Slutfört idag',
      createTask: {
        autoReminders: 'Automatiska påminnelser',
        autoRemindersDescription: 'Påminn mig när växterna behöver skötsel',
        deleteTask: 'Ta bort uppgift',
        remindMeAbout: 'Påminn mig om',
        repeat: 'Upprepa',
        selectPlant: 'Välj växt',
        time: 'Tid',
        title: 'Skapa uppgift',
        reminders: {
          cutting: 'Beskärning',
          fertilizing: 'Gödning',
          misting: 'Vattensprayning',
          rotating: 'Rotering',
          watering: 'Vattning',
        },
        repeatTime: {
          days: 'Dagar',
          months: 'Månader',
          weeks: 'Veckor',
        },
      },
      editTask: {
        title: 'Ändra uppgift',
      },
    },
  },
  plantCare: {
    cutting: 'Beskär',
    fertilizing: 'Gödsla',
    misting: 'Spraya',
    rotating: 'Rotera',
    watering: 'Vattna',
  },
  vacationMode: {
    perfectForYou: 'Stannar växterna hemma när du åker på semester? Då är det här läget perfekt för dig!',
    tryItNow: 'Prova nu!',
    turnOff: 'Stäng av',
    turnOffVacationMode: 'Stäng av semesterläget',
    turnOffVacationModeDescription:
      'Semesterläget slutar {{ endDate }}. Är du säker på att du vill stänga av den?',
    vacationMode: 'Semesterläge',
    welcomeTo: 'Välkommen till',
    step1: {
      subtitle: 'Välj hur länge du är borta',
      title: 'STEG 1',
    },
    step2: {
      readyInMoment: 'Snart klart',
      subtitle: 'Kontrollera ditt växtvårdsschema',
      title: 'STEG 2',
      totalDays: 'Totalt antal dagar: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Njut av en bekymmersfri semester',
      modeSet: 'Semesterläge inställt!',
      subtitle: 'Dela schemat',
      title: 'STEG 3',
    },
  },
  notifications: {
    allow: 'Tillåt notiser',
    description:
      'Tillåt notiser så missar du ingen skötsel: vi påminner dig om vattning, gödning och annat som håller växterna friska.',
    title: 'Håll koll på dina påminnelser',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI-botanist',
    askBotanist: 'Fråga en botanist',
    bannerTitle: 'Få expertråd om växter direkt — styrt av AI, uppskattat av botanister.',
    camera: 'Kamera',
    chatExport: 'Exportera chatt',
    noImageUploadCredit:
      'Du har inga bilder kvar till chatten, så ditt foto skickas inte till AI-botanisten. Du kan fortfarande ställa din fråga i text.',
    photos: 'Foton',
    welcomeMessage:
      'Hej! Du kan fråga mig vad som helst om dina växter. Behöver du råd om vattning, solljus eller skadedjur? Jag hjälper dina växter att må bra.',
    attachmentError: {
      description: 'Var god ladda upp ett dokument på mindre än 10 MB',
      submit: 'Ladda upp igen',
      title: 'Ett fel uppstod',
    },
    card: {
      headerSubtitle: 'Fråga botanisten',
      headerTitle: 'Expertverktyg',
      subtitle: 'Få råd av en expert',
      title: 'Chatta obegränsat',
    },
    chat: {
      placeholder: 'Skriv något...',
    },
    exportError: {
      description: 'Det gick inte att exportera chatten',
      title: 'Ett fel uppstod',
    },
    inbox: {
      aiBotanist: 'AI-botanist',
      deleteAlert: 'Är du säker på att du vill radera chatten?',
      title: 'Min inkorg',
      empty: {
        subtitle: 'Dina samtal med AI visas här.',
        title: 'Inga chattar',
      },
    },
    newQuestion: {
      title: 'Ny fråga',
      titleLength: '3 till 40 tecken',
      fields: {
        email: {
          label: 'E-post',
          placeholder: 'Din e-post',
        },
        photos: {
          label: 'Foton',
        },
        plantType: {
          label: 'Växttyp',
          text: 'Välj',
        },
        question: {
          label: 'Fråga',
          placeholder: 'Din fråga',
        },
        title: {
          label: 'Rubrik',
          placeholder: 'Frågans rubrik',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Sök en växt',
    },
    sections: {
      category: 'Bläddra bland kategorier',
      gardeningTips: 'Trädgårdstips',
      harvest: 'Hemskörd',
      plantTools: 'Växtverktyg',
      suggestions: 'Förslag',
      trending: 'Populärt',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Sök växter, blommor, träd',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Dåliga grannar',
      companionPlants: 'Goda grannar',
      diseases: 'Sjukdomar',
      info: 'Info',
      nutrition: 'Näring',
      overview: 'Översikt',
      pests: 'Skadedjur',
      quickInfo: 'Snabbinfo',
      varieties: 'Sorter',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Gör quizet! >',
    sectionDescription: 'Är du en god botanist?',
    sectionTitle: 'Veckans quiz',
    unavailableTitle: 'Du har gjort klart quizet. På måndag kommer nästa.',
    wrongSubtitle: 'Kanske nästa gång...',
    wrongTitle: 'Oroa dig inte',
    intro: {
      banner: 'Quiz för vecka {{ week }}',
      subtitle: 'Quizet består av 3 frågor.',
      title: 'Välkommen till',
    },
    result: {
      description1: 'Du svarade {{ correctCount }}/{{ totalCount }} korrekt.',
      description2: 'Nästa gång har du säkert alla rätt.',
      subtitle: 'Veckans frågesport är klar',
    },
  },
  waterCalculator: {
    great: 'Toppen!',
    letsStart: 'Då börjar vi',
    search: {
      headerTitle: 'Populära växter',
    },
    step1: {
      subtitle: 'Svara på några frågor och se hur mycket vatten din växt behöver',
      title: 'Vattenkalkylator',
    },
    step2: {
      title: 'Välj var din växt står',
      area: {
        indoor: {
          subtitle: 'Vardagsrum, kök, sovrum etc.',
          title: 'Inomhus',
        },
        outdoor: {
          subtitle: 'Endast trädgård',
          title: 'Utomhus',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Jag vet inte',
      title: 'Ange luftfuktigheten runt växten',
    },
    step4: {
      dontKnowButtonTitle: 'Jag vet inte',
      title: 'Ange temperaturen runt växten',
    },
    step5: {
      dontKnowButtonTitle: 'Jag vet inte',
      title: 'Ange krukans diameter',
    },
    step6: {
      subtitle: 'P.S. Behovet beror på kruka, jord, ljus, årstid och plats.',
      title: 'Vatten till din växt',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Ändra filtren för att se fler resultat',
    noMatchingPlantsTitle: 'Inga matchande växter',
    title: 'Växtsökare',
    banner: {
      subtitle: 'Hitta växterna som passar dig!',
      title: 'Perfekt växt',
    },
    loading: {
      message: 'Skapar din växtlista...',
      title: 'Matchad växt',
    },
    result: {
      title: 'Matchad växt ({{ count }})',
    },
    sections: {
      plantType: 'Växttyp',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Aktuell nivå',
      helpText:
        'Ljusmätaren mäter hur starkt ljuset är där din växt står, med hjälp av kameran och dess exponeringsinställningar. Den skiljer dagsljus från konstgjort ljus genom färgtemperaturen och spektrumet. Växter uppfattar dem olika, eftersom de lever av en del av ljuset som våra ögon knappt märker. En lampa som du tycker är stark kan därför ge växten mycket mindre än ljuset från ett fönster. Mät bara medan det är ljust ute om du vill ha ett pålitligt värde.',
      label: 'Ljus',
      title: 'Använd ljusmätaren kl. 10.00 till 19.00 för bästa resultat.',
      state: {
        dark: 'Mörkt',
        fullSun: 'Full sol',
        partSun: 'Halvskugga',
        shade: 'Skugga',
      },
    },
  },
  onboarding: {
    hardRateText: 'Visa din kärlek genom att ge oss en recension på {{ storeName }}.',
    hardRateTitle: 'Hjälp oss att växa',
    getStartedLoginModal: {
      haveAccount: 'Jag har redan ett konto',
      title: 'Välkommen till Verdlet! Redo att utforska trädgårdsarbete?',
    },
    getStartedV2: {
      description: 'Identifiera <0>{{ moreThan }}</0> växter med 88% precision',
      descriptionStep2: '& få påminnelser i rätt tid!',
      highlightKey: 'över 3 000',
      title: 'Välkommen till Verdlet',
      titleStep2: 'Få hjälp med växtskötseln',
    },
    getStarted: {
      description: 'Identifiera <0>{{ moreThan }}</0> växter med 88% precision',
      highlightKey: 'över 3 000',
      title: 'Välkommen till Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Ta ett foto för att identifiera växten!',
      },
    },
    step2: {
      step2v1: {
        title: 'Få skötselråd för dina växter',
      },
    },
    step3: {
      step3v1: {
        title: 'Få skötselpåminnelser i rätt tid!',
      },
    },
    weed: {
      step1: {
        title: 'Förvandla din torra gräsmatta till en frodig!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Tryck här för att identifiera din första växt! Du kan använda växten som vi har förberett eller ta egna bilder',
    tooltipTapHere: 'Tryck här nu!',
    tooltipTitle: 'Identifiera din växt!',
    tooltipWhichPlant: 'Vill du veta vilken växt det är?',
    step1: {
      description:
        'Identifiera växten vi har förberett för dig för att se hur snabb och lättanvänd Verdlet är.',
      title: 'Vi har förberett en växt',
      tryExample: 'Prova med ett exempel',
      tryReal: 'Identifiera min egen växt',
    },
  },
};
