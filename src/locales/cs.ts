/*
 * Holds the Czech texts of the app as one nested object, grouped by feature. Code asks for them by
 * key, as in `waterCalculator:step3.title`, where the part before the colon is a top-level group
 * and the rest is the path inside it. The import above the texts is there for its side effect: it
 * registers Czech month and weekday names with dayjs, but doesn't make Czech the active language,
 * which has to be chosen separately.
 */
import 'dayjs/locale/cs';

import type { TranslationSet } from './en';

/**
 * The type comes from the English set, so a required key that is missing here, or one unknown
 * there, fails the type check. What the compiler may not catch is inside the strings. Names in
 * double braces, such as `{{ groupName }}`, are filled in by the caller and must stay
 * untranslated. Numbered tags such as `<0>…</0>` mark the parts that the caller renders specially;
 * the words in them may change and move within the sentence, but the numbers must keep their
 * meaning, as with the three links in `auth.confirmationText`. `\n` is a deliberate line break.
 */
export const csTranslations: TranslationSet = {
  common: {
    add: 'Přidat',
    added: 'Přidáno',
    appName: 'Verdlet',
    attention: 'Pozor',
    back: 'Zpět',
    cancel: 'Zrušit',
    close: 'Zavřít',
    complete: 'Dokončit',
    congratulations: 'Gratulujeme',
    continue: 'Pokračovat',
    create: 'Vytvořit',
    delete: 'Odstranit',
    done: 'Hotovo',
    edit: 'Upravit',
    error: 'Chyba',
    every: 'Každé',
    get: 'Otevřít',
    getStarted: 'Začít',
    goToLearn: 'Zjistěte více',
    gotIt: 'Rozumím!',
    help: 'Nápověda',
    imageLoadError: 'Obrázek se nepodařilo načíst.',
    loading: 'Načítání',
    learnMore: 'Více informací',
    next: 'Další',
    notNow: 'Teď ne',
    ok: 'OK',
    question: 'Otázka',
    reset: 'Vymazat',
    retake: 'Vyfotit znovu',
    save: 'Uložit',
    select: 'Vybrat',
    settings: 'Nastavení',
    share: 'Sdílet',
    showLess: 'Zobrazit méně',
    showMore: 'Zobrazit více',
    skip: 'Přeskočit',
    start: 'Start',
    submit: 'Odeslat',
    success: 'Hotovo',
    tryAgain: 'Zkuste to znovu',
    tryAgainLater: 'Zkuste to později',
    undo: 'Vrátit',
    use: 'Použít',
    viewAll: 'Zobrazit vše',
    warning: 'Varování',
    week: 'Týden',
    errors: {
      somethingWentWrong: 'Něco se pokazilo. Zkuste to prosím znovu.',
    },
  },
  tabBarRoutes: {
    'ask-botanist': 'Botanik',
    home: 'Domů',
    'my-garden': 'Moje zahrada',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Hledat rostliny, květiny, stromy',
    noResult: {
      redirectPageName: 'Identifikovat rostlinu',
      resultCardTitle: 'Nenašli jste rostlinu, kterou hledáte?\nJděte na <0>{{ redirectPageName }}</0>',
      subtitle: 'Pro {{ query }} nebyly nalezeny žádné výsledky.\nZkuste nové vyhledávání.',
      title: 'Žádné výsledky',
    },
  },
  quickActions: {
    identify: 'Identifikovat rostlinu',
  },
  forceUpdate: {
    message:
      'Spustili jsme novou a zdokonalenou verzi Verdlet. Abyste měli plný přístup k možnostem Verdlet, aktualizujte svou stávající verzi.',
    submit: 'Aktualizujte nyní',
    title: 'Vyžaduje aktualizaci',
  },
  offlineBlocker: {
    description: 'Zdá se, že máte problém s připojením. Prosím ověřte stav vaší sítě',
    title: 'Jste offline',
  },
  maintenance: {
    subtitle:
      'Z důvodu přetížení je aplikace Verdlet dočasně nedostupná. Pracujeme na jejím brzkém zprovoznění. Děkujeme vám za vaši trpělivost!',
    title: 'Probíhá údržba',
  },
  bugBubble: {
    dataTool: {
      descriptionAndroid:
        'Tato akce vymaže všechna uložená data. (Kromě uživatelského ID) Po resetu dat odeberte aplikaci ze zařízení a znovu ji nainstalujte.',
      descriptionIOS:
        'Tato akce smaže uživatelské ID v Keychainu a vymaže všechna uložená data. Po resetu dat odeberte aplikaci ze zařízení a znovu ji nainstalujte.',
      error: 'Reset dat se nezdařil. Zkontrolujte konzoli pro více informací.',
      success: 'Data byla resetována. Znovu nainstalujte aplikaci.',
      title: 'Smazat data',
      alert: {
        deleteButton: 'Smazat',
        message:
          'Tato akce resetuje data a vymaže všechna uložená data. Odeberte prosím aplikaci ze zařízení a znovu ji nainstalujte.',
        title: 'Smazat data',
      },
    },
  },
  errorBoundary: {
    description: 'Zažíváme dočasný problém. Zkuste to prosím znovu.',
    mailBody: 'Popište prosím níže chybu, se kterou jste se setkali.',
    reportMailSubject: 'Hlášení chyby',
    sendMail: 'Odeslat e-mail',
    title: 'Ach ne! Došlo k chybě',
    tryAgain: 'Zkusit znovu',
  },
  detail: {
    articles: 'Články',
  },
  letUsKnow: {
    redirectTitle: 'Dejte nám vědět!',
    title: 'Jsou informace o této rostlině nesprávné či nepřesné? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Nástroje pro péči o vaši rostlinu',
    title: 'Naše nástroje',
    askBotanist: {
      subtitle: 'Nechte si poradit od odborníka',
      title: 'Zeptejte se botanika',
    },
    lightMeter: {
      subtitle: 'Změřte množství světla',
      title: 'Měřič světla',
    },
    waterCalculator: {
      subtitle: 'Spočítejte, kolik vody vaše rostliny potřebují',
      title: 'Kalkulačka zálivky',
    },
  },
  plantTools: {
    askBotanist: 'Zeptat se botanika',
    diseaseIdentifier: 'Nemoci rostlin',
    lightMeter: 'Měřič světla',
    mushroomIdentifier: 'Určování hub',
    plantFinder: 'Výběr rostliny',
    plantIdentifier: 'Určování rostlin',
    toxicityIdentifier: 'Jedovatost',
    treeIdentifier: 'Určování stromů',
    waterMeter: 'Měřič vody',
    weedIdentifier: 'Určování plevele',
  },
  permissions: {
    cameraPermissionDescription:
      'Fotoaparát potřebujeme k vyfocení rostliny. Z fotografie pak určíme její druh',
    cameraPermissionTitle: 'Verdlet chce využít přístup k vašemu fotoaparátu',
    locationPermission: 'Vaši polohu potřebujeme, abychom mohli zobrazit počasí',
    openSettings: 'Otevřít nastavení',
  },
  location: {
    unavailable: 'Poloha je nedostupná',
  },
  auth: {
    alreadyHaveAccount: 'Už máte účet?',
    confirmationText:
      'Souhlasím se <0>zásadami ochrany soukromí</0>, <1>podmínkami služby</1> a <2>podmínkami předplatného</2>',
    email: 'E-mailová adresa',
    failedToAppleSignIn: 'Nepodařilo se přihlásit pomocí Apple',
    failedToFacebookSignIn: 'Nepodařilo se přihlásit pomocí Facebooku',
    failedToGoogleSignIn: 'Nepodařilo se přihlásit pomocí Google',
    forgotPassword: 'Zapomenuté heslo',
    fullName: 'Celé jméno',
    logIn: 'Přihlásit se',
    login: 'Přihlášení',
    orContinueWith: 'nebo pokračujte přes',
    password: 'Heslo',
    rePassword: 'Heslo znovu',
    signUp: 'Zaregistrovat se',
    showPassword: 'Zobrazit heslo',
    signUpMotto: 'Buďte svým rostlinám stále nablízku!',
    deleteAccount: {
      description:
        'Je nám moc líto, že odcházíte. Opravdu chcete smazat svůj účet? Po potvrzení o svá data přijdete.',
      logInAgain: 'Chcete-li smazat svůj účet, nejprve se prosím znovu přihlaste.',
      title: 'Smazat účet',
      reason: {
        alert: {
          message: 'Opravdu chcete smazat svůj účet? Tuto akci nelze vrátit zpět.',
          title: 'Smazat účet',
        },
        options: {
          '1': 'Nesplnila má očekávání',
          '2': 'Málo přesné výsledky',
          '3': 'Našla se lepší aplikace',
          '4': 'Málo funkcí',
          '5': 'Složité ovládání',
          '6': 'Potíže s platbou nebo vrácením peněz',
          '7': 'Jiný důvod',
        },
      },
    },
    resetPassword: {
      description: 'Zadejte e-mail, se kterým jste si vytvořili účet. Pošleme vám odkaz pro obnovení hesla.',
      descriptionAfterSubmit:
        'Ověřte svůj e-mail pro odkaz na obnovení hesla. Postupujte podle pokynů k nastavení nového hesla a obnovení přístupu.',
      sendLink: 'Poslat odkaz',
      title: 'Obnovení hesla',
    },
    socials: {
      apple: 'Pokračovat přes Apple',
      facebook: 'Pokračovat přes Facebook',
      google: 'Pokračovat přes Google',
      mail: 'Pokračovat přes e-mail',
    },
    validation: {
      agreementRequired: 'Prosím, přijměte podmínky služby',
      confirmPasswordRequired: 'Potvrzení hesla je povinné',
      emailAlreadyInUse: 'E-mail je již použit!',
      emailInvalid: 'Zadejte platný email',
      emailRequired: 'E-mail je povinný',
      fullNameRequired: 'Zadejte celé jméno',
      invalidEmail: 'E-mailová adresa není platná',
      passwordMismatch: 'Hesla se neshodují',
      passwordRequired: 'Heslo je povinné',
      userNotFound: 'E-mail není registrován',
      weakPassword: 'Heslo je příliš slabé',
      wrongCredentials: 'E-mail nebo heslo je nesprávné',
    },
  },
  settings: {
    deleteAccount: 'Smazat účet',
    faq: 'Časté dotazy',
    feedback: 'Zpětná vazba',
    location: 'Poloha',
    logout: 'Odhlásit se',
    notifications: 'Oznámení',
    privacyPolicy: 'Ochrana soukromí',
    rateUs: 'Ohodnoťte nás',
    termsOfUse: 'Podmínky použití',
    userId: 'ID uživatele',
    userIdCopied: 'ID uživatele bylo zkopírováno.',
    version: 'Verze {{ version }}',
    faqSection: {
      section1: {
        description:
          'Foťte za dobrého světla a tak, aby byla rostlina celá v záběru. Poslouží květ, list i celá rostlina. Na jedné fotce mějte vždy jen jeden druh, více druhů může vést k chybnému určení. Vyhněte se tmavým, přesvíceným a rozmazaným snímkům. Pokud výsledek neodpovídá vašim představám, zkuste to s těmito radami znovu.',
        title: 'Jak identifikovat rostlinu?',
      },
      section2: {
        description:
          'Zkuste jinou fotku, třeba z jiného úhlu.\nUjistěte se, že je rostlina dobře vidět a že je na snímku sama.\nNajděte místo s lepším světlem a poodstupte, aby se do záběru vešla celá.\nStále nic? Rostlinu najdete i sami: stačí napsat její název do vyhledávání.',
        title: 'Rostlinu nejde identifikovat',
      },
      section3: {
        description:
          'Naše databáze obsahuje přes 20 000 druhů, od pokojovek a zahradních květin po lišejníky a mechy. Verdlet pozná i stromy, keře a sukulenty, takže se hodí i na procházku. U některých rostlin ještě chybí úplný popis nebo rady k péči, ale naši odborníci stále přidávají další. Máte-li dotaz či nápad nebo nemůžete najít svou oblíbenou rostlinu, napište nám na {{ contactAddress }}.',
        title: 'Kolik rostlin dokáže Verdlet identifikovat?',
      },
      section4: {
        description:
          'Na kartě Úkoly v části Moje zahrada vidíte, které rostliny vás potřebují dnes i v jiné dny. Když u úkolu zapnete Automatické připomínky, Verdlet vám pošle oznámení, až přijde čas.',
        title: 'Jak rychle poznám, které rostliny potřebují péči?',
      },
      section5: {
        description: 'Plán péče změníte na stránce rostliny nebo na stránce s připomínkami.',
        title: 'Jak změním plán péče?',
      },
      section6: {
        description: 'Napište nám, co vám chybí, a my podle toho Verdlet upravíme.',
        title: 'Chybí mi nějaká funkce',
      },
    },
    signUpCard: {
      subtitle: 'Zaregistrujte se nebo se přihlaste',
      title: 'Registrace',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Ať se vašim rostlinám daří!',
    welcomeVerdlet: 'Vítejte v aplikaci Verdlet',
  },
  identification: {
    switchCamera: 'Přepnout fotoaparát',
    addPlantModal: {
      cameraSubtitle: 'Poznejte stromy, květiny a další',
      cameraTitle: 'Vyfotit',
      gallerySubtitle: 'Nahrajte fotku rostliny',
      galleryTitle: 'Vybrat z galerie',
      title: 'Přidat rostlinu',
    },
    cameraFeatureType: {
      multiple: 'Více fotek',
      single: 'Identifikovat',
    },
    disease: {
      askExpert: 'Zeptat se AI botanika',
      exploreDisease: 'Prozkoumat nemoci',
      noResult: {
        resultCardTitle:
          'Nenašli jste nemoc, kterou hledáte?\nJděte na <0>{{ redirectPageName }}</0> nebo to zkuste znovu',
        subtitle: 'Nic jsme nenašli.\nZkuste nové vyhledávání.',
        title: 'Nebyla nalezena žádná choroba',
      },
      search: {
        headerTitle: 'Časté problémy',
        placeholder: 'Hledat problémy',
        redirectPageName: 'Identifikovat prostřednictvím fotoaparátu',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Znovu identifikovat',
      defaultSubtitle: 'Pro lepší identifikaci použijte níže uvedené tipy',
      defaultTitle: 'Žádné výsledky identifikace',
      disease: 'Nenašli jsme žádné nemoci',
      plant: 'Vaši rostlinu se nám nepodařilo identifikovat',
    },
    noResult: {
      redirectPageName: 'Vyhledat',
      resultCardTitle:
        'Nenašli jste rostlinu, kterou hledáte?\nJděte na <0>{{ redirectPageName }}</0> nebo to zkuste znovu',
      subtitle: 'Rostlinu jsme neidentifikovali. Zkuste prosím jinou fotku nebo vyhledejte podle názvu.',
      title: 'Rostlina nebyla identifikována',
    },
    scanTypes: {
      disease: 'Nemoc',
      mushroom: 'Houba',
      plant: 'Rostlina',
      toxicity: 'Jedovatost',
      tree: 'Strom',
      weed: 'Plevel',
    },
    tips: {
      subtitle: 'Dopřejte rostlině v záběru dost místa',
      title: 'Tipy k identifikaci',
      'unchecked-1': 'Příliš blízko',
      'unchecked-2': 'Příliš daleko',
      'unchecked-3': 'Více druhů',
    },
    tutorial: {
      multiple: {
        subtitle: 'Dopřejte rostlině na každé fotce dost místa',
        title: 'Více fotek',
      },
      mushroom: {
        subtitle: 'Dopřejte houbě v záběru dost místa',
        title: 'Identifikace hub',
      },
      single: {
        subtitle: 'Umístěte rostlinu do rámečku, ať ji poznáme a řekneme vám o ní víc',
        title: 'Rostlinu doprostřed',
      },
    },
  },
  process: {
    description: 'Vaši rostlinu zkoumá umělá inteligence',
    step1: 'Analýza snímku',
    step2: 'Rozpoznávání listů',
    step3: 'Identifikace rostliny',
    title: 'Skenujeme za vás',
  },
  potentialResults: {
    dislike: 'Nelíbí se mi',
    feedbackQuestion: 'Jste s výsledky spokojeni?',
    feedbackSubtitle: 'Děkujeme za zpětnou vazbu!',
    like: 'Líbí se mi',
    subtitle: 'Je uvedeno {{ count }} nejbližších rostlin',
    title: 'Možné výsledky',
    questionnaire: {
      subtitle: 'Pomůžete nám se zlepšit',
      title: 'Zpětná vazba',
      options: {
        '1': 'Moje rostlina nebyla rozpoznána.',
        '2': 'Chybí mi podrobnosti.',
        '3': 'Funkce působí nehotově.',
        '4': 'Trvalo to příliš dlouho.',
        '5': 'Předplatné se nevyplatí.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Nároky na péči',
    pestsAndDisease: 'Škůdci a nemoci',
    saveToMyGarden: 'Uložit do mé zahrady',
    scientificClassifications: 'Vědecká klasifikace',
    careGuide: {
      optimalCare: 'Optimální péče',
      plantCare: 'Péče o rostlinu',
    },
    careSettings: {
      allowLocation: 'Povolit polohu',
      allowLocationDescription:
        'Aby aplikace Verdlet mohla zaznamenat, kde vaše rostlina stojí, povolte jí polohu v nastavení telefonu.',
      goToSettings: 'Přejít do nastavení',
      plantGroup: 'Skupina rostlin',
      remove: 'Odstranit tuto rostlinu',
      removeConfirmMessage: 'Opravdu chcete rostlinu odstranit?',
      removeSuccess: 'Rostlina odstraněna',
      retire: 'Vyjmout rostlinu',
      retireConfirmMessage: 'Opravdu chcete tuto rostlinu vyjmout?',
      retireSuccess: 'Rostlina vyjmuta',
      schedule: 'Plán péče',
      settings: 'Nastavení péče',
      warningTitle: 'Varování',
      location: {
        subtitle: 'Kde vaše rostlina stojí?',
        title: 'Umístění rostliny',
      },
      waterCalculator: {
        subtitle: 'Kolik vody potřebuje?',
        title: 'Množství vody',
      },
    },
    classificationsKeys: {
      class: 'Třída',
      family: 'Čeleď',
      genus: 'Rod',
      order: 'Řád',
      phylum: 'Kmen',
    },
    notes: {
      editNote: 'Upravit poznámku',
      placeholder: 'Sem napište poznámku',
      uploading: 'Vaše poznámka se vytváří',
      editNoteOptions: {
        deleteMessage: 'Opravdu chcete smazat tuto poznámku?',
        deleteSuccess: 'Poznámka smazána',
        description: 'Co chcete udělat?',
      },
      empty: {
        subtitle: 'Příběh vaší rostliny právě začíná.\nPřidejte poznámku a sledujte, jak roste!',
        title: 'Žádné poznámky',
      },
    },
    pagerTitles: {
      careGuide: 'Péče',
      plantInfo: 'O rostlině',
      plantNotes: 'Poznámky',
    },
    quickInfo: {
      title: 'Stručně',
      sections: {
        depth: 'Hloubka',
        frost: 'Mráz',
        germination: 'Klíčení',
        harvest: 'Sklizeň',
        matureHeight: 'Výška v dospělosti',
        season: 'Sezóna',
        soilPh: 'pH půdy',
        spacing: 'Rozestup',
        sun: 'Slunce',
        water: 'Voda',
      },
    },
    saveToGarden: {
      success: 'Rostlina přidána do {{ groupName }}',
    },
    sections: {
      articles: 'Články',
      culture: 'Pěstování',
      faq: 'Časté dotazy',
      overview: 'Přehled',
      requirements: 'Nároky',
    },
    toxicity: {
      nonToxic: 'Netoxická',
      poisonous: 'Jedovatá',
      poisonousToAnimals: 'Toxická pro zvířata',
      poisonousToHumans: 'Toxická pro lidi',
      safe: 'Není jedovatá',
      safeToAnimals: 'Bezpečná pro zvířata',
      safeToHumans: 'Bezpečná pro lidi',
      toxic: 'Toxická',
    },
    disclaimerCard: {
      content:
        'Údaje o toxicitě mohou být chybné. Nespoléhejte se jen na Verdlet a žádnou rostlinu nejezte, dokud se neporadíte s odborníkem.',
      title: 'Pozor',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Tato diagnóza vychází z vašich fotografií a může být mylná. Než začnete rostlinu léčit, ověřte si prosím, že příznaky opravdu odpovídají.',
    subtitle: 'Nemoci',
    sections: {
      overview: 'Přehled',
    },
  },
  mushroomDetail: {
    disclaimer: 'Než houbu sníte nebo se jí dotknete, nikdy se nespoléhejte na jediný zdroj informací.',
    characteristics: {
      hymeniumattachment: 'Připojení lupenů',
      hymeniumtype: 'Typ rouška',
      mushroomcapshape: 'Tvar klobouku',
      mushroomecologicaltype: 'Ekologický typ',
      sporeprintcolor: 'Barva výtrusného prachu',
      stipecharacter: 'Znaky třeně',
      title: 'Charakteristika',
    },
    toxicity: {
      edibility: 'Jedlost',
      notPoisonous: 'Bezpečná',
      notSafeToEat: 'Nejedlá',
      poisonous: 'Jedovatá',
      safeToEat: 'Jedlá',
      toxicity: 'Jedovatost',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Tato identifikace a údaje o bezpečnosti jsou jen orientační a nemusí být na 100% přesné. Nikdy rostlinu nejezte, nedotýkejte se jí ani s ní jinak nezacházejte jen na základě tohoto výsledku. Než ji budete považovat za bezpečnou pro lidi, zvířata či okolí, vždy si to nechte potvrdit odborníkem.',
    disclaimerSafe:
      'Nemůžeme plně zaručit, že jsou identifikace a údaje o bezpečnosti správné, i když se fotka zdá být přesnou shodou. Než rostlinu vezmete do ruky, sníte nebo k ní někoho pustíte, nechte si je potvrdit odborníkem.',
  },
  myGarden: {
    allPlants: 'Všechny moje rostliny',
    maxPlantCount:
      'Vaše skupina dosáhla maximálního počtu rostlin. Vytvořte novou skupinu nebo z té stávající rostliny odeberte',
    chooseGarden: {
      description: 'Seskupte rostliny podle místa nebo plánu péče, ať se vám o ně lépe stará.',
      title: 'Vyberte zahradu',
    },
    createGroup: {
      description: 'Vytvořte místa, kde budou vaše rostliny stát a růst',
      inputPlaceholder: 'Název skupiny',
      inputTitle: 'Vytvořit skupinu',
      success: 'Vytvořili jste {{ groupName }}.',
      title: 'Vytvořit novou skupinu',
      errors: {
        alreadyExists: 'Tento název skupiny již byl použit!',
        maxGroupError: 'Vaše zahrada dosáhla maxima skupin. Pro pokračování některou ze skupin smažte.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Přidat první rostlinu',
      description: 'Tady se můžete starat o své rostliny, číst rady k péči a sledovat, jak rostou.',
      title: 'Vaše zahrada je prázdná',
    },
    emptyGroup: {
      addFirstPlant: 'Přidat první rostlinu',
      description: 'Začněte tím, že do skupiny přidáte první rostlinu.',
      title: 'Skupina je prázdná',
    },
    groupOptions: {
      addNewPlant: 'Přidat rostlinu do skupiny',
      description: 'Co chcete se zahradou udělat?',
      editGroup: 'Přejmenovat skupinu',
      editGroupName: {
        placeholder: 'Zadejte název skupiny',
        success: 'Název skupiny byl změněn na {{ newGroupName }}',
        title: 'Přejmenovat skupinu',
        error: {
          alreadyExists: 'Tento název skupiny již byl použit!',
        },
      },
      removeGroup: {
        success: 'Skupina {{ groupName }} byla odstraněna',
        title: 'Odstranit skupinu',
        alert: {
          message: 'Opravdu chcete skupinu odstranit?',
          title: 'Varování',
        },
      },
    },
    groups: {
      addPlant: 'Přidat rostlinu',
      newGroup: 'Nová skupina',
      plants: 'rostlin',
      title: 'Skupina',
    },
    plantOptions: {
      changeGroup: 'Změnit skupinu',
      deletePlant: 'Odstranit rostlinu',
      description: 'Co chcete s rostlinou udělat?',
      editName: {
        placeholder: 'Zadejte název rostliny',
        success: 'Název rostliny byl změněn na {{ newPlantName }}',
        title: 'Přejmenovat',
        error: {
          alreadyExists: 'Tento název rostliny již byl použit!',
        },
      },
      removeFromGroup: {
        success: 'Rostlina odebrána',
        title: 'Odebrat ze skupiny',
        alert: {
          message: 'Opravdu chcete rostlinu odebrat?',
          title: 'Varování',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Ukládáme {{ plantName }} do vašeho seznamu',
      title: 'Ukládání rostliny',
    },
    snapHistory: {
      cancel: 'Zrušit',
      delete: 'Odstranit',
      deleteSuccess: 'Identifikovaná rostlina odstraněna.',
      deleteWarningMessage: 'Opravdu chcete identifikaci odstranit?',
      deleteWarningTitle: 'Varování',
      loading: 'Načítání předchozích fotografií...',
      title: 'Fotografie',
      noSnap: {
        buttonTitle: 'Identifikovat rostlinu',
        subtitle: 'Foťte rostliny kolem sebe a zjistěte, jak se jmenují.',
        title: 'Zatím žádné fotografie',
      },
    },
    tabs: {
      garden: 'Moje zahrada',
      history: 'Historie',
      tasks: 'Úkoly',
    },
    tasks: {
      addFirstPlant: 'Přidat první rostlinu',
      addFirstTask: 'Přidat první úkol',
      addTask: 'Přidat úkol',
      nextTask: 'Další úkol: {{date}}',
      noPlantDescription: 'Přidejte první rostlinu a každý den jí věnujte trochu péče',
      noPlantTitle: 'Nemáte žádné úkoly',
      noTaskDescription: 'Díky nim na péči o rostliny nezapomenete',
      noTaskForThisDayDescription: 'Přidejte připomínku a držte se své rutiny péče o rostliny',
      noTaskForThisDayTitle: 'Na tento den nemáte žádný úkol',
      noTaskForTodayDescription: 'Můžete si ale přidat nový nebo se podívat na ty nadcházející',
      noTaskForTodayTitle: 'Žádné úkoly na tento den',
      noTaskTitle: 'Vytvořte si první úkoly',
      tasksCompleted: 'Úkoly byly dokončeny.',
      todayCompleted: 'Dnes hotovo',
      createTask: {
        autoReminders: 'Automatické připomínky',
        autoRemindersDescription: 'Upozorňovat mě na péči o rostliny',
        deleteTask: 'Odstranit úkol',
        remindMeAbout: 'Připomeň mi',
        repeat: 'Opakovat',
        selectPlant: 'Vybrat rostlinu',
        time: 'Čas',
        title: 'Vytvořit úkol',
        reminders: {
          cutting: 'Stříhání',
          fertilizing: 'Hnojení',
          misting: 'Rosení',
          rotating: 'Otáčení',
          watering: 'Zalévání',
        },
        repeatTime: {
          days: 'Dny',
          months: 'Měsíce',
          weeks: 'Týdny',
        },
      },
      editTask: {
        title: 'Upravit úkol',
      },
    },
  },
  plantCare: {
    cutting: 'Ostříhat',
    fertilizing: 'Pohnojit',
    misting: 'Orosit',
    rotating: 'Otočit',
    watering: 'Zalít',
  },
  vacationMode: {
    perfectForYou: 'Jedete na dovolenou a rostliny zůstávají doma? Tento režim je pro vás jako stvořený!',
    tryItNow: 'Vyzkoušejte ho!',
    turnOff: 'Vypnout',
    turnOffVacationMode: 'Vypněte režim dovolené',
    turnOffVacationModeDescription: 'Režim dovolené končí {{ endDate }}. Opravdu to chcete vypnout?',
    vacationMode: 'Režim dovolené',
    welcomeTo: 'Vítá vás',
    step1: {
      subtitle: 'Vyberte, jak dlouho budete pryč',
      title: 'KROK 1',
    },
    step2: {
      readyInMoment: 'Za chvilku hotovo',
      subtitle: 'Zkontrolujte plán péče o rostliny',
      title: 'KROK 2',
      totalDays: 'Celkový počet dní: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Užijte si dovolenou bez starostí',
      modeSet: 'Režim dovolené je zapnutý!',
      subtitle: 'Sdílejte plán péče',
      title: 'KROK 3',
    },
  },
  notifications: {
    allow: 'Povolit oznámení',
    description:
      'Povolte oznámení a mějte péči o rostliny pod kontrolou: připomeneme vám zalévání, hnojení i další důležité úkoly, aby byly vaše rostliny zdravé.',
    title: 'Nezmeškejte žádnou připomínku',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI botanik',
    askBotanist: 'Zeptat se botanika',
    bannerTitle: 'Odborné rady k rostlinám ihned - s pomocí umělé inteligence a s důvěrou botaniků.',
    camera: 'Fotoaparát',
    chatExport: 'Export chatu',
    noImageUploadCredit:
      'Už vám nezbývají žádné obrázky do chatu, proto se fotka AI botanikovi neodešle. Otázku mu ale stále můžete napsat.',
    photos: 'Fotky',
    welcomeMessage:
      'Dobrý den! Zeptejte se mě na cokoli o svých rostlinách. Potřebujete poradit se zaléváním, světlem nebo škůdci? Jsem tu, aby se vašim rostlinám dařilo.',
    attachmentError: {
      description: 'Nahrajte prosím dokument, který má méně než 10 MB',
      submit: 'Nahrajte znovu',
      title: 'Došlo k chybě',
    },
    card: {
      headerSubtitle: 'Zeptejte se botanika',
      headerTitle: 'Odborné nástroje',
      subtitle: 'Nechte si poradit od odborníka',
      title: 'Chat bez omezení',
    },
    chat: {
      placeholder: 'Napište něco...',
    },
    exportError: {
      description: 'Nepodařilo se exportovat chat',
      title: 'Došlo k chybě',
    },
    inbox: {
      aiBotanist: 'AI botanik',
      deleteAlert: 'Opravdu chcete smazat tento chat?',
      title: 'Moje zprávy',
      empty: {
        subtitle: 'Až si začnete psát s AI, najdete tu své konverzace.',
        title: 'Žádné chaty',
      },
    },
    newQuestion: {
      title: 'Nová otázka',
      titleLength: '3 až 40 znaků',
      fields: {
        email: {
          label: 'E-mail',
          placeholder: 'Váš e-mail',
        },
        photos: {
          label: 'Fotky',
        },
        plantType: {
          label: 'Typ rostliny',
          text: 'Vybrat',
        },
        question: {
          label: 'Otázka',
          placeholder: 'Vaše otázka',
        },
        title: {
          label: 'Název',
          placeholder: 'Název otázky',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Hledat rostlinu',
    },
    sections: {
      category: 'Procházet kategorie',
      gardeningTips: 'Zahradnické tipy',
      harvest: 'Domácí sklizeň',
      plantTools: 'Nástroje pro rostliny',
      suggestions: 'Doporučujeme',
      trending: 'Oblíbené',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Hledat rostliny, květiny, stromy',
  },
  harvestDetail: {
    sections: {
      beneficialCreatures: 'Prospěšní tvorové',
      combativePlants: 'Špatní sousedé',
      companionPlants: 'Dobří sousedé',
      diseases: 'Nemoci',
      info: 'Informace',
      nutrition: 'Výživové hodnoty',
      overview: 'Přehled',
      pests: 'Škůdci',
      quickInfo: 'Stručně',
      varieties: 'Odrůdy',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Spustit kvíz! >',
    sectionDescription: 'Kolik je ve vás botanika?',
    sectionTitle: 'Týdenní kvíz',
    unavailableTitle: 'Kvíz máte za sebou. Další na vás čeká v pondělí.',
    wrongSubtitle: 'Možná příště...',
    wrongTitle: 'Nevadí',
    intro: {
      banner: 'Kvíz z týdne {{ week }}',
      subtitle: 'Tento kvíz má 3 otázky.',
      title: 'Vítá vás',
    },
    result: {
      description1: 'Odpověděli jste správně na {{ correctCount }}/{{ totalCount }}.',
      description2: 'Věříme, že příště budete mít všechno správně.',
      subtitle: 'Kvíz pro tento týden je hotový',
    },
  },
  waterCalculator: {
    great: 'Skvělé!',
    letsStart: 'Začněme',
    search: {
      headerTitle: 'Oblíbené rostliny',
    },
    step1: {
      subtitle: 'Odpovězte na pár otázek a zjistěte, kolik vody vaše rostlina potřebuje',
      title: 'Kalkulačka zálivky',
    },
    step2: {
      title: 'Kde je vaše rostlina?',
      area: {
        indoor: {
          subtitle: 'Obývák, kuchyň, ložnice atd.',
          title: 'Uvnitř',
        },
        outdoor: {
          subtitle: 'Jen zahrada',
          title: 'Venku',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Nevím',
      title: 'Jaká je kolem rostliny vlhkost?',
    },
    step4: {
      dontKnowButtonTitle: 'Nevím',
      title: 'Jaká je kolem rostliny teplota?',
    },
    step5: {
      dontKnowButtonTitle: 'Nevím',
      title: 'Jaký průměr má květináč?',
    },
    step6: {
      subtitle: 'P.S. Záleží na květináči, půdě, světle, ročním období a místě.',
      title: 'potřebuje vaše rostlina',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Zkuste upravit filtry, ať se zobrazí více výsledků',
    noMatchingPlantsTitle: 'Žádné odpovídající rostliny',
    title: 'Výběr rostliny',
    banner: {
      subtitle: 'Vyberte si rostliny, které vám sednou!',
      title: 'Ideální rostlina',
    },
    loading: {
      message: 'Vytváření seznamu rostlin...',
      title: 'Odpovídající rostlina',
    },
    result: {
      title: 'Odpovídající rostlina ({{ count }})',
    },
    sections: {
      plantType: 'Typ rostliny',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Aktuální úroveň',
      helpText:
        'Měřič světla pomocí fotoaparátu a jeho expozice zjistí, kolik světla má vaše rostlina. Přirozené a umělé světlo rozliší podle barevné teploty a spektra. Rostliny je vnímají každé jinak, protože žijí z těch částí světla, kterých si naše oči sotva všimnou. Lampa, která vám připadá jasná, jim proto může dát mnohem méně než světlo z okna. Chcete-li spolehlivý výsledek, měřte jen za denního světla.',
      label: 'Světlo',
      title: 'Nejpřesnější výsledky získáte mezi 10. a 19. hodinou.',
      state: {
        dark: 'Tma',
        fullSun: 'Plné slunce',
        partSun: 'Polostín',
        shade: 'Stín',
      },
    },
  },
  onboarding: {
    hardRateText: 'Pokud se Vám naše aplikace líbí, napište nám recenzi na {{ storeName }}.',
    hardRateTitle: 'Pomozte nám růst',
    getStartedLoginModal: {
      haveAccount: 'Už mám účet',
      title: 'Vítejte v Verdlet! Jste připraveni prozkoumat zahradnictví?',
    },
    getStartedV2: {
      description: 'Identifikujte <0>{{ moreThan }}</0> rostlin s přesností 88%',
      descriptionStep2: '& Získejte včasná připomenutí péče!',
      highlightKey: 'více než 3000',
      title: 'Vítejte v aplikaci Verdlet',
      titleStep2: 'Pečujte o své rostliny',
    },
    getStarted: {
      description: 'Identifikujte <0>{{ moreThan }}</0> rostlin s přesností 88%',
      highlightKey: 'více než 3000',
      title: 'Vítejte v aplikaci Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Vyfoťte rostlinu a poznejte ji!',
      },
    },
    step2: {
      step2v1: {
        title: 'Získejte návody k péči o rostliny',
      },
    },
    step3: {
      step3v1: {
        title: 'Získejte včasná připomenutí péče!',
      },
    },
    weed: {
      step1: {
        title: 'Proměňte suchý trávník ve svěží zeleň!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Klepněte sem a identifikujte svou první rostlinu! Použijte tu, kterou jsme připravili, nebo vyfoťte vlastní',
    tooltipTapHere: 'Teď klepněte sem!',
    tooltipTitle: 'Identifikujte svou rostlinu!',
    tooltipWhichPlant: 'Chcete vědět, která rostlina to je?',
    step1: {
      description:
        'Identifikujte rostlinu, kterou jsme pro vás připravili, a uvidíte, jak rychle a jednoduše funguje Verdlet.',
      title: 'Připravili jsme pro vás rostlinu',
      tryExample: 'Vyzkoušet na příkladu',
      tryReal: 'Identifikovat vlastní rostlinu',
    },
  },
};
