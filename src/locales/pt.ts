/*
 * Holds the Portuguese interface text as a static tree of strings, with the same top-level groups
 * as the Polish table, so a caller can use one key path whichever language is chosen. Importing
 * the dayjs locale runs its registration code, which makes the "pt" date names and formats
 * available; dayjs keeps Brazilian Portuguese apart as "pt-br", and that one is not loaded here.
 * Without this import, asking dayjs for "pt" would leave its current locale in place unless
 * something else had loaded it. The type import leaves no trace at run time, and nothing here
 * changes after loading.
 */
import 'dayjs/locale/pt';

import type { TranslationSet } from './en';

/**
 * Checked against TranslationSet, so a new required key has to be added here as well as in the
 * other languages before the project type-checks. Some texts are completed by others and should be
 * edited together: identification.disease.search.redirectPageName is "a câmara", article included,
 * so that "Ir para" plus the name reads "Ir para a câmara". Likewise
 * onboarding.getStarted.highlightKey, "mais de 3000", fits the moreThan slot and gives
 * "Identifique mais de 3000 plantas". Quoted keys such as '1' to '7' under the deletion reasons
 * are identifiers, not display text; JavaScript lists integer-like keys in ascending order, so
 * reordering the lines does not reorder an enumeration.
 */
export const ptTranslations: TranslationSet = {
  common: {
    add: 'Adicionar',
    added: 'Adicionada',
    appName: 'Verdlet',
    attention: 'Atenção',
    back: 'Voltar',
    cancel: 'Cancelar',
    close: 'Fechar',
    complete: 'Concluir',
    congratulations: 'Parabéns',
    continue: 'Continuar',
    create: 'Criar',
    delete: 'Eliminar',
    done: 'Feito',
    edit: 'Editar',
    error: 'Erro',
    every: 'Todos',
    get: 'Abrir',
    getStarted: 'Começar',
    goToLearn: 'Saber mais >',
    gotIt: 'Percebido!',
    help: 'Ajuda',
    imageLoadError: 'Não foi possível carregar a imagem.',
    loading: 'A carregar',
    learnMore: 'Saber mais',
    next: 'Próximo',
    notNow: 'Agora não',
    ok: 'OK',
    question: 'Pergunta',
    reset: 'Redefinir',
    retake: 'Tirar novamente',
    save: 'Guardar',
    select: 'Selecionar',
    settings: 'Configurações',
    share: 'Compartilhe',
    showLess: 'Mostrar menos',
    showMore: 'Mostrar mais',
    skip: 'Pular',
    start: 'Iniciar',
    submit: 'Submeter',
    success: 'Sucesso',
    tryAgain: 'Tente Novamente',
    tryAgainLater: 'Tente Novamente Mais Tarde',
    undo: 'Anular',
    use: 'Usar',
    viewAll: 'Ver tudo',
    warning: 'Aviso',
    week: 'Semana',
  },
  tabBarRoutes: {
    'ask-botanist': 'Perguntar ao Botânico',
    home: 'Início',
    'my-garden': 'O meu jardim',
    profile: 'Perfil',
  },
  search: {
    placeholder: 'Pesquisar plantas e flores',
    noResult: {
      redirectPageName: 'Identificar planta',
      resultCardTitle: 'Não encontra a planta que procura?\nIr para <0>{{ redirectPageName }}</0>',
      subtitle: 'Não houve resultados para {{ query }}.\nTente uma nova pesquisa.',
      title: 'Sem resultados',
    },
  },
  quickActions: {
    identify: 'Identificar planta',
  },
  forceUpdate: {
    message:
      'Lançamos uma versão nova e aprimorada do Verdlet. Para desbloquear todo o potencial do Verdlet, atualize sua versão atual.',
    submit: 'Atualizar Agora',
    title: 'Atualização Necessária',
  },
  offlineBlocker: {
    description: 'Parece que há um problema com sua conexão. Verifique o status da sua rede',
    title: 'Você está offline',
  },
  maintenance: {
    subtitle:
      'Devido ao elevado tráfego, a Verdlet está temporariamente indisponível. Estamos a trabalhar arduamente para voltar em breve. Obrigado pela sua compreensão!',
    title: 'Em manutenção',
  },
  errorBoundary: {
    description: 'Estamos a passar por um problema temporário. Por favor, tente novamente.',
    mailBody: 'Por favor, descreva abaixo o erro que encontrou.',
    reportMailSubject: 'Relatório de erro',
    sendMail: 'Enviar e-mail',
    title: 'Ops! Ocorreu um erro',
    tryAgain: 'Tentar novamente',
  },
  detail: {
    articles: 'Artigos',
  },
  letUsKnow: {
    redirectTitle: 'Conte-nos!',
    title:
      'As informações relativas a esta planta são incorretas ou imprecisas? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Tudo para cuidar\nda sua planta',
    title: 'As nossas ferramentas',
    askBotanist: {
      subtitle: 'Conselhos de um especialista',
      title: 'Perguntar ao Botânico',
    },
    lightMeter: {
      subtitle: 'Meça a quantidade de luz',
      title: 'Medidor de luz',
    },
    waterCalculator: {
      subtitle: 'Calcule a água de que as suas plantas precisam',
      title: 'Calculadora de água',
    },
  },
  plantTools: {
    askBotanist: 'Perguntar ao Botânico',
    diseaseIdentifier: 'Identificador de doença',
    lightMeter: 'Medidor de luz',
    mushroomIdentifier: 'Identificador de cogumelos',
    plantFinder: 'Localizador de plantas',
    plantIdentifier: 'Identificador de plantas',
    toxicityIdentifier: 'Identificador de toxicidade',
    treeIdentifier: 'Identificador de árvores',
    waterMeter: 'Medidor de água',
    weedIdentifier: 'Identificação de ervas daninhas',
  },
  permissions: {
    cameraPermissionDescription:
      'O acesso à câmara é necessário para tirar uma foto da planta e analisar a imagem para identificar a espécie',
    cameraPermissionTitle: 'A Verdlet gostaria de aceder à sua câmara',
    locationPermission: 'A nossa app precisa de aceder à sua localização para obter dados meteorológicos',
    openSettings: 'Abrir configurações',
  },
  location: {
    unavailable: 'Localização indisponível',
  },
  auth: {
    alreadyHaveAccount: 'Já tem uma conta?',
    confirmationText:
      'Ao criar uma conta, concordo com a <0>Política de Privacidade</0> do serviço, <1>Termo de Serviço</1> e <2>Política de Assinatura</2>.',
    email: 'Endereço de e-mail',
    failedToAppleSignIn: 'Não foi possível iniciar sessão com a Apple',
    failedToFacebookSignIn: 'Não foi possível iniciar sessão com o Facebook',
    failedToGoogleSignIn: 'Não foi possível iniciar sessão com o Google',
    forgotPassword: 'Esqueci-me da palavra-passe',
    fullName: 'Nome Completo',
    logIn: 'Iniciar sessão',
    login: 'Iniciar sessão',
    orContinueWith: 'ou continuar com',
    password: 'Palavra-passe',
    rePassword: 'Repetir palavra-passe',
    signUp: 'Registar-se',
    showPassword: 'Mostrar a palavra-passe',
    signUpMotto: 'Sempre ao lado das suas plantas!',
    failedToLogin: 'Não foi possível iniciar sessão',
    deleteAccount: {
      description:
        'Temos muita pena de o ver partir. Tem a certeza de que pretende eliminar a sua conta? Depois de confirmar, os seus dados desaparecem.',
      logInAgain: 'Para eliminar a sua conta, tem primeiro de iniciar sessão novamente.',
      title: 'Eliminar conta',
      reason: {
        alert: {
          message: 'Tem a certeza de que pretende eliminar a sua conta? Esta ação não pode ser anulada.',
          title: 'Eliminar conta',
        },
        options: {
          '1': 'Não correspondeu ao que esperava',
          '2': 'Não é suficientemente precisa',
          '3': 'Encontrei uma alternativa melhor',
          '4': 'Tem poucas funcionalidades',
          '5': 'É difícil de utilizar',
          '6': 'Problemas com pagamentos ou reembolsos',
          '7': 'Outro',
        },
      },
    },
    resetPassword: {
      description:
        'Digite o e-mail que usou para criar sua conta. Enviaremos um link para redefinir sua senha.',
      descriptionAfterSubmit:
        'Verifique seu e-mail para um link de redefinição de senha. Siga as instruções para definir uma nova senha e recupere o acesso.',
      sendLink: 'Enviar Link',
      title: 'Redefinir Senha',
    },
    socials: {
      apple: 'Continuar com a Apple',
      facebook: 'Continuar com o Facebook',
      google: 'Continuar com o Google',
      mail: 'Continuar com o e-mail',
    },
    validation: {
      agreementRequired: 'Por favor, aceite os termos e condições',
      emailAlreadyInUse: 'Este e-mail já está em uso!',
      emailInvalid: 'Por favor, insira um e-mail válido',
      emailRequired: 'E-mail é obrigatório',
      fullNameRequired: 'Por favor, insira o nome completo',
      invalidEmail: 'O endereço de e-mail não é válido',
      passwordMismatch: 'As senhas não coincidem',
      passwordRequired: 'Senha é obrigatória',
      userNotFound: 'E-mail não registrado',
      weakPassword: 'A senha é muito fraca',
      wrongCredentials: 'O e-mail ou a senha estão incorretos',
    },
  },
  settings: {
    deleteAccount: 'Eliminar conta',
    faq: 'FAQs',
    feedback: 'Feedback',
    location: 'Localização',
    logout: 'Terminar sessão',
    notifications: 'Notificações',
    privacyPolicy: 'Política de Privacidade',
    rateUs: 'Avalie-nos',
    termsOfUse: 'Termos de Utilização',
    userId: 'ID do utilizador',
    userIdCopied: 'ID do utilizador copiado.',
    version: 'Versão {{ version }}',
    faqSection: {
      section1: {
        description:
          'Tire a foto com boa luz e com a planta bem dentro do enquadramento. Pode ser uma flor, uma folha ou a planta inteira. Evite juntar várias espécies na mesma imagem - isso pode levar a um resultado errado. Evite também fotos escuras, com demasiada luz ou desfocadas. Se o resultado não for o que esperava, tente novamente com estas dicas em mente.',
        title: 'Como identificar uma planta?',
      },
      section2: {
        description:
          'Tente novamente com outra foto, talvez de outro ângulo.\nVeja se a planta está bem visível e se é a única na imagem.\nProcure um sítio com melhor luz e afaste-se até a planta caber toda no enquadramento.\nAinda sem resultado? Pode sempre encontrar a planta por si: basta escrever o nome na pesquisa.',
        title: 'A minha planta não é identificada',
      },
      section3: {
        description:
          'A nossa base de dados tem mais de 20 000 espécies, das plantas de interior e flores de jardim aos líquenes e musgos. Também pode utilizar a Verdlet para identificar árvores, arbustos ou suculentas. A algumas plantas ainda falta uma descrição completa ou dicas de cuidados, mas os nossos especialistas estão sempre a acrescentar novas. Se tiver uma dúvida ou uma sugestão, ou se não encontrar uma planta de que gosta, escreva-nos para {{ contactAddress }}',
        title: 'Quantas plantas consegue identificar a Verdlet?',
      },
      section4: {
        description:
          'Em O meu jardim, o separador Tarefas mostra que plantas precisam de si hoje ou noutro dia. Ative Lembretes automáticos numa tarefa e a Verdlet envia-lhe uma notificação quando chegar a altura.',
        title: 'Como posso ver rapidamente que plantas precisam de atenção?',
      },
      section5: {
        description:
          'Pode alterar o calendário de manutenção na página da planta ou na página dos lembretes.',
        title: 'Como posso alterar o calendário de manutenção?',
      },
      section6: {
        description: 'Deixe-nos o seu feedback e atualizaremos a Verdlet de acordo com as suas necessidades',
        title: 'Preciso de mais uma funcionalidade',
      },
    },
    signUpCard: {
      subtitle: 'Registe-se ou inicie sessão se\njá tem uma conta',
      title: 'Registar-se',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Mantenha as suas plantas felizes!',
    welcomeVerdlet: 'Bem-vindo ao Verdlet',
  },
  identification: {
    switchCamera: 'Mudar de câmara',
    addPlantModal: {
      cameraSubtitle: 'Identifique árvores, plantas, etc.',
      cameraTitle: 'Tirar uma foto',
      gallerySubtitle: 'Carregar a foto de uma planta',
      galleryTitle: 'Selecionar a partir da Galeria',
      title: 'Adicionar planta',
    },
    cameraFeatureType: {
      multiple: 'Várias',
      single: 'Identificar',
    },
    disease: {
      askExpert: 'Perguntar ao Botânico',
      exploreDisease: 'Explorar doenças',
      noResult: {
        resultCardTitle:
          'Não encontra a doença que procura?\nIr para <0>{{ redirectPageName }}</0> ou tentar novamente',
        subtitle: 'Nada encontrado.\nTente uma nova pesquisa.',
        title: 'Sem resultados de doenças',
      },
      search: {
        headerTitle: 'Problemas comuns',
        placeholder: 'Pesquisar problemas',
        redirectPageName: 'a câmara',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identificar novamente',
      defaultSubtitle: 'Siga as dicas abaixo para uma melhor identificação',
      defaultTitle: 'Sem resultados de identificação',
      disease: 'Não encontrámos nenhuma doença',
      plant: 'Não conseguimos identificar a sua planta',
    },
    noResult: {
      redirectPageName: 'Procurar',
      resultCardTitle:
        'Não encontra a planta que procura?\nIr para <0>{{ redirectPageName }}</0> ou tentar novamente',
      subtitle: 'Sem identificação. Por favor, tente outra fotografia ou procure pelo nome.',
      title: 'Sem resultados de identificação',
    },
    scanTypes: {
      disease: 'Identificador de doença',
      mushroom: 'Cogumelo',
      plant: 'Identificador de planta',
      toxicity: 'Toxicidade',
      tree: 'Árvore',
      weed: 'Erva daninha',
    },
    tips: {
      subtitle: 'Deixe espaço suficiente para a planta no enquadramento',
      title: 'Dicas de identificação',
      'unchecked-1': 'Demasiado perto',
      'unchecked-2': 'Demasiado longe',
      'unchecked-3': 'Várias espécies',
    },
    tutorial: {
      multiple: {
        subtitle: 'Mostre bem a planta em cada foto, de ângulos diferentes',
        title: 'Várias fotos',
      },
      mushroom: {
        subtitle: 'Escolha um ângulo de onde você pode ver o cogumelo inteiro',
        title: 'Identificar cogumelo',
      },
      single: {
        subtitle: 'Alinhe sua planta no enquadramento para identificá-la e saber mais',
        title: 'Centralizar sua planta',
      },
    },
  },
  process: {
    description: 'Analisamos a sua planta com IA',
    step1: 'A analisar imagem',
    step2: 'A detetar folhas',
    step3: 'A identificar planta',
    title: 'Análise em curso',
  },
  potentialResults: {
    dislike: 'Não gosto',
    feedbackQuestion: 'Está satisfeito com os resultados?',
    feedbackSubtitle: 'Obrigado pelo feedback!',
    like: 'Gosto',
    subtitle: 'As {{ count }} plantas mais próximas estão listadas',
    title: 'Possíveis resultados',
    questionnaire: {
      subtitle: 'Ajuda-nos a melhorar o nosso serviço',
      title: 'Enviar feedback',
      options: {
        '1': 'Não identificou a minha planta.',
        '2': 'Esperava mais pormenores.',
        '3': 'A funcionalidade parece incompleta.',
        '4': 'Esperava resultados mais rápidos.',
        '5': 'Não vale a assinatura.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Requisitos de cuidados',
    pestsAndDisease: 'Pragas e doenças',
    saveToMyGarden: 'Guardar no Meu Jardim',
    scientificClassifications: 'Classificação científica',
    careGuide: {
      optimalCare: 'Cuidados ideais',
      plantCare: 'Cuidados com as plantas',
    },
    careSettings: {
      allowLocation: 'Permitir localização',
      allowLocationDescription:
        'Permita o acesso à localização nas configurações do telemóvel, para que a Verdlet possa anotar onde está a sua planta.',
      goToSettings: 'Ir para configurações',
      plantGroup: 'Grupo da planta',
      remove: 'Remover esta planta',
      removeConfirmMessage: 'Tem a certeza de que pretende remover a planta?',
      removeSuccess: 'Planta removida',
      retire: 'Eliminar planta',
      retireConfirmMessage: 'Tem a certeza que pretende eliminar a planta?',
      retireSuccess: 'Planta eliminada',
      schedule: 'Calendário de cuidados',
      settings: 'Configurações de cuidados',
      warningTitle: 'Aviso',
      location: {
        subtitle: 'Onde está a sua planta?',
        title: 'Localização da planta',
      },
      waterCalculator: {
        subtitle: 'Descubra a água de que precisa',
        title: 'Quantidade de água',
      },
    },
    classificationsKeys: {
      class: 'Classe',
      family: 'Família',
      genus: 'Género',
      order: 'Ordem',
      phylum: 'Filo',
    },
    notes: {
      editNote: 'Editar nota',
      placeholder: 'Digite sua nota aqui',
      uploading: 'Sua nota está sendo criada',
      editNoteOptions: {
        deleteMessage: 'Tem certeza de que deseja excluir esta observação?',
        deleteSuccess: 'Nota excluída',
        description: 'Selecione uma ação',
      },
      empty: {
        subtitle:
          'A história de sua planta está apenas começando.\nAdicione uma nota para acompanhar seu crescimento e cuidado!',
        title: 'Sem notas',
      },
    },
    pagerTitles: {
      careGuide: 'Cuidados',
      plantInfo: 'Informações',
      plantNotes: 'Notas',
    },
    quickInfo: {
      title: 'Informações rápidas',
      sections: {
        depth: 'Profundidade',
        frost: 'Geada',
        germination: 'Germinação',
        harvest: 'Colheita',
        matureHeight: 'Altura adulta',
        season: 'Estação',
        soilPh: 'pH do solo',
        spacing: 'Espaçamento',
        sun: 'Sol',
        water: 'Água',
      },
    },
    saveToGarden: {
      success: 'Planta adicionada a {{ groupName }}',
    },
    sections: {
      articles: 'Artigos',
      culture: 'Cultivo',
      faq: 'FAQs',
      overview: 'Visão geral',
      requirements: 'Requisitos',
    },
    toxicity: {
      nonToxic: 'Não tóxico',
      poisonous: 'Tóxica',
      poisonousToAnimals: 'Tóxica para animais',
      poisonousToHumans: 'Tóxica para pessoas',
      safe: 'Não é tóxica',
      safeToAnimals: 'Segura para animais',
      safeToHumans: 'Segura para pessoas',
      toxic: 'Tóxico',
    },
    disclaimerCard: {
      content:
        'As informações sobre toxicidade podem conter erros. Não use o Verdlet como única fonte de informação e não coma nenhuma planta sem consultar um especialista.',
      title: 'Atenção',
    },
  },
  diseaseDetail: {
    disclaimer:
      'O problema foi diagnosticado a partir das suas fotos e o resultado pode estar errado. Antes de tratar a planta, verifique se os sintomas correspondem mesmo ao problema indicado.',
    subtitle: 'Doenças',
    sections: {
      overview: 'Visão geral',
    },
  },
  mushroomDetail: {
    disclaimer: 'Nunca se baseie numa única fonte de informação para comer ou tocar num cogumelo.',
    characteristics: {
      hymeniumattachment: 'Inserção do himénio',
      hymeniumtype: 'Tipo de himénio',
      mushroomcapshape: 'Forma do chapéu',
      mushroomecologicaltype: 'Tipo ecológico',
      sporeprintcolor: 'Cor da esporada',
      stipecharacter: 'Aspeto do pé',
      title: 'Características',
    },
    toxicity: {
      edibility: 'Comestibilidade',
      notPoisonous: 'Seguro',
      notSafeToEat: 'Não comestível',
      poisonous: 'Venenoso',
      safeToEat: 'Comestível',
      toxicity: 'Toxicidade',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Esta identificação e as informações de segurança são apenas uma referência geral e podem não ser 100% exatas. Nunca coma, toque ou entre em contato com uma planta apenas com base neste resultado. Sempre confirme com um especialista qualificado antes de considerar uma planta segura para pessoas, animais ou o meio ambiente.',
    disclaimerSafe:
      'Não podemos garantir totalmente que esta identificação e a sua classificação de segurança estejam corretas, mesmo quando a foto parece corresponder na perfeição. Recomendamos que todos busquem a confirmação de um especialista qualificado antes de manusear ou comer a planta, ou de deixar que pessoas ou animais entrem em contato com ela.',
  },
  myGarden: {
    allPlants: 'Todas as minhas plantas',
    maxPlantCount:
      'O seu grupo atingiu o número máximo de plantas. Crie um novo grupo ou remova plantas do grupo',
    chooseGarden: {
      description:
        'Agrupe as suas plantas por local ou plano de manutenção para cuidar delas mais facilmente.',
      title: 'Escolha um jardim',
    },
    createGroup: {
      description: 'Crie espaços onde pode colocar as suas plantas e vê-las crescer',
      inputPlaceholder: 'Nome do grupo',
      inputTitle: 'Criar grupo',
      success: 'Criado {{ groupName }}.',
      title: 'Criar novo grupo',
      errors: {
        alreadyExists: 'O nome do grupo já está a ser utilizado!',
        maxGroupError: 'O seu jardim atingiu o número máximo de grupos. Apague um grupo para continuar.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Adicionar primeira planta',
      description: 'Faça a gestão da sua família de plantas, veja dicas e acompanhe o crescimento aqui.',
      title: 'O seu jardim está vazio',
    },
    emptyGroup: {
      addFirstPlant: 'Adicionar primeira planta',
      description: 'Adicione a primeira planta ao grupo para começar.',
      title: 'O grupo está vazio',
    },
    groupOptions: {
      addNewPlant: 'Adicionar nova planta ao grupo',
      description: 'O que pretende fazer no seu jardim?',
      editGroup: 'Editar nome do grupo',
      editGroupName: {
        placeholder: 'Introduzir nome do grupo',
        success: 'Nome do grupo alterado para {{ newGroupName }}',
        title: 'Editar nome do grupo',
        error: {
          alreadyExists: 'O nome do grupo já está a ser utilizado!',
        },
      },
      removeGroup: {
        success: 'Grupo {{ groupName }} foi removido',
        title: 'Apagar grupo',
        alert: {
          message: 'Tem a certeza de que pretende apagar o grupo?',
          title: 'Aviso',
        },
      },
    },
    groups: {
      addPlant: 'Adicionar planta',
      newGroup: 'Novo grupo',
      plants: 'plantas',
      title: 'Grupo',
    },
    plantOptions: {
      changeGroup: 'Mudar de grupo',
      deletePlant: 'Eliminar planta',
      description: 'O que pretende fazer com a sua planta?',
      editName: {
        placeholder: 'Introduzir nome da planta',
        success: 'Nome da planta alterado para {{ newPlantName }}',
        title: 'Editar nome',
        error: {
          alreadyExists: 'O nome da planta já está a ser utilizado!',
        },
      },
      removeFromGroup: {
        success: 'Planta removida',
        title: 'Remover do Grupo',
        alert: {
          message: 'Tem a certeza de que pretende remover a planta?',
          title: 'Aviso',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Estamos salvando {{ plantName }} em sua lista',
      title: 'Salvando a planta',
    },
    snapHistory: {
      cancel: 'Cancelar',
      delete: 'Eliminar',
      deleteSuccess: 'Identificação eliminada.',
      deleteWarningMessage: 'Tem a certeza de que pretende eliminar a identificação?',
      deleteWarningTitle: 'Aviso',
      loading: 'A carregar fotos anteriores...',
      title: 'Fotos',
      noSnap: {
        buttonTitle: 'Identificar planta',
        subtitle: 'Tire fotos das plantas à sua volta para saber o que são.',
        title: 'Sem histórico de fotos',
      },
    },
    tabs: {
      garden: 'O meu jardim',
      history: 'Histórico',
      tasks: 'Tarefas',
    },
    tasks: {
      addFirstPlant: 'Adicionar primeira planta',
      addFirstTask: 'Adicionar primeira tarefa',
      addTask: 'Adicionar tarefa',
      nextTask: 'Próxima tarefa: {{date}}',
      noPlantDescription: 'Adicione a primeira planta e cuide dela dia após dia',
      noPlantTitle: 'Não tem tarefas',
      noTaskDescription: 'Para nunca se esquecer de cuidar das suas plantas',
      noTaskForThisDayDescription: 'Adicione um lembrete e cuide das suas plantas dia após dia',
      noTaskForThisDayTitle: 'Não tem tarefas neste dia',
      noTaskForTodayDescription: 'Mas pode criar uma nova ou ver as próximas',
      noTaskForTodayTitle: 'Sem tarefas para hoje',
      noTaskTitle: 'Vamos criar as primeiras tarefas',
      tasksCompleted: 'Tarefa concluída.',
      todayCompleted: 'Tarefa concluída',
      createTask: {
        autoReminders: 'Lembretes automáticos',
        autoRemindersDescription: 'Avisar-me quando for hora dos cuidados',
        deleteTask: 'Apagar tarefa',
        remindMeAbout: 'Lembrar-me de',
        repeat: 'Repetir',
        selectPlant: 'Selecionar planta',
        time: 'Hora',
        title: 'Criar tarefa',
        reminders: {
          cutting: 'Corte',
          fertilizing: 'Fertilização',
          misting: 'Aspersão',
          rotating: 'Rotação',
          watering: 'Rega',
        },
        repeatTime: {
          days: 'Dias',
          months: 'Meses',
          weeks: 'Semanas',
        },
      },
      editTask: {
        title: 'Editar tarefa',
      },
    },
  },
  plantCare: {
    cutting: 'Cortar',
    fertilizing: 'Fertilizar',
    misting: 'Vaporizar',
    rotating: 'Rodar',
    watering: 'Regar',
  },
  vacationMode: {
    perfectForYou: 'Se você não quer levar suas plantas nas férias, este modo é perfeito para você!',
    tryItNow: 'Experimente agora!',
    turnOff: 'Desligue',
    turnOffVacationMode: 'Desligar o modo de férias',
    turnOffVacationModeDescription:
      'O modo de férias termina {{ endDate }}. Tem certeza de que deseja desligá-lo?',
    vacationMode: 'Modo de férias',
    welcomeTo: 'Bem-vindo ao',
    step1: {
      subtitle: 'Escolha quanto tempo você vai ficar fora',
      title: 'PASSO 1',
    },
    step2: {
      readyInMoment: 'Pronto em instantes',
      subtitle: 'Confira o cronograma de cuidados',
      title: 'PASSO 2',
      totalDays: 'Total de dias: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Aproveite suas férias sem preocupações',
      modeSet: 'Modo de férias ativado!',
      subtitle: 'Compartilhe a programação',
      title: 'PASSO 3',
    },
  },
  notifications: {
    allow: 'Permitir notificações',
    description:
      'Permita as notificações para ter os cuidados das suas plantas sempre em dia: regas, fertilização e tudo o que as mantém saudáveis.',
    title: 'Não perca nenhum lembrete',
  },
  askBotanist: {
    aiChatHeaderTitle: 'Botânico IA',
    askBotanist: 'Perguntar ao Botânico',
    bannerTitle:
      'Obtenha conselhos sobre plantas instantaneamente — alimentado por IA, com a confiança dos botânicos.',
    camera: 'Câmera',
    chatExport: 'Exportação de Chat',
    noImageUploadCredit:
      'Já não tem imagens para o chat, por isso a sua foto não será enviada ao botânico IA. Ainda pode fazer a sua pergunta por escrito.',
    photos: 'Fotos',
    welcomeMessage:
      'Olá! Você pode me perguntar qualquer coisa sobre suas plantas. Precisa de dicas sobre rega, luz ou pragas? Estou aqui para ajudar suas plantas a crescer bem.',
    attachmentError: {
      description: 'Por favor, carregue um documento com menos de 10 MB',
      submit: 'Carregar de novo',
      title: 'Ocorreu um erro',
    },
    card: {
      headerSubtitle: 'Perguntar ao Botânico',
      headerTitle: 'Ferramentas de especialista',
      subtitle: 'Conselhos de um especialista',
      title: 'Use o chatbot ilimitado',
    },
    chat: {
      placeholder: 'Escreva qualquer coisa...',
    },
    exportError: {
      description: 'Falha ao exportar o chat',
      title: 'Ocorreu um erro',
    },
    inbox: {
      aiBotanist: 'Botânico IA',
      deleteAlert: 'Tem a certeza de que deseja apagar este chat?',
      title: 'A minha caixa de entrada',
      empty: {
        subtitle: 'Enquanto fala com a IA, as suas conversas aparecem aqui.',
        title: 'Sem conversas',
      },
    },
    newQuestion: {
      title: 'Nova pergunta',
      titleLength: 'De 3 a 40 caracteres',
      fields: {
        email: {
          label: 'E-mail',
          placeholder: 'O seu e-mail',
        },
        photos: {
          label: 'Fotos',
        },
        plantType: {
          label: 'Tipo de planta',
          text: 'Selecionar',
        },
        question: {
          label: 'Pergunta',
          placeholder: 'A sua pergunta',
        },
        title: {
          label: 'Título',
          placeholder: 'Título da pergunta',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Buscar uma planta',
    },
    sections: {
      category: 'Procurar por categoria',
      gardeningTips: 'Dicas de jardinagem',
      harvest: 'Colheita em casa',
      plantTools: 'Ferramentas para plantas',
      suggestions: 'Sugestões',
      trending: 'Tendências',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Buscar plantas, flores, árvores',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Plantas incompatíveis',
      companionPlants: 'Plantas companheiras',
      diseases: 'Doenças',
      info: 'Informações',
      nutrition: 'Nutrição',
      overview: 'Visão geral',
      pests: 'Pragas',
      quickInfo: 'Informações rápidas',
      varieties: 'Variedades',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Fazer o quiz! >',
    sectionDescription: 'Quanto sabe de botânica?',
    sectionTitle: 'Quiz semanal',
    unavailableTitle: 'Você completou o teste. O próximo chega na segunda-feira.',
    wrongSubtitle: 'Talvez da próxima vez...',
    wrongTitle: 'Não se preocupe',
    intro: {
      banner: 'Quiz da semana {{ week }}',
      subtitle: 'Este questionário tem 3 perguntas.',
      title: 'Bem-vindo ao',
    },
    result: {
      description1: 'Você respondeu {{ correctCount }}/{{ totalCount }} corretamente.',
      description2: 'Temos certeza de que você vai acertar todas na próxima vez.',
      subtitle: 'Teste desta semana concluído',
    },
  },
  waterCalculator: {
    great: 'Ótimo!',
    letsStart: 'Vamos começar',
    search: {
      headerTitle: 'Plantas populares',
    },
    step1: {
      subtitle: 'Responda ao questionário para saber de quanta água a sua planta precisa',
      title: 'Calculadora de rega',
    },
    step2: {
      title: 'Onde está a sua planta?',
      area: {
        indoor: {
          subtitle: 'Sala, cozinha, quarto, etc.',
          title: 'Interior',
        },
        outdoor: {
          subtitle: 'Somente o Jardim',
          title: 'Exterior',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Não sei',
      title: 'Indique o nível de humidade em redor da planta',
    },
    step4: {
      dontKnowButtonTitle: 'Não sei',
      title: 'Indique a temperatura em redor da planta',
    },
    step5: {
      dontKnowButtonTitle: 'Não sei',
      title: 'Indique o diâmetro do vaso',
    },
    step6: {
      subtitle: 'P.S. As necessidades dependem do vaso, do solo, da luz, da estação e do local.',
      title: 'Água para a sua planta',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Ajuste os filtros para ver mais resultados',
    noMatchingPlantsTitle: 'Sem plantas correspondentes',
    title: 'Encontrar plantas',
    banner: {
      subtitle: 'As plantas perfeitas para você!',
      title: 'Planta perfeita',
    },
    loading: {
      message: 'Criando sua lista de plantas...',
      title: 'Planta correspondente',
    },
    result: {
      title: 'Plantas para si ({{ count }})',
    },
    sections: {
      plantType: 'Tipo de planta',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Nível atual',
      helpText:
        'O medidor de luz é uma funcionalidade que mede a intensidade da luz utilizando a lente da câmara. Avalia a luminosidade do ambiente em redor e ajusta a velocidade e a abertura em conformidade. Como a luz natural e a artificial possuem temperaturas de cor e composições espetrais distintas, o medidor de luz pode fazer a distinção entre elas. É importante notar que as plantas também captam a luz natural e artificial de forma diferente. Por isso, para obter resultados precisos, aconselhamos a utilização desta funcionalidade exclusivamente durante as horas de luz.',
      label: 'Luz',
      title: 'Utilize o medidor de luz das 10h às 19h para resultados mais precisos.',
      state: {
        dark: 'Escuro',
        fullSun: 'Pleno sol',
        partSun: 'Meia-sombra',
        shade: 'Sombra',
      },
    },
  },
  onboarding: {
    hardRateText: 'Mostre o seu amor com uma avaliação na {{ storeName }}.',
    hardRateTitle: 'Ajude-nos a crescer',
    getStartedLoginModal: {
      haveAccount: 'Já tenho uma conta',
      title: 'Bem-vindo ao Verdlet! Pronto para explorar a jardinagem?',
    },
    getStartedV2: {
      description: 'Identifique <0>{{ moreThan }}</0> plantas com 88% de exatidão',
      descriptionStep2: '& receba lembretes na hora certa!',
      highlightKey: 'mais de 3000',
      title: 'Bem-vindo ao Verdlet',
      titleStep2: 'Cuide das suas plantas',
    },
    getStarted: {
      description: 'Identifique <0>{{ moreThan }}</0> plantas com 88% de exatidão',
      highlightKey: 'mais de 3000',
      title: 'Bem-vindo ao Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Tire uma fotografia e conheça a planta!',
      },
    },
    step2: {
      step2v1: {
        title: 'Receba guias de cuidados',
      },
    },
    step3: {
      step3v1: {
        title: 'Receba lembretes atempadamente!',
      },
    },
    weed: {
      step1: {
        title: 'Transforme seu gramado seco em um gramado cheio de vida!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Toque aqui para identificar sua primeira planta! Você pode usar a planta que preparamos ou tirar suas próprias fotos',
    tooltipTapHere: 'Agora, toque aqui!',
    tooltipTitle: 'Identifique a sua planta!',
    tooltipWhichPlant: 'Quer saber que planta é?',
    step1: {
      description: 'Identifique a planta que preparamos para você, para ver quão rápido e fácil é o Verdlet.',
      title: 'Preparámos uma planta',
      tryExample: 'Experimentar com um exemplo',
      tryReal: 'Identificar a minha planta',
    },
  },
};
