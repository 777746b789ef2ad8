/*
 * Supplies the Italian wording of the app's screens as one nested object, grouped by feature and
 * then by screen or dialog. The loader table in the locale index imports this module on demand
 * under the code "it" and hands back its single export, so nothing here runs before that import.
 * The dayjs import is there for its side effect alone: it registers Italian month and day names
 * with dayjs, so they arrive together with the texts. Registering does not switch dayjs to
 * Italian; a date still has to be formatted with the "it" locale selected.
 */
import 'dayjs/locale/it';

import type { TranslationSet } from './en';

/**
 * The loader reads this export by name, so renaming it means changing the locale index too. Keys
 * follow the shape from './en' and stay untranslated, including quoted ones such as 'ask-botanist'
 * and '1'; only values are Italian. Names inside double braces are filled in at run time and must
 * stay as they are, though they may move within the sentence: with correctCount 2 and totalCount
 * 3, description1 reads "Hai risposto 2/3 correttamente." Numbered tags such as <0>…</0> mark the
 * words to be wrapped, so each number must stay around the matching phrase, as with the three in
 * confirmationText. A \n is a deliberate line break.
 */
export const itTranslations: TranslationSet = {
  common: {
    add: 'Aggiungi',
    added: 'Aggiunta',
    appName: 'Verdlet',
    attention: 'Attenzione',
    back: 'Indietro',
    cancel: 'Annulla',
    close: 'Chiudi',
    complete: 'Completa',
    congratulations: 'Congratulazioni',
    continue: 'Continua',
    create: 'Crea',
    delete: 'Elimina',
    done: 'Fatto',
    edit: 'Modifica',
    error: 'Errore',
    every: 'Ogni',
    get: 'Apri',
    getStarted: 'Inizia',
    goToLearn: 'Scopri di più >',
    gotIt: 'Ho capito!',
    help: 'Aiuto',
    imageLoadError: "Impossibile caricare l'immagine.",
    loading: 'Caricamento',
    learnMore: 'Scopri di più',
    next: 'Avanti',
    notNow: 'Non ora',
    ok: 'Ok',
    question: 'Domanda',
    reset: 'Azzera',
    retake: 'Scatta di nuovo',
    save: 'Salva',
    select: 'Scegli',
    settings: 'Impostazioni',
    share: 'Condividi',
    showLess: 'Mostra meno',
    showMore: 'Mostra di più',
    skip: 'Salta',
    start: 'Inizia',
    submit: 'Invia',
    success: 'Eseguito',
    tryAgain: 'Riprova',
    tryAgainLater: 'Riprova più tardi',
    undo: 'Annulla',
    use: 'Usa',
    viewAll: 'Vedi tutto',
    warning: 'Attenzione',
    week: 'Settimana',
  },
  tabBarRoutes: {
    'ask-botanist': 'Chiedi al botanico',
    home: 'Home',
    'my-garden': 'Il mio giardino',
    profile: 'Profilo',
  },
  search: {
    placeholder: 'Cerca piante, fiori, alberi',
    noResult: {
      redirectPageName: 'Identifica pianta',
      resultCardTitle:
        'Non riesci a trovare la pianta che stai cercando?\nVai a <0>{{ redirectPageName }}</0>',
      subtitle: 'Non ci sono risultati per {{ query }}.\nProva con un’altra ricerca.',
      title: 'Nessun risultato',
    },
  },
  quickActions: {
    identify: 'Identifica pianta',
  },
  forceUpdate: {
    message:
      'Abbiamo lanciato una nuova e migliorata versione di Verdlet. Per sbloccare il pieno potenziale di Verdlet, aggiorna la tua versione attuale.',
    submit: 'Aggiorna ora',
    title: 'Aggiornamento richiesto',
  },
  offlineBlocker: {
    description: 'Sembra che ci sia un problema con la tua connessione. Controlla lo stato della tua rete',
    title: 'Sei offline',
  },
  maintenance: {
    subtitle:
      'A causa dell’elevato volume di traffico, Verdlet è temporaneamente non disponibile. Siamo al lavoro per ripristinarla al più presto. Grazie per la pazienza!',
    title: 'Manutenzione in corso',
  },
  errorBoundary: {
    description: 'Stiamo riscontrando un problema temporaneo. Per favore, riprova.',
    mailBody: 'Per favore, descrivi qui sotto il bug che hai riscontrato.',
    reportMailSubject: 'Segnalazione bug',
    sendMail: 'Invia e-mail',
    title: 'Ops! Si è verificato un errore',
    tryAgain: 'Riprova',
  },
  detail: {
    articles: 'Articoli',
  },
  letUsKnow: {
    redirectTitle: 'Facci sapere!',
    title: 'Le informazioni di questa pianta sono sbagliate o imprecise? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Strumenti\nper la pianta',
    title: 'I nostri strumenti',
    askBotanist: {
      subtitle: 'I consigli di un esperto',
      title: 'Chiedi al botanico',
    },
    lightMeter: {
      subtitle: "Misura quanta luce c'è",
      title: 'Misuratore di luce',
    },
    waterCalculator: {
      subtitle: 'Calcola quanta acqua serve alle tue piante',
      title: "Calcolo dell'acqua",
    },
  },
  plantTools: {
    askBotanist: 'Chiedi al botanico',
    diseaseIdentifier: 'Malattie',
    lightMeter: 'Misuratore di luce',
    mushroomIdentifier: 'Che fungo è?',
    plantFinder: 'Trova la pianta',
    plantIdentifier: 'Che pianta è?',
    toxicityIdentifier: 'Tossicità',
    treeIdentifier: 'Che albero è?',
    waterMeter: "Calcolo dell'acqua",
    weedIdentifier: 'Erbacce',
  },
  permissions: {
    cameraPermissionDescription:
      "L'accesso alla fotocamera è necessario per scattare una foto della pianta e analizzare l'immagine per identificarne la specie",
    cameraPermissionTitle: 'Verdlet vorrebbe accedere alla fotocamera',
    locationPermission: 'La nostra app deve poter accedere alla posizione per acquisire i dati meteo',
    openSettings: 'Apri Impostazioni',
  },
  location: {
    unavailable: 'Posizione non disponibile',
  },
  auth: {
    alreadyHaveAccount: 'Hai già un account?',
    confirmationText:
      "Accetto l'<0>Informativa sulla privacy</0>, i <1>Termini di servizio</1> e le <2>Condizioni di abbonamento</2>",
    email: 'Indirizzo email',
    failedToAppleSignIn: 'Impossibile accedere con Apple',
    failedToFacebookSignIn: 'Impossibile accedere con Facebook',
    failedToGoogleSignIn: 'Impossibile accedere con Google',
    forgotPassword: 'Password dimenticata',
    fullName: 'Nome e cognome',
    logIn: 'Accedi',
    login: 'Accedi',
    orContinueWith: 'oppure continua con',
    password: 'Password',
    rePassword: 'Ripeti la password',
    signUp: 'Registrati',
    showPassword: 'Mostra la password',
    signUpMotto: 'Sempre accanto alle tue piante!',
    deleteAccount: {
      description:
        'Ci dispiace davvero vederti andare via. Sei sicuro di voler eliminare il tuo account? Dopo la conferma, i tuoi dati andranno persi.',
      logInAgain: 'Per eliminare il tuo account, devi prima accedere di nuovo.',
      title: 'Elimina account',
      reason: {
        alert: {
          message: 'Sei sicuro di voler eliminare il tuo account? Questa azione non può essere annullata.',
          title: 'Elimina account',
        },
        options: {
          '1': 'Non è come mi aspettavo',
          '2': 'Non è abbastanza precisa',
          '3': "Ho trovato un'alternativa migliore",
          '4': 'Ha poche funzioni',
          '5': 'È difficile da usare',
          '6': 'Problemi con pagamenti o rimborsi',
          '7': 'Altro',
        },
      },
    },
    resetPassword: {
      description:
        "Inserisci l'indirizzo email con cui hai creato il tuo account. Ti invieremo un link per reimpostare la password.",
      descriptionAfterSubmit:
        "Controlla la tua email per un link di reimpostazione della password. Segui le istruzioni per impostare una nuova password e riottenere l'accesso.",
      sendLink: 'Invia il link',
      title: 'Reimposta la password',
    },
    socials: {
      apple: 'Continua con Apple',
      facebook: 'Continua con Facebook',
      google: 'Continua con Google',
      mail: "Continua con l'email",
    },
    validation: {
      agreementRequired: 'Per favore accetta i termini e le condizioni',
      emailAlreadyInUse: "L'email è già in uso!",
      emailInvalid: "Inserisci un'email valida",
      emailRequired: "L'email è obbligatoria",
      fullNameRequired: 'Per favore inserisci un nome completo',
      invalidEmail: "L'indirizzo email non è valido",
      passwordMismatch: 'Le password non corrispondono',
      passwordRequired: 'La password è richiesta',
      userNotFound: "L'email non è registrata",
      weakPassword: 'La password è troppo debole',
      wrongCredentials: "L'email o la password non sono corrette",
    },
  },
  settings: {
    deleteAccount: 'Elimina account',
    faq: 'FAQ',
    feedback: 'Feedback',
    location: 'Posizione',
    logout: 'Esci',
    notifications: 'Notifiche',
    privacyPolicy: 'Informativa sulla privacy',
    rateUs: 'Valutaci',
    termsOfUse: 'Termini di utilizzo',
    userId: 'ID utente',
    userIdCopied: 'ID utente copiato.',
    version: 'Versione {{ version }}',
    faqSection: {
      section1: {
        description:
          "Scatta la foto con una buona luce e tieni la pianta ben dentro l'inquadratura. Vanno bene i fiori, le foglie o la pianta intera. Fotografa una sola specie alla volta: se ce n'è più d'una, il risultato può essere sbagliato. Evita le immagini scure, sovraesposte o sfocate. Se il risultato non ti convince, riprova seguendo questi consigli.",
        title: 'Come si identifica una pianta?',
      },
      section2: {
        description:
          "Riprova con un'altra foto, magari da un'angolazione diversa.\nControlla che la pianta si veda bene e che sia l'unica nell'immagine.\nSpostati dove c'è più luce e allontanati finché la pianta non entra tutta nell'inquadratura.\nAncora niente? Puoi sempre trovare la tua pianta da te: basta scriverne il nome nella ricerca.",
        title: 'La mia pianta non viene riconosciuta',
      },
      section3: {
        description:
          "Il nostro database contiene oltre 20.000 specie, dalle piante d'appartamento e dai fiori da giardino ai muschi e ai licheni. Verdlet riconosce anche alberi, arbusti e piante grasse: portala con te alla prossima passeggiata. Ad alcune piante mancano ancora una descrizione completa o i consigli di cura, ma i nostri botanici ne aggiungono di continuo. Se hai una domanda o un suggerimento, o se non trovi una pianta che ami, scrivici a {{ contactAddress }}",
        title: 'Quante piante può identificare Verdlet?',
      },
      section4: {
        description:
          "In Il mio giardino, la scheda Attività mostra quali piante hanno bisogno di te oggi o in un altro giorno. Attiva Promemoria automatici in un'attività e, quando è il momento, ti arriva una notifica.",
        title: 'Come faccio a vedere subito quali piante hanno bisogno di me?',
      },
      section5: {
        description:
          'Puoi cambiare il calendario delle cure nella scheda della pianta o nella pagina dei promemoria.',
        title: 'Come cambio il calendario delle cure?',
      },
      section6: {
        description: 'Inviaci il tuo feedback e miglioreremo Verdlet secondo i tuoi desideri.',
        title: 'Mi manca una funzione',
      },
    },
    signUpCard: {
      subtitle: 'Registrati, oppure accedi\nse hai già un account',
      title: 'Registrati',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Rendi felici le tue piante!',
    welcomeVerdlet: 'Benvenuti su Verdlet',
  },
  identification: {
    switchCamera: 'Cambia fotocamera',
    addPlantModal: {
      cameraSubtitle: 'Identifica alberi, fiori e altro',
      cameraTitle: 'Scatta una foto',
      gallerySubtitle: 'Carica la foto di una pianta',
      galleryTitle: 'Scegli dalla galleria',
      title: 'Aggiungi pianta',
    },
    cameraFeatureType: {
      multiple: 'Più foto',
      single: 'Identifica',
    },
    disease: {
      askExpert: 'Chiedi al botanico AI',
      exploreDisease: 'Esplora le malattie',
      noResult: {
        resultCardTitle:
          'Non riesci a trovare la malattia che stai cercando?\nVai a <0>{{ redirectPageName }}</0> oppure riprova',
        subtitle: 'Non abbiamo trovato nulla.\nProva con un’altra ricerca.',
        title: 'Nessun risultato per malattie',
      },
      search: {
        headerTitle: 'Problemi comuni',
        placeholder: 'Cerca un problema',
        redirectPageName: 'Identifica malattia',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identifica nuovamente',
      defaultSubtitle: 'Utilizza i suggerimenti riportati di seguito per una migliore identificazione',
      defaultTitle: 'Nessun risultato di identificazione',
      disease: 'Non siamo riusciti a trovare alcuna malattia',
      plant: 'Non siamo riusciti a identificare la tua pianta',
    },
    noResult: {
      redirectPageName: 'Cerca',
      resultCardTitle:
        'Non riesci a trovare la pianta che stai cercando?\nVai a <0>{{ redirectPageName }}</0> oppure riprova',
      subtitle: 'Nessuna identificazione. Prova con un’altra foto o cerca per nome.',
      title: 'Nessun risultato di identificazione',
    },
    scanTypes: {
      disease: 'Malattia',
      mushroom: 'Fungo',
      plant: 'Pianta',
      toxicity: 'Tossicità',
      tree: 'Albero',
      weed: 'Erbaccia',
    },
    tips: {
      subtitle: "Lascia alla pianta abbastanza spazio nell'inquadratura",
      title: "Consigli per l'identificazione",
      'unchecked-1': 'Troppo vicino',
      'unchecked-2': 'Troppo lontano',
      'unchecked-3': 'Più specie',
    },
    tutorial: {
      multiple: {
        subtitle: 'Inquadra bene la pianta in ogni foto, da angolazioni diverse',
        title: 'Più foto',
      },
      mushroom: {
        subtitle: 'Inquadra il fungo intero, dal cappello al gambo',
        title: 'Identifica un fungo',
      },
      single: {
        subtitle: 'Inquadra la pianta per identificarla e saperne di più',
        title: 'Centra la pianta',
      },
    },
  },
  process: {
    description: 'La nostra AI sta osservando la tua pianta',
    step1: "Analisi dell'immagine",
    step2: 'Ricerca delle foglie',
    step3: 'Identificazione della pianta',
    title: 'Ci pensiamo noi',
  },
  potentialResults: {
    dislike: 'Non mi piace',
    feedbackQuestion: 'I risultati ti soddisfano?',
    feedbackSubtitle: 'Grazie per il feedback!',
    like: 'Mi piace',
    subtitle: 'Sono elencate le {{ count }} piante più simili',
    title: 'Possibili risultati',
    questionnaire: {
      subtitle: 'Ci aiuterai a migliorare',
      title: 'Invia feedback',
      options: {
        '1': 'Non ha riconosciuto la mia pianta.',
        '2': 'Mi aspettavo più dettagli.',
        '3': 'La funzione sembra incompleta.',
        '4': 'Mi aspettavo risultati più rapidi.',
        '5': "Non vale l'abbonamento.",
      },
    },
  },
  plantDetail: {
    careRequirements: 'Di cosa ha bisogno',
    pestsAndDisease: 'Parassiti e malattie',
    saveToMyGarden: 'Salva nel mio giardino',
    scientificClassifications: 'Classificazione scientifica',
    careGuide: {
      optimalCare: 'Cura ideale',
      plantCare: 'Cura della pianta',
    },
    careSettings: {
      allowLocation: 'Consenti la posizione',
      allowLocationDescription:
        "Consenti l'accesso alla posizione nelle impostazioni del telefono, così Verdlet può annotare dove si trova la tua pianta.",
      goToSettings: 'Vai alle impostazioni',
      plantGroup: 'Gruppo di piante',
      remove: 'Rimuovi questa pianta',
      removeConfirmMessage: 'Confermi di voler rimuovere la pianta?',
      removeSuccess: 'Pianta rimossa',
      retire: 'Escludi dal giardino',
      retireConfirmMessage: 'Confermi di voler escludere la pianta dal tuo giardino?',
      retireSuccess: 'Pianta esclusa',
      schedule: 'Calendario delle cure',
      settings: 'Impostazioni di cura',
      warningTitle: 'Attenzione',
      location: {
        subtitle: 'Dove si trova la tua pianta?',
        title: 'Posizione della pianta',
      },
      waterCalculator: {
        subtitle: 'Scopri quanta acqua le serve',
        title: "Quantità d'acqua",
      },
    },
    classificationsKeys: {
      class: 'Classe',
      family: 'Famiglia',
      genus: 'Genere',
      order: 'Ordine',
      phylum: 'Phylum',
    },
    notes: {
      editNote: 'Modifica nota',
      placeholder: 'Scrivi qui la tua nota',
      uploading: 'Stiamo creando la tua nota',
      editNoteOptions: {
        deleteMessage: 'Sei sicuro di voler eliminare questa nota?',
        deleteSuccess: 'Nota cancellata',
        description: 'Cosa vuoi fare?',
      },
      empty: {
        subtitle:
          'La storia della tua pianta è appena iniziata.\nAggiungi una nota per seguirne la crescita!',
        title: 'Nessuna nota',
      },
    },
    pagerTitles: {
      careGuide: 'Cure',
      plantInfo: 'Info',
      plantNotes: 'Note',
    },
    quickInfo: {
      title: 'In breve',
      sections: {
        depth: 'Profondità',
        frost: 'Gelo',
        germination: 'Germinazione',
        harvest: 'Raccolta',
        matureHeight: 'Altezza adulta',
        season: 'Stagione',
        soilPh: 'pH del terreno',
        spacing: 'Distanza',
        sun: 'Sole',
        water: 'Acqua',
      },
    },
    saveToGarden: {
      success: 'Pianta aggiunta a {{ groupName }}',
    },
    sections: {
      articles: 'Articoli',
      culture: 'Coltivazione',
      faq: 'FAQ',
      overview: 'Panoramica',
      requirements: 'Esigenze',
    },
    toxicity: {
      nonToxic: 'Non tossica',
      poisonous: 'Velenosa',
      poisonousToAnimals: 'Tossica per gli animali',
      poisonousToHumans: 'Tossica per le persone',
      safe: 'Non velenosa',
      safeToAnimals: 'Sicura per gli animali',
      safeToHumans: 'Sicura per le persone',
      toxic: 'Tossica',
    },
    disclaimerCard: {
      content:
        'Le informazioni sulla tossicità potrebbero contenere errori. Non usare Verdlet come unica fonte di informazione e non mangiare nessuna pianta senza consultare un esperto.',
      title: 'Attenzione',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Questa diagnosi si basa sulle foto che hai fornito e potrebbe essere sbagliata. Prima di curare la pianta, controlla che i suoi sintomi corrispondano davvero al problema indicato.',
    subtitle: 'Malattie',
    sections: {
      overview: 'Panoramica',
    },
  },
  mushroomDetail: {
    disclaimer: 'Non affidarti mai a una sola fonte prima di mangiare o toccare un fungo.',
    characteristics: {
      hymeniumattachment: "Attacco dell'imenio",
      hymeniumtype: 'Tipo di imenio',
      mushroomcapshape: 'Forma del cappello',
      mushroomecologicaltype: 'Tipo ecologico',
      sporeprintcolor: 'Colore delle spore',
      stipecharacter: 'Aspetto del gambo',
      title: 'Caratteristiche',
    },
    toxicity: {
      edibility: 'Commestibilità',
      notPoisonous: 'Sicuro',
      notSafeToEat: 'Non commestibile',
      poisonous: 'Velenoso',
      safeToEat: 'Commestibile',
      toxicity: 'Tossicità',
    },
  },
  toxicityDetail: {
    disclaimer:
      "Questa identificazione e le relative informazioni di sicurezza sono solo indicative e potrebbero non essere del tutto precise. Non mangiare, non toccare e non maneggiare mai una pianta basandoti solo su questo risultato. Chiedi sempre conferma a un esperto qualificato prima di considerarla sicura per le persone, gli animali o l'ambiente.",
    disclaimerSafe:
      'Non possiamo garantire del tutto che questa identificazione e il suo livello di sicurezza siano corretti, anche quando la foto sembra corrispondere alla perfezione. Chiedi conferma a un esperto qualificato prima di maneggiare o mangiare la pianta, o di lasciare che qualcuno vi entri in contatto.',
  },
  myGarden: {
    allPlants: 'Tutte le mie piante',
    maxPlantCount:
      'Il tuo gruppo ha raggiunto la quantità massima di piante. Crea un nuovo gruppo o rimuovi delle piante dal gruppo',
    chooseGarden: {
      description: 'Raggruppa le piante per luogo o per cure: gestirle sarà più facile.',
      title: 'Scegli un giardino',
    },
    createGroup: {
      description: 'Crea gli spazi in cui sistemare le tue piante e vederle crescere',
      inputPlaceholder: 'Nome del gruppo',
      inputTitle: 'Crea gruppo',
      success: '{{ groupName }} creato.',
      title: 'Crea un nuovo gruppo',
      errors: {
        alreadyExists: 'Il nome del gruppo è già utilizzato!',
        maxGroupError:
          'Il tuo giardino ha raggiunto il numero massimo di gruppi. Elimina un gruppo per continuare.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Aggiungi la prima pianta',
      description: 'Qui ti prendi cura delle tue piante, trovi consigli e le guardi crescere.',
      title: 'Il tuo giardino è vuoto',
    },
    emptyGroup: {
      addFirstPlant: 'Aggiungi la prima pianta',
      description: 'Per iniziare, aggiungi la prima pianta al gruppo.',
      title: 'Il gruppo è vuoto',
    },
    groupOptions: {
      addNewPlant: 'Aggiungi una pianta al gruppo',
      description: 'Cosa vuoi fare nel tuo giardino?',
      editGroup: 'Rinomina gruppo',
      editGroupName: {
        placeholder: 'Scrivi il nome del gruppo',
        success: 'Nome del gruppo cambiato in {{ newGroupName }}',
        title: 'Rinomina gruppo',
        error: {
          alreadyExists: 'Il nome del gruppo è già utilizzato!',
        },
      },
      removeGroup: {
        success: 'Il gruppo {{ groupName }} è stato rimosso',
        title: 'Elimina gruppo',
        alert: {
          message: 'Confermi di voler eliminare il gruppo?',
          title: 'Attenzione',
        },
      },
    },
    groups: {
      addPlant: 'Aggiungi pianta',
      newGroup: 'Nuovo gruppo',
      plants: 'piante',
      title: 'Gruppo',
    },
    plantOptions: {
      changeGroup: 'Cambia gruppo',
      deletePlant: 'Elimina pianta',
      description: 'Cosa vuoi fare con la tua pianta?',
      editName: {
        placeholder: 'Scrivi il nome della pianta',
        success: 'Nome della pianta cambiato in {{ newPlantName }}',
        title: 'Cambia nome',
        error: {
          alreadyExists: 'Il nome della pianta è già utilizzato!',
        },
      },
      removeFromGroup: {
        success: 'Pianta rimossa',
        title: 'Rimuovi dal gruppo',
        alert: {
          message: 'Confermi di voler rimuovere la pianta?',
          title: 'Attenzione',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Stiamo salvando {{ plantName }} nella tua lista',
      title: 'Salvataggio della pianta',
    },
    snapHistory: {
      cancel: 'Annulla',
      delete: 'Elimina',
      deleteSuccess: 'Identificazione eliminata.',
      deleteWarningMessage: 'Confermi di voler eliminare l’identificazione?',
      deleteWarningTitle: 'Attenzione',
      loading: 'Caricamento degli scatti precedenti...',
      title: 'Scatti',
      noSnap: {
        buttonTitle: 'Identifica pianta',
        subtitle: 'Fotografa le piante intorno a te per scoprire come si chiamano.',
        title: 'Ancora nessuno scatto',
      },
    },
    tabs: {
      garden: 'Il mio giardino',
      history: 'Scatti',
      tasks: 'Attività',
    },
    tasks: {
      addFirstPlant: 'Aggiungi la prima pianta',
      addFirstTask: 'Aggiungi la prima attività',
      addTask: 'Aggiungi attività',
      nextTask: 'Prossima attività: {{date}}',
      noPlantDescription: 'Aggiungi la tua prima pianta e prenditene cura giorno dopo giorno',
      noPlantTitle: 'Non hai nessuna attività',
      noTaskDescription: 'Così non dimenticherai mai di prenderti cura delle tue piante',
      noTaskForThisDayDescription:
        'Aggiungi un promemoria e prenditi cura delle tue piante giorno dopo giorno',
      noTaskForThisDayTitle: 'Nessuna attività in questo giorno',
      noTaskForTodayDescription: 'Puoi aggiungerne una o guardare le prossime',
      noTaskForTodayTitle: 'Nessuna attività per oggi',
      noTaskTitle: 'Crea le tue prime attività',
      tasksCompleted: 'Attività eseguite.',
      todayCompleted: 'Fatto per oggi',
      createTask: {
        autoReminders: 'Promemoria automatici',
        autoRemindersDescription: 'Avvisami quando è il momento di una cura',
        deleteTask: 'Elimina attività',
        remindMeAbout: 'Ricordami',
        repeat: 'Ripeti',
        selectPlant: 'Scegli una pianta',
        time: 'Ora',
        title: 'Crea attività',
        reminders: {
          cutting: 'Potatura',
          fertilizing: 'Concimazione',
          misting: 'Nebulizzazione',
          rotating: 'Rotazione',
          watering: 'Annaffiatura',
        },
        repeatTime: {
          days: 'Giorni',
          months: 'Mesi',
          weeks: 'Settimane',
        },
      },
      editTask: {
        title: 'Modifica attività',
      },
    },
  },
  plantCare: {
    cutting: 'Pota',
    fertilizing: 'Concima',
    misting: 'Nebulizza',
    rotating: 'Ruota',
    watering: 'Annaffia',
  },
  vacationMode: {
    perfectForYou: 'Vai in vacanza e le piante restano a casa? Questa modalità è perfetta per te!',
    tryItNow: 'Provala subito!',
    turnOff: 'Disattiva',
    turnOffVacationMode: 'Disattiva la modalità Vacanza',
    turnOffVacationModeDescription:
      'La modalità vacanza termina {{ endDate }}. Sei sicuro di volerla disattivare?',
    vacationMode: 'Modalità vacanza',
    welcomeTo: 'Ti presentiamo la',
    step1: {
      subtitle: 'Scegli per quanto starai via',
      title: 'PASSO 1',
    },
    step2: {
      readyInMoment: 'Pronto tra un attimo',
      subtitle: 'Controlla il calendario delle cure',
      title: 'PASSO 2',
      totalDays: 'Giorni totali: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Goditi la vacanza senza pensieri',
      modeSet: 'Modalità vacanza attiva!',
      subtitle: 'Condividi il calendario',
      title: 'PASSO 3',
    },
  },
  notifications: {
    allow: 'Consenti le notifiche',
    description:
      'Consenti le notifiche per non perdere nessuna cura: ti ricorderemo quando annaffiare, quando concimare e tutto ciò che serve a piante sane.',
    title: 'Non perdere nessun promemoria',
  },
  askBotanist: {
    aiChatHeaderTitle: 'Botanico AI',
    askBotanist: 'Chiedi al botanico',
    bannerTitle: "Consigli da esperto per le tue piante, subito: con l'AI, approvati dai botanici.",
    camera: 'Fotocamera',
    chatExport: 'Esporta chat',
    noImageUploadCredit:
      'Non hai più immagini per la chat, quindi la tua foto non sarà inviata al botanico AI. Puoi comunque fare la tua domanda per iscritto.',
    photos: 'Foto',
    welcomeMessage:
      'Ciao! Chiedimi quello che vuoi sulle tue piante. Dubbi su acqua, luce o parassiti? Sono qui per aiutarle a crescere rigogliose.',
    attachmentError: {
      description: 'Per favore carica un documento inferiore a 10 MB',
      submit: 'Carica di nuovo',
      title: 'Si è verificato un errore',
    },
    card: {
      headerSubtitle: 'Chiedi al botanico',
      headerTitle: 'Strumenti da esperti',
      subtitle: 'I consigli di un esperto',
      title: 'Chat senza limiti',
    },
    chat: {
      placeholder: 'Scrivi qualsiasi cosa...',
    },
    exportError: {
      description: 'Impossibile esportare la chat',
      title: 'Si è verificato un errore',
    },
    inbox: {
      aiBotanist: 'Botanico AI',
      deleteAlert: 'Sei sicuro di voler eliminare questa chat?',
      title: 'I miei messaggi',
      empty: {
        subtitle: "Qui troverai le tue conversazioni con l'AI.",
        title: 'Nessuna chat',
      },
    },
    newQuestion: {
      title: 'Nuova domanda',
      titleLength: 'Da 3 a 40 caratteri',
      fields: {
        email: {
          label: 'Email',
          placeholder: 'La tua email',
        },
        photos: {
          label: 'Foto',
        },
        plantType: {
          label: 'Tipo di pianta',
          text: 'Scegli',
        },
        question: {
          label: 'Domanda',
          placeholder: 'La tua domanda',
        },
        title: {
          label: 'Titolo',
          placeholder: 'Titolo della domanda',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Cerca una pianta',
    },
    sections: {
      category: 'Esplora per categoria',
      gardeningTips: 'Consigli di giardinaggio',
      harvest: "L'orto di casa",
      plantTools: 'Strumenti per le piante',
      suggestions: 'Suggerimenti',
      trending: 'Di tendenza',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Cerca piante, fiori, alberi',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Piante nemiche',
      companionPlants: 'Piante amiche',
      diseases: 'Malattie',
      info: 'Info',
      nutrition: 'Valori nutrizionali',
      overview: 'Panoramica',
      pests: 'Parassiti',
      quickInfo: 'In breve',
      varieties: 'Varietà',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Fai il quiz! >',
    sectionDescription: 'Quanto ne sai di botanica?',
    sectionTitle: 'Quiz della settimana',
    unavailableTitle: 'Hai completato il quiz. Il prossimo arriva lunedì.',
    wrongSubtitle: 'Magari la prossima volta...',
    wrongTitle: 'Non preoccuparti',
    intro: {
      banner: 'Quiz della settimana {{ week }}',
      subtitle: 'Questo quiz ha 3 domande.',
      title: 'Ti diamo il benvenuto',
    },
    result: {
      description1: 'Hai risposto {{ correctCount }}/{{ totalCount }} correttamente.',
      description2: 'Siamo sicuri che la prossima volta le indovinerai tutte.',
      subtitle: 'Quiz della settimana completato',
    },
  },
  waterCalculator: {
    great: 'Ottimo!',
    letsStart: 'Iniziamo',
    search: {
      headerTitle: 'Piante popolari',
    },
    step1: {
      subtitle: 'Rispondi a qualche domanda e scopri quanta acqua serve alla tua pianta',
      title: "Calcolo dell'acqua",
    },
    step2: {
      title: 'Dove si trova la tua pianta?',
      area: {
        indoor: {
          subtitle: 'Soggiorno, cucina, camera ecc.',
          title: 'In casa',
        },
        outdoor: {
          subtitle: 'Solo giardino',
          title: "All'aperto",
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Non lo so',
      title: "Quanta umidità c'è intorno alla pianta?",
    },
    step4: {
      dontKnowButtonTitle: 'Non lo so',
      title: "Che temperatura c'è intorno alla pianta?",
    },
    step5: {
      dontKnowButtonTitle: 'Non lo so',
      title: 'Qual è il diametro del vaso?',
    },
    step6: {
      subtitle: 'P.S. Il fabbisogno dipende da vaso, terreno, luce, stagione e luogo.',
      title: 'Acqua per la tua pianta',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Cambia i filtri per vedere più risultati',
    noMatchingPlantsTitle: 'Nessuna pianta trovata',
    title: 'Trova la pianta',
    banner: {
      subtitle: 'Scegli le piante perfette per te!',
      title: 'La pianta ideale',
    },
    loading: {
      message: 'Stiamo creando la tua lista di piante...',
      title: 'Pianta abbinata',
    },
    result: {
      title: 'Pianta abbinata ({{ count }})',
    },
    sections: {
      plantType: 'Tipo di pianta',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Livello attuale',
      helpText:
        'Il misuratore di luce rileva quanta luce riceve la tua pianta, grazie alla fotocamera e alle sue impostazioni di esposizione. Distingue la luce naturale da quella artificiale in base alla temperatura di colore e allo spettro. Le piante le percepiscono in modo diverso, perché vivono di una parte della luce che i nostri occhi notano appena. Una lampada che a te sembra forte può quindi dare a una pianta molto meno della luce di una finestra. Per una misura affidabile, usalo solo nelle ore di luce.',
      label: 'Luce',
      title: 'Per risultati più precisi, usa il misuratore dalle 10 alle 19.',
      state: {
        dark: 'Buio',
        fullSun: 'Pieno sole',
        partSun: "Mezz'ombra",
        shade: 'Ombra',
      },
    },
  },
  onboarding: {
    hardRateText: 'Dimostraci il tuo affetto con una recensione su {{ storeName }}.',
    hardRateTitle: 'Aiutaci a crescere',
    getStartedLoginModal: {
      haveAccount: 'Ho già un account',
      title: 'Benvenuti su Verdlet! Pronti a esplorare il giardinaggio?',
    },
    getStartedV2: {
      description: 'Identifica <0>{{ moreThan }}</0> piante con precisione 88%',
      descriptionStep2: 'e promemoria al momento giusto!',
      highlightKey: 'più di 3000',
      title: 'Benvenuti su Verdlet',
      titleStep2: 'Cura le tue piante',
    },
    getStarted: {
      description: 'Identifica <0>{{ moreThan }}</0> piante con precisione 88%',
      highlightKey: 'più di 3000',
      title: 'Benvenuti su Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Scatta una foto per identificare la pianta!',
      },
    },
    step2: {
      step2v1: {
        title: 'Ricevi guide alla cura delle piante',
      },
    },
    step3: {
      step3v1: {
        title: 'Ricevi promemoria al momento giusto!',
      },
    },
    weed: {
      step1: {
        title: 'Ridai vita al tuo prato secco!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Tocca qui per identificare la tua prima pianta! Usa quella che abbiamo preparato o scatta le tue foto',
    tooltipTapHere: 'Ora tocca qui!',
    tooltipTitle: 'Identifica la tua pianta!',
    tooltipWhichPlant: 'Vuoi sapere che pianta è?',
    step1: {
      description:
        'Identifica la pianta che abbiamo preparato per te per vedere quanto è rapida e facile Verdlet.',
      title: 'Abbiamo preparato una pianta',
      tryExample: 'Prova con un esempio',
      tryReal: 'Identifica la mia pianta',
    },
  },
};
