/*
 * Supplies the Norwegian Bokmål wording of the app's interface as one constant object, nested by
 * screen or feature, and registers the matching Day.js locale as a side effect of being loaded. No
 * logic runs here: a reader picks a text by its key path, and texts with double-brace slots need
 * their values filled in before display. The side-effect import binds no name, so it looks unused,
 * yet without it Day.js would not get its Norwegian month and day names from here. Loading a
 * Day.js locale this way only makes it available; it becomes active when a caller selects it.
 */
import 'dayjs/locale/nb';

import type { TranslationSet } from './en';

/**
 * The annotation makes the compiler reject a missing or misspelt key, so keys change together with
 * the shared type while the values stay free to differ. Names inside double braces are part of the
 * contract with the caller and must stay untranslated. Numbered tags such as <0> mark the span to
 * be styled or linked, so each pair must survive rewording, though it may move within the
 * sentence. For example, with moreThan set to the highlightKey text,
 * onboarding.getStarted.description reads "Identifiser mer enn 3000 planter med 88% nøyaktighet".
 * Keys such as '1' to '7' enumerate in ascending numeric order, whatever order they are written
 * in.
 */
export const nbTranslations: TranslationSet = {
  common: {
    add: 'Legg til',
    added: 'Lagt til',
    appName: 'Verdlet',
    attention: 'Obs',
    back: 'Tilbake',
    cancel: 'Avbryt',
    close: 'Lukk',
    complete: 'Fullfør',
    congratulations: 'Gratulerer',
    continue: 'Fortsett',
    create: 'Opprett',
    delete: 'Slett',
    done: 'Ferdig',
    edit: 'Rediger',
    error: 'Feil',
    every: 'Hver',
    get: 'Åpne',
    getStarted: 'Kom i gang',
    goToLearn: 'Lær mer >',
    gotIt: 'Skjønner!',
    help: 'Hjelp',
    imageLoadError: 'Kunne ikke laste inn bildet.',
    loading: 'Laster inn',
    learnMore: 'Les mer',
    next: 'Neste',
    notNow: 'Ikke nå',
    ok: 'Ok',
    question: 'Spørsmål',
    reset: 'Tilbakestill',
    retake: 'Ta på nytt',
    save: 'Lagre',
    select: 'Velg',
    settings: 'Innstillinger',
    share: 'Del',
    showLess: 'Vis mindre',
    showMore: 'Vis mer',
    skip: 'Hopp over',
    start: 'Start',
    submit: 'Send',
    success: 'Vellykket',
    tryAgain: 'Prøv igjen',
    tryAgainLater: 'Prøv igjen senere',
    undo: 'Angre',
    use: 'Bruk',
    viewAll: 'Vis alle',
    warning: 'Advarsel',
    week: 'Uke',
  },
  tabBarRoutes: {
    'ask-botanist': 'Spør botanikeren',
    home: 'Hjem',
    'my-garden': 'Min hage',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Søk planter, blomster, trær',
    noResult: {
      redirectPageName: 'Identifiser plante',
      resultCardTitle:
        'Finner du ikke planten du leter etter?\nGå til <0>{{ redirectPageName }}</0> eller prøv igjen',
      subtitle: 'Det var ingen resultater for {{ query }}.\nPrøv et nytt søk.',
      title: 'Ingen resultater',
    },
  },
  quickActions: {
    identify: 'Identifiser plante',
  },
  forceUpdate: {
    message:
      'Vi har lansert en ny og forbedret versjon av Verdlet. For å låse opp Verdlets fulle potensial, vennligst oppdater til den nyeste versjonen.',
    submit: 'Oppdater nå',
    title: 'Oppdatering nødvendig',
  },
  offlineBlocker: {
    description: 'Det ser ut til å være et problem med forbindelsen. Sjekk nettverket ditt',
    title: 'Du er offline',
  },
  maintenance: {
    subtitle:
      'Grunnet høy trafikk, er Verdlet midlertidig utilgjengelig. Vi arbeider hardt for å komme tilbake snart. Takk for din tålmodighet!',
    title: 'Vi holder på med vedlikehold',
  },
  errorBoundary: {
    description: 'Vi har et midlertidig problem. Prøv igjen.',
    mailBody: 'Beskriv feilen du støtte på nedenfor.',
    reportMailSubject: 'Feilrapport',
    sendMail: 'Send e-post',
    title: 'Oi sann! Det oppsto en feil',
    tryAgain: 'Prøv igjen',
  },
  detail: {
    articles: 'Artikler',
  },
  letUsKnow: {
    redirectTitle: 'Gi oss beskjed!',
    title: 'Er informasjonen om denne planten feil eller unøyaktig? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Verktøy for plantepleie',
    title: 'Våre verktøy',
    askBotanist: {
      subtitle: 'Få råd fra en ekspert',
      title: 'Spør botanikeren',
    },
    lightMeter: {
      subtitle: 'Mål hvor mye lys det er',
      title: 'Lysmåler',
    },
    waterCalculator: {
      subtitle: 'Finn ut hvor mye vann plantene trenger',
      title: 'Vannkalkulator',
    },
  },
  plantTools: {
    askBotanist: 'Spør botanikeren',
    diseaseIdentifier: 'Sykdomsidentifikator',
    lightMeter: 'Lysmåler',
    mushroomIdentifier: 'Soppidentifikator',
    plantFinder: 'Plantesøker',
    plantIdentifier: 'Planteidentifikasjon',
    toxicityIdentifier: 'Toksisitetsidentifikator',
    treeIdentifier: 'Treidentifikator',
    waterMeter: 'Vannkalkulator',
    weedIdentifier: 'Ugrasidentifikasjon',
  },
  permissions: {
    cameraPermissionDescription:
      'Kameraet brukes til å ta bilde av planten, så vi kan finne ut hvilken art det er',
    cameraPermissionTitle: 'Verdlet ber om tilgang til kameraet ditt',
    locationPermission: 'Vi trenger tilgang til posisjonen din for å vise været der du er',
    openSettings: 'Åpne innstillinger',
  },
  location: {
    unavailable: 'Beliggenhet ukjent',
  },
  auth: {
    alreadyHaveAccount: 'Har du allerede en konto?',
    confirmationText:
      'Ved å opprette en konto samtykker jeg til tjenestens <0>Personvernpolicy</0>, <1>Tjenestevilkår</1> og <2>Abonnementsvilkår</2>.',
    email: 'E-postadresse',
    failedToAppleSignIn: 'Kunne ikke logge inn med Apple',
    failedToFacebookSignIn: 'Kunne ikke logge inn med Facebook',
    failedToGoogleSignIn: 'Kunne ikke logge inn med Google',
    forgotPassword: 'Glemt passord',
    fullName: 'Fullt navn',
    logIn: 'Logg på',
    login: 'Pålogging',
    orContinueWith: 'eller fortsett med',
    password: 'Passord',
    rePassword: 'Gjenta passord',
    signUp: 'Opprett konto',
    showPassword: 'Vis passordet',
    signUpMotto: 'Bli med plantene dine for alltid!',
    failedToLogin: 'Kunne ikke logge inn',
    deleteAccount: {
      description:
        'Så trist at du vil forlate oss. Er du sikker på at du vil slette kontoen din? Når du bekrefter, blir alle dataene dine borte.',
      logInAgain: 'For å slette kontoen din må du først logge på igjen.',
      title: 'Slett konto',
      reason: {
        alert: {
          message: 'Er du sikker på at du vil slette kontoen din? Dette kan ikke angres.',
          title: 'Slett konto',
        },
        options: {
          '1': 'Levde ikke opp til forventningene',
          '2': 'Ikke nøyaktig nok',
          '3': 'Jeg har funnet et bedre alternativ',
          '4': 'For få funksjoner',
          '5': 'Vanskelig å finne frem eller bruke',
          '6': 'Problemer med betaling eller refusjon',
          '7': 'Annet',
        },
      },
    },
    resetPassword: {
      description:
        'Skriv inn e-postadressen du brukte da du opprettet kontoen. Vi sender deg en lenke for å tilbakestille passordet.',
      descriptionAfterSubmit:
        'Vi har sendt deg en e-post med en link for å tilbakestille passordet. Følg instruksjonene og velg et nytt passord, så er du inne igjen.',
      sendLink: 'Send lenke',
      title: 'Tilbakestill passord',
    },
    socials: {
      apple: 'Fortsett med Apple',
      facebook: 'Fortsett med Facebook',
      google: 'Fortsett med Google',
      mail: 'Fortsett med e-post',
    },
    validation: {
      agreementRequired: 'Vennligst godta vilkårene',
      emailAlreadyInUse: 'E-postadressen er allerede i bruk!',
      emailInvalid: 'Vennligst skriv inn en gyldig e-postadresse',
      emailRequired: 'E-post må fylles ut',
      fullNameRequired: 'Vennligst skriv inn fullt navn',
      invalidEmail: 'E-postadressen er ikke gyldig',
      passwordMismatch: 'Passordene er ikke like',
      passwordRequired: 'Passord må fylles ut',
      userNotFound: 'E-postadressen er ikke registrert',
      weakPassword: 'Passordet er for svakt',
      wrongCredentials: 'E-postadressen eller passordet er feil',
    },
  },
  settings: {
    deleteAccount: 'Slett konto',
    faq: 'OSS',
    feedback: 'Tilbakemelding',
    location: 'Sted',
    logout: 'Logg ut',
    notifications: 'Varsler',
    privacyPolicy: 'Personvern',
    rateUs: 'Vurder oss',
    termsOfUse: 'Bruksvilkår',
    userId: 'Bruker-ID',
    userIdCopied: 'Bruker-ID kopiert.',
    version: 'Versjon {{ version }}',
    faqSection: {
      section1: {
        description:
          'Ta bildet i godt lys, og sørg for at planten er godt innenfor rammen. Blomst, blad eller hele planten går like fint. Unngå flere arter i samme bilde - det kan føre til feilidentifisering. Styr unna bilder som er mørke, overeksponerte eller uskarpe. Ble ikke resultatet som du håpet, kan du prøve igjen med disse tipsene.',
        title: 'Hvordan identifiserer jeg en plante?',
      },
      section2: {
        description:
          'Hvis du ikke kan identifisere planten, kan du prøve å bruke et annet bilde.\nVær sikker på at planten er godt synlig og at det er den eneste planten på bildet.\nPrøv å flytte til bedre belysning, og sørg for at planten er helt i bildet og godt synlig.\nHvis det fortsatt ikke fungerer, kan du finne planten manuelt gjennom plantesøket vårt.',
        title: 'Planten min blir ikke identifisert',
      },
      section3: {
        description:
          'For øyeblikket finnes det over 20 000 plantearter i databasen vår, alt fra stueplanter og hageblomster til lav og moser. Du kan også bruke Verdlet til å identifisere trær, busker eller sukkulenter. Noen av plantene har ikke fullstendige beskrivelser og pleietips ennå, men våre beste blomstereksperter jobber med saken og fyller stadig på databasen med ny informasjon. Hvis du har spørsmål eller forslag til hvordan vi kan forbedre appen vår, er du velkommen til å kontakte oss på {{ contactAddress }}.',
        title: 'Hvor mange planter kan Verdlet identifisere?',
      },
      section4: {
        description:
          'Fanen Oppgaver i Min hage viser hvilke planter som trenger deg i dag og andre dager. Slå på Automatiske påminnelser for en oppgave, så sender Verdlet deg et push-varsel når det er på tide.',
        title: 'Hvordan ser jeg raskt hvilke planter som trenger meg?',
      },
      section5: {
        description: 'Du kan endre pleieplanen på plantens egen side eller blant påminnelsene.',
        title: 'Hvordan endrer jeg pleieplanen?',
      },
      section6: {
        description: 'Gi oss en tilbakemelding så vil vi oppdatere Verdlet etter dine ønsker',
        title: 'Jeg savner en funksjon',
      },
    },
    signUpCard: {
      subtitle: 'Opprett konto eller logg inn hvis du\nallerede har en konto',
      title: 'Opprett konto',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Hold plantene dine glade!',
    welcomeVerdlet: 'Velkommen til Verdlet',
  },
  identification: {
    switchCamera: 'Bytt kamera',
    addPlantModal: {
      cameraSubtitle: 'Identifiser trær, planter osv.',
      cameraTitle: 'Ta et bilde',
      gallerySubtitle: 'Last opp et bilde av planten',
      galleryTitle: 'Velg fra galleriet',
      title: 'Legg til plante',
    },
    cameraFeatureType: {
      multiple: 'Flere',
      single: 'Identifiser',
    },
    disease: {
      askExpert: 'Spør AI Botaniker',
      exploreDisease: 'Utforsk sykdommer',
      noResult: {
        resultCardTitle:
          'Finner du ikke sykdommen du leter etter?\nGå til <0>{{ redirectPageName }}</0> eller prøv igjen',
        subtitle: 'Ingen treff.\nPrøv et nytt søk.',
        title: 'Ingen sykdomsresultater',
      },
      search: {
        headerTitle: 'Vanlige problemer',
        placeholder: 'Søk etter problemer',
        redirectPageName: 'kameraet',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identifiser på nytt',
      defaultSubtitle: 'Følg tipsene nedenfor for et bedre resultat',
      defaultTitle: 'Ingen identifikasjonsresultater',
      disease: 'Vi fant ingen sykdommer',
      plant: 'Vi kunne ikke identifisere planten din',
    },
    noResult: {
      redirectPageName: 'Søk',
      resultCardTitle:
        'Finner du ikke planten du leter etter?\nGå til <0>{{ redirectPageName }}</0> eller prøv igjen',
      subtitle: 'Ingen treff. Prøv et annet bilde eller søk etter navn.',
      title: 'Ingen identifikasjonsresultater',
    },
    scanTypes: {
      disease: 'Sykdomsidentifikator',
      mushroom: 'Soppidentifikasjon',
      plant: 'Planteidentifikasjon',
      toxicity: 'Giftighetsidentifikasjon',
      tree: 'Treidentifikasjon',
      weed: 'Ugressidentifikasjon',
    },
    tips: {
      subtitle: 'Gi planten god plass i bildet',
      title: 'Tips til identifikasjon',
      'unchecked-1': 'For nært',
      'unchecked-2': 'For langt unna',
      'unchecked-3': 'Flere arter',
    },
    tutorial: {
      multiple: {
        subtitle: 'Ta bilder av planten fra flere kanter',
        title: 'Flere bilder',
      },
      mushroom: {
        subtitle: 'Gi soppen god plass i bildet',
        title: 'Identifiser sopp',
      },
      single: {
        subtitle: 'Plasser planten innenfor rammen for å identifisere den og lære mer',
        title: 'Sentrer planten din',
      },
    },
  },
  process: {
    description: 'Vi analyserer planten din med AI',
    step1: 'Analyserer bildet',
    step2: 'Sjekker blader',
    step3: 'Identifiserer plante',
    title: 'Vi skanner for deg',
  },
  potentialResults: {
    dislike: 'Liker ikke',
    feedbackQuestion: 'Er du fornøyd med resultatene?',
    feedbackSubtitle: 'Takk for tilbakemeldingen!',
    like: 'Liker',
    subtitle: '{{ count }} nærmeste planter er oppført',
    title: 'Mulige treff',
    questionnaire: {
      subtitle: 'Slik hjelper du oss å bli bedre',
      title: 'Send tilbakemelding',
      options: {
        '1': 'Planten min ble ikke identifisert.',
        '2': 'Jeg savner mer informasjon.',
        '3': 'Funksjonen virker uferdig.',
        '4': 'Det tok for lang tid.',
        '5': 'Ikke verdt abonnementet.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Pleiebehov',
    pestsAndDisease: 'Skadedyr og sykdommer',
    saveToMyGarden: 'Lagre i Min Hage',
    scientificClassifications: 'Vitenskapelig klassifisering',
    careGuide: {
      optimalCare: 'Optimal pleie',
      plantCare: 'Plantepleie',
    },
    careSettings: {
      allowLocation: 'Tillat posisjon',
      allowLocationDescription:
        'Gi Verdlet tilgang til posisjonen din i telefonens innstillinger, så noterer vi hvor planten står.',
      goToSettings: 'Gå til innstillinger',
      plantGroup: 'Plantegruppe',
      remove: 'Fjern denne planten',
      removeConfirmMessage: 'Er du sikker på at du vil fjerne planten?',
      removeSuccess: 'Plante fjernet',
      retire: 'Fjern planten',
      retireConfirmMessage: 'Er du sikker på at du vil fjerne planten?',
      retireSuccess: 'Plante fjernet',
      schedule: 'Pleieplan',
      settings: 'Pleieinnstillinger',
      warningTitle: 'Advarsel',
      location: {
        subtitle: 'Hvor står planten?',
        title: 'Planteplassering',
      },
      waterCalculator: {
        subtitle: 'Finn ut hvor mye vann den trenger',
        title: 'Vannmengde',
      },
    },
    classificationsKeys: {
      class: 'Klasse',
      family: 'Familie',
      genus: 'Slekt',
      order: 'Orden',
      phylum: 'Rekke',
    },
    notes: {
      editNote: 'Rediger notat',
      placeholder: 'Skriv notatet ditt her',
      uploading: 'Notatet ditt lagres',
      editNoteOptions: {
        deleteMessage: 'Er du sikker på at du vil slette dette notatet?',
        deleteSuccess: 'Merknad slettet',
        description: 'Hva vil du gjøre?',
      },
      empty: {
        subtitle: 'Plantens historie har så vidt begynt.\nLegg til et notat for å spore veksten og omsorgen!',
        title: 'Ingen merknader',
      },
    },
    pagerTitles: {
      careGuide: 'Pleieråd',
      plantInfo: 'Om planten',
      plantNotes: 'Plantenotater',
    },
    quickInfo: {
      title: 'Hurtiginfo',
      sections: {
        depth: 'Dybde',
        frost: 'Frost',
        germination: 'Spiring',
        harvest: 'Høsting',
        matureHeight: 'Full høyde',
        season: 'Sesong',
        soilPh: 'Jord-pH',
        spacing: 'Avstand',
        sun: 'Sol',
        water: 'Vann',
      },
    },
    saveToGarden: {
      success: 'Plante lagt til {{ groupName }}',
    },
    sections: {
      articles: 'Artikler',
      culture: 'Dyrking',
      faq: 'OSS',
      overview: 'Oversikt',
      requirements: 'Krav',
    },
    toxicity: {
      nonToxic: 'Ikke-giftig',
      poisonous: 'Giftig',
      poisonousToAnimals: 'Giftig for dyr',
      poisonousToHumans: 'Giftig for mennesker',
      safe: 'Ikke giftig',
      safeToAnimals: 'Trygg for dyr',
      safeToHumans: 'Trygg for mennesker',
      toxic: 'Giftig',
    },
    disclaimerCard: {
      content:
        'Opplysninger om giftighet kan inneholde feil. Ikke bruk Verdlet som eneste kilde, og spis aldri en plante uten å spørre en fagperson først.',
      title: 'Obs',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Diagnosen bygger på bildene dine og kan være feil. Sjekk at symptomene virkelig stemmer med det diagnostiserte problemet før du behandler planten.',
    subtitle: 'Sykdommer',
    sections: {
      overview: 'Oversikt',
    },
  },
  mushroomDetail: {
    disclaimer: 'Stol aldri på bare én kilde når du vurderer å spise eller ta på en sopp.',
    characteristics: {
      hymeniumattachment: 'Skivefeste',
      hymeniumtype: 'Hymenietype',
      mushroomcapshape: 'Hattform',
      mushroomecologicaltype: 'Økologisk type',
      sporeprintcolor: 'Farge på sporepulver',
      stipecharacter: 'Stilkens kjennetegn',
      title: 'Kjennetegn',
    },
    toxicity: {
      edibility: 'Spiselighet',
      notPoisonous: 'Trygg',
      notSafeToEat: 'Ikke spiselig',
      poisonous: 'Giftig',
      safeToEat: 'Spiselig',
      toxicity: 'Giftighet',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Identifikasjonen og opplysningene om giftighet er kun veiledende og ikke alltid 100 % nøyaktige. Du må aldri spise, ta på eller på andre måter håndtere en plante bare på grunnlag av dette resultatet. La alltid en fagperson bekrefte det før du regner planten som trygg for mennesker, dyr eller miljøet.',
    disclaimerSafe:
      'Vi kan ikke garantere at identifikasjonen og vurderingen av giftighet stemmer, selv når bildet ser ut til å passe perfekt. La en fagperson bekrefte begge deler før du tar på eller spiser planten, eller lar andre komme i kontakt med den.',
  },
  myGarden: {
    allPlants: 'Alle plantene mine',
    maxPlantCount: 'Gruppen har nådd maks antall planter. Opprett en ny gruppe eller fjern planter fra denne',
    chooseGarden: {
      description: 'Grupper plantene etter sted eller pleieplan, så får du bedre oversikt.',
      title: 'Velg en hage',
    },
    createGroup: {
      description: 'Lag steder der plantene dine kan stå og vokse',
      inputPlaceholder: 'Gruppenavn',
      inputTitle: 'Opprett gruppe',
      success: 'Opprettet {{ groupName }}.',
      title: 'Opprett ny gruppe',
      errors: {
        alreadyExists: 'Gruppenavnet er allerede i bruk!',
        maxGroupError: 'Hagen din har nådd maks antall grupper. Slett en gruppe for å fortsette.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Legg til første plante',
      description: 'Her steller du plantefamilien din, finner pleietips og ser plantene vokse.',
      title: 'Hagen din er tom',
    },
    emptyGroup: {
      addFirstPlant: 'Legg til første plante',
      description: 'Legg til den første planten for å komme i gang.',
      title: 'Gruppen er tom',
    },
    groupOptions: {
      addNewPlant: 'Legg til ny plante i gruppen',
      description: 'Hva vil du gjøre med hagen din?',
      editGroup: 'Rediger gruppenavn',
      editGroupName: {
        placeholder: 'Skriv inn gruppenavn',
        success: 'Gruppenavn endret til {{ newGroupName }}',
        title: 'Rediger gruppenavn',
        error: {
          alreadyExists: 'Gruppenavnet er allerede i bruk!',
        },
      },
      removeGroup: {
        success: 'Gruppe {{ groupName }} er fjernet',
        title: 'Slett gruppe',
        alert: {
          message: 'Er du sikker på at du vil slette denne gruppen?',
          title: 'Advarsel',
        },
      },
    },
    groups: {
      addPlant: 'Legg til plante',
      newGroup: 'Ny gruppe',
      plants: 'planter',
      title: 'Gruppe',
    },
    plantOptions: {
      changeGroup: 'Bytt gruppe',
      deletePlant: 'Slett plante',
      description: 'Hva vil du gjøre med planten din?',
      editName: {
        placeholder: 'Skriv inn plantenavn',
        success: 'Plantenavn endret til {{ newPlantName }}',
        title: 'Rediger navn',
        error: {
          alreadyExists: 'Plantenavnet er allerede i bruk!',
        },
      },
      removeFromGroup: {
        success: 'Plante fjernet',
        title: 'Fjern fra gruppen',
        alert: {
          message: 'Er du sikker på at du vil fjerne planten?',
          title: 'Advarsel',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Vi lagrer {{ plantName }} på listen din',
      title: 'Lagrer planten',
    },
    snapHistory: {
      cancel: 'Avbryt',
      delete: 'Slett',
      deleteSuccess: 'Identifikasjon slettet.',
      deleteWarningMessage: 'Er du sikker på at du vil slette identifikasjonen?',
      deleteWarningTitle: 'Advarsel',
      loading: 'Laster inn forrige bilder...',
      title: 'Bilder',
      noSnap: {
        buttonTitle: 'Identifiser plante',
        subtitle: 'Ta bilder av planter rundt deg og finn ut hva de heter.',
        title: 'Ingen bildehistorikk',
      },
    },
    tabs: {
      garden: 'Min hage',
      history: 'Bildehistorikk',
      tasks: 'Oppgaver',
    },
    tasks: {
      addFirstPlant: 'Legg til første plante',
      addFirstTask: 'Legg til første oppgave',
      addTask: 'Legg til oppgave',
      nextTask: 'Neste oppgave: {{date}}',
      noPlantDescription: 'Legg til din første plante og kom i gang med det daglige stellet',
      noPlantTitle: 'Du har ingen oppgaver',
      noTaskDescription: 'Da husker du alltid å ta vare på plantene dine',
      noTaskForThisDayDescription: 'Legg til en påminnelse og hold det daglige stellet i gang',
      noTaskForThisDayTitle: 'Ingen oppgaver denne dagen',
      noTaskForTodayDescription: 'Men du kan legge til en ny eller se hva som kommer',
      noTaskForTodayTitle: 'Ingen oppgaver i dag',
      noTaskTitle: 'Lag dine første oppgaver',
      tasksCompleted: 'Oppgaver fullført.',
      todayCompleted: 'Fullført i dag',
      createTask: {
        autoReminders: 'Automatiske påminnelser',
        autoRemindersDescription: 'Varsle meg om pleiepåminnelser',
        deleteTask: 'Slett oppgave',
        remindMeAbout: 'Påminn meg om',
        repeat: 'Gjenta',
        selectPlant: 'Velg plante',
        time: 'Tid',
        title: 'Opprett oppgave',
        reminders: {
          cutting: 'Beskjæring',
          fertilizing: 'Gjødning',
          misting: 'Dusjing',
          rotating: 'Rotering',
          watering: 'Vanning',
        },
        repeatTime: {
          days: 'Dager',
          months: 'Måneder',
          weeks: 'Uker',
        },
      },
      editTask: {
        title: 'Rediger oppgave',
      },
    },
  },
  plantCare: {
    cutting: 'Beskjær',
    fertilizing: 'Gjødsel',
    misting: 'Dusj',
    rotating: 'Roter',
    watering: 'Vann',
  },
  vacationMode: {
    perfectForYou: 'Skal du på ferie uten plantene dine? Da er denne modusen perfekt for deg!',
    tryItNow: 'Prøv den nå!',
    turnOff: 'Slå av',
    turnOffVacationMode: 'Slå av feriemodus',
    turnOffVacationModeDescription: 'Feriemodus slutter {{ endDate }}. Er du sikker på at du vil slå den av?',
    vacationMode: 'Feriemodus',
    welcomeTo: 'Velkommen til',
    step1: {
      subtitle: 'Velg hvor lenge du er borte',
      title: 'TRINN 1',
    },
    step2: {
      readyInMoment: 'Klar om et øyeblikk',
      subtitle: 'Se over pleieplanen for plantene dine',
      title: 'TRINN 2',
      totalDays: 'Totalt antall dager: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Nyt en bekymringsfri ferie',
      modeSet: 'Feriemodus er på!',
      subtitle: 'Del planen',
      title: 'TRINN 3',
    },
  },
  notifications: {
    allow: 'Tillat varsler',
    description:
      'Slå på varsler, så glemmer du verken vanning, gjødsling eller andre viktige oppgaver som holder plantene friske.',
    title: 'Hold styr på påminnelsene',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI-botaniker',
    askBotanist: 'Spør botanikeren',
    bannerTitle: 'Få ekspertråd om plantene dine øyeblikkelig—drevet av AI, anerkjent av botanikere.',
    camera: 'Kamera',
    chatExport: 'Eksporter Chat',
    noImageUploadCredit:
      'Du har ingen bilder igjen til chatten, så bildet ditt blir ikke sendt til AI-botanikeren. Du kan fortsatt stille spørsmålet ditt skriftlig.',
    photos: 'Bilder',
    welcomeMessage:
      'Hei! Spør meg om alt du lurer på om plantene dine. Trenger du tips om vanning, lys eller skadedyr? Jeg hjelper deg gjerne, så plantene trives.',
    attachmentError: {
      description: 'Vennligst last opp et dokument på under 10 MB',
      submit: 'Last opp på nytt',
      title: 'Det oppsto en feil',
    },
    card: {
      headerSubtitle: 'Spør botanikeren',
      headerTitle: 'Ekspertverktøy',
      subtitle: 'Få råd fra en ekspert',
      title: 'Chatbot uten grenser',
    },
    chat: {
      placeholder: 'Skriv noe...',
    },
    exportError: {
      description: 'Kunne ikke eksportere chatten',
      title: 'Det oppsto en feil',
    },
    inbox: {
      aiBotanist: 'AI-botaniker',
      deleteAlert: 'Er du sikker på at du vil slette denne chatten?',
      title: 'Min innboks',
      empty: {
        subtitle: 'Når du snakker med AI, dukker samtalene opp her.',
        title: 'Ingen chatter',
      },
    },
    newQuestion: {
      title: 'Nytt spørsmål',
      titleLength: '3 til 40 tegn',
      fields: {
        email: {
          label: 'E-post',
          placeholder: 'E-postadressen din',
        },
        photos: {
          label: 'Bilder',
        },
        plantType: {
          label: 'Type',
          text: 'Velg',
        },
        question: {
          label: 'Spørsmål',
          placeholder: 'Spørsmålet ditt',
        },
        title: {
          label: 'Tittel',
          placeholder: 'Tittel på spørsmålet',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Søk etter en plante',
    },
    sections: {
      category: 'Bla i kategorier',
      gardeningTips: 'Hagetips',
      harvest: 'Hjemmehøsting',
      plantTools: 'Planteverktøy',
      suggestions: 'Forslag',
      trending: 'Populært nå',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Søk planter, blomster, trær',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Dårlige naboer',
      companionPlants: 'Gode naboer',
      diseases: 'Sykdommer',
      info: 'Info',
      nutrition: 'Næring',
      overview: 'Oversikt',
      pests: 'Skadedyr',
      quickInfo: 'Hurtiginfo',
      varieties: 'Sorter',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Ta quizen! >',
    sectionDescription: 'Er du en god botaniker?',
    sectionTitle: 'Ukentlig quiz',
    unavailableTitle: 'Du har tatt ukens quiz. Den neste kommer på mandag.',
    wrongSubtitle: 'Kanskje neste gang...',
    wrongTitle: 'Ta det med ro',
    intro: {
      banner: 'Quiz for uke {{ week }}',
      subtitle: 'Denne quizen består av 3 spørsmål.',
      title: 'Velkommen til',
    },
    result: {
      description1: 'Du svarte {{ correctCount }}/{{ totalCount }} riktig.',
      description2: 'Neste gang får du garantert alt riktig.',
      subtitle: 'Ukens quiz er fullført',
    },
  },
  waterCalculator: {
    great: 'Flott!',
    letsStart: 'Kom i gang',
    search: {
      headerTitle: 'Populære planter',
    },
    step1: {
      subtitle: 'Svar på noen spørsmål og finn ut hvor mye vann planten trenger',
      title: 'Vannkalkulator',
    },
    step2: {
      title: 'Velg hvor planten din står',
      area: {
        indoor: {
          subtitle: 'Stue, kjøkken, soverom osv.',
          title: 'Innendørs',
        },
        outdoor: {
          subtitle: 'Bare hage',
          title: 'Utendørs',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Jeg vet ikke',
      title: 'Angi luftfuktigheten rundt planten',
    },
    step4: {
      dontKnowButtonTitle: 'Jeg vet ikke',
      title: 'Angi temperaturen rundt planten',
    },
    step5: {
      dontKnowButtonTitle: 'Jeg vet ikke',
      title: 'Angi pottens diameter',
    },
    step6: {
      subtitle: 'P.S. Vannbehovet avhenger av potte, jord, lys, årstid og sted.',
      title: 'Så mye trenger planten din',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Prøv å endre filtrene for å se flere resultater',
    noMatchingPlantsTitle: 'Ingen matchende planter',
    title: 'Plantefinner',
    banner: {
      subtitle: 'Finn plantene som passer for deg!',
      title: 'Den perfekte planten',
    },
    loading: {
      message: 'Oppretter plantelisten din...',
      title: 'Matchet plante',
    },
    result: {
      title: 'Matchet plante ({{ count }})',
    },
    sections: {
      plantType: 'Plantetype',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Nivå nå',
      helpText:
        'Lysmåleren viser hvor sterkt lyset er der planten din står. Den bruker kameraet og eksponeringen til å måle, og skiller dagslys fra kunstig lys på fargetemperatur og spektrum. For plantene er det stor forskjell, for de lever av deler av lyset som øynene våre knapt merker. En lampe som virker sterk for deg, kan derfor gi planten mye mindre å vokse på enn lyset fra vinduet. Mål bare mens det er dagslys, så kan du stole på resultatet.',
      label: 'Lys',
      title: 'Bruk lysmåleren fra kl. 10:00 til kl. 19:00 for et mest mulig nøyaktig resultat.',
      state: {
        dark: 'Mørkt',
        fullSun: 'Full sol',
        partSun: 'Halvskygge',
        shade: 'Skygge',
      },
    },
  },
  onboarding: {
    hardRateText: 'Vis din kjærlighet ved å gi oss en vurdering på {{ storeName }}.',
    hardRateTitle: 'Hjelp oss å vokse',
    getStartedLoginModal: {
      haveAccount: 'Jeg har allerede en konto',
      title: 'Velkommen til Verdlet! Klar til å utforske hagearbeid?',
    },
    getStartedV2: {
      description: 'Identifiser <0>{{ moreThan }}</0> planter med 88% nøyaktighet',
      descriptionStep2: '& få pleiepåminnelser i tide!',
      highlightKey: 'mer enn 3000',
      title: 'Velkommen til Verdlet',
      titleStep2: 'Få hjelp til plantepleien',
    },
    getStarted: {
      description: 'Identifiser <0>{{ moreThan }}</0> planter med 88% nøyaktighet',
      highlightKey: 'mer enn 3000',
      title: 'Velkommen til Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Ta et bilde for å identifisere planten!',
      },
    },
    step2: {
      step2v1: {
        title: 'Få pleieråd til plantene dine',
      },
    },
    step3: {
      step3v1: {
        title: 'Få nødvendige påminnelser!',
      },
    },
    weed: {
      step1: {
        title: 'Gjør den tørre plenen frodig og grønn!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Trykk her for å identifisere din første plante! Bruk planten vi har klar, eller ta egne bilder',
    tooltipTapHere: 'Trykk her nå!',
    tooltipTitle: 'Identifiser planten din!',
    tooltipWhichPlant: 'Vil du vite hvilken plante det er?',
    step1: {
      description: 'Identifiser planten vi har forberedt for deg for å se hvor raskt og enkelt Verdlet er.',
      title: 'Vi har en plante klar til deg',
      tryExample: 'Prøv med et eksempel',
      tryReal: 'Identifiser min egen plante',
    },
  },
};
