/*
 * Supplies the Japanese texts of the app as one nested object, grouped by screen or feature. The
 * dayjs import is there for its side effect: it registers the Japanese locale data with dayjs, but
 * does not make Japanese the active locale. The other import is type-only and leaves nothing
 * behind at run time. Texts are plain strings in which `{{ name }}` marks a value to fill in,
 * numbered tag pairs such as `<0>…</0>` enclose a span, and `\n` breaks the line. The locale tests
 * flatten this object and compare its names and marks with the English set.
 */
import 'dayjs/locale/ja';

import type { TranslationSet } from './en';

/**
 * Adding or renaming a key here has to go together with the English set, because the tests compare
 * the two lists of names. Placeholders may change places, as in `{{ totalCount }}問中{{ correctCount
 * }}問`, but their spelling counts down to the inner spaces: `{{date}}` and `{{ date }}` are
 * different. Numbered tags must keep the English order. The number of `\n` must equal the English
 * one, unless the `ja` entry in the tests gives its own count, such as 5 for
 * `settings:faqSection.section2.description`. A bare `>` as in `詳しく見る >` is allowed, since no
 * digit stands before it.
 */
export const jaTranslations: TranslationSet = {
  common: {
    add: '追加',
    added: '追加済み',
    appName: 'Verdlet',
    attention: 'ご注意',
    back: '戻る',
    cancel: 'キャンセル',
    close: '閉じる',
    complete: '完了',
    congratulations: 'おめでとうございます',
    continue: '続ける',
    create: '作成',
    delete: '削除',
    done: '完了',
    edit: '編集',
    error: 'エラー',
    every: '間隔:',
    get: '開く',
    getStarted: '始める',
    goToLearn: '詳しく見る >',
    gotIt: 'わかりました！',
    help: 'ヘルプ',
    imageLoadError: '画像を読み込めませんでした。',
    loading: '読み込み中',
    learnMore: '詳しく見る',
    next: '次へ',
    notNow: '今はしない',
    ok: 'OK',
    question: '質問',
    reset: 'リセット',
    retake: '再試行',
    save: '保存',
    select: '選択',
    settings: '設定',
    share: '共有',
    showLess: '閉じる',
    showMore: 'もっと見る',
    skip: 'スキップ',
    start: '開始',
    submit: '送信',
    success: '成功',
    tryAgain: 'もう一度お試しください',
    tryAgainLater: '後でお試しください',
    undo: '元に戻す',
    use: '使う',
    viewAll: 'すべて見る',
    warning: '警告',
    week: '週番号',
  },
  tabBarRoutes: {
    'ask-botanist': '植物学者に質問',
    home: 'ホーム',
    'my-garden': 'マイガーデン',
    profile: 'プロフィール',
  },
  search: {
    placeholder: '植物、花、木を検索',
    noResult: {
      redirectPageName: '植物を識別',
      resultCardTitle:
        '探している植物が見つかりませんか？\n <0>{{ redirectPageName }}</0> に移動してください。',
      subtitle: '{{ query }} に該当する結果がありませんでした。\n新しい検索をお試しください。',
      title: '結果なし',
    },
  },
  quickActions: {
    identify: '植物を識別',
  },
  forceUpdate: {
    message:
      'Verdletの新しい改良版をリリースしました。Verdletのすべての機能を最大限に引き出すために、現在のバージョンを更新してください。',
    submit: '今すぐ更新',
    title: '更新が必要です',
  },
  offlineBlocker: {
    description: '接続に問題があるようです。ネットワークの状態をご確認ください',
    title: 'オフラインです',
  },
  maintenance: {
    subtitle:
      'アクセス集中により、Verdletは一時的に利用できません。現在、復旧作業を進めておりますので、しばらくお待ちください。ご理解とご協力に感謝いたします！',
    title: 'メンテナンス中です',
  },
  errorBoundary: {
    description: '一時的な問題が発生しています。もう一度お試しください。',
    mailBody: '発生した不具合について、以下にご記入ください。',
    reportMailSubject: '不具合の報告',
    sendMail: 'メールを送信',
    title: 'エラーが発生しました',
    tryAgain: 'もう一度試す',
  },
  detail: {
    articles: '記事',
  },
  letUsKnow: {
    redirectTitle: 'お知らせください！',
    title: 'この植物の情報が間違っている、または不正確ですか？<0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'あなたの植物のための\nケアツール',
    title: '私たちのツール',
    askBotanist: {
      subtitle: '専門家に相談する',
      title: '植物学者に質問',
    },
    lightMeter: {
      subtitle: '光の量を測る',
      title: '光メーター',
    },
    waterCalculator: {
      subtitle: '必要な水の量を計算する',
      title: '水量計算機',
    },
  },
  plantTools: {
    askBotanist: '植物学者に質問',
    diseaseIdentifier: '病気識別',
    lightMeter: '光メーター',
    mushroomIdentifier: 'キノコ識別',
    plantFinder: '植物ファインダー',
    plantIdentifier: '植物識別ツール',
    toxicityIdentifier: '毒性識別',
    treeIdentifier: '樹木識別',
    waterMeter: '水量計',
    weedIdentifier: '雑草識別',
  },
  permissions: {
    cameraPermissionDescription:
      '植物の写真を撮り、画像から種類を識別するために、カメラへのアクセスが必要です',
    cameraPermissionTitle: 'Verdletがカメラへのアクセスを求めています',
    locationPermission: 'お住まいの地域の天気を表示するために、位置情報へのアクセスが必要です',
    openSettings: '設定を開く',
  },
  location: {
    unavailable: '位置情報なし',
  },
  auth: {
    alreadyHaveAccount: 'アカウントをお持ちですか？',
    confirmationText:
      'アカウントを作成することにより、サービスの<0>プライバシーポリシー</0>、<1>利用規約</1>、<2>サブスクリプションポリシー</2>に同意します。',
    email: 'メールアドレス',
    failedToAppleSignIn: 'Appleでのサインインに失敗しました',
    failedToFacebookSignIn: 'Facebookでのサインインに失敗しました',
    failedToGoogleSignIn: 'Googleでのサインインに失敗しました',
    forgotPassword: 'パスワードをお忘れですか？',
    fullName: 'お名前',
    logIn: 'ログイン',
    login: 'ログイン',
    orContinueWith: 'または次の方法で続ける',
    password: 'パスワード',
    rePassword: 'パスワード（確認）',
    signUp: '新規登録',
    showPassword: 'パスワードを表示',
    signUpMotto: '植物とずっと一緒に！',
    failedToLogin: 'ログインに失敗しました',
    deleteAccount: {
      description:
        'ご利用いただけなくなるのは残念です。本当にアカウントを削除しますか？ 一度確定すると、データは完全に削除されます。',
      logInAgain: 'アカウントを削除するには、先にもう一度ログインしてください。',
      title: 'アカウントを削除',
      reason: {
        alert: {
          message: '本当にアカウントを削除しますか？この操作は取り消せません。',
          title: 'アカウントを削除',
        },
        options: {
          '1': '期待していたものと違った',
          '2': '識別の精度が足りない',
          '3': 'もっと良いアプリを見つけた',
          '4': '機能が足りない',
          '5': '操作がわかりにくい',
          '6': '支払いや返金に問題があった',
          '7': 'その他',
        },
      },
    },
    resetPassword: {
      description:
        'アカウントの作成に使ったメールアドレスを入力してください。パスワード再設定用のリンクをお送りします。',
      descriptionAfterSubmit:
        'パスワード再設定用のリンクをメールでお送りしました。案内に沿って新しいパスワードを設定すると、再びログインできます。',
      sendLink: 'リンクを送信',
      title: 'パスワードの再設定',
    },
    socials: {
      apple: 'Appleで続ける',
      facebook: 'Facebookで続ける',
      google: 'Googleで続ける',
      mail: 'メールで続ける',
    },
    validation: {
      agreementRequired: '利用規約に同意してください',
      emailAlreadyInUse: 'このメールアドレスはすでに使われています！',
      emailInvalid: '有効なメールアドレスを入力してください',
      emailRequired: 'メールアドレスを入力してください',
      fullNameRequired: 'お名前を入力してください',
      invalidEmail: 'メールアドレスが正しくありません',
      passwordMismatch: 'パスワードが一致しません',
      passwordRequired: 'パスワードを入力してください',
      userNotFound: 'このメールアドレスは登録されていません',
      weakPassword: 'パスワードが簡単すぎます',
      wrongCredentials: 'メールアドレスまたはパスワードが正しくありません',
    },
  },
  settings: {
    deleteAccount: 'アカウントを削除',
    faq: 'よくある質問（FAQ）',
    feedback: 'フィードバック',
    location: '位置情報',
    logout: 'ログアウト',
    notifications: '通知',
    privacyPolicy: 'プライバシーポリシー',
    rateUs: '評価する',
    termsOfUse: '利用規約',
    userId: 'ユーザーID',
    userIdCopied: 'ユーザーIDをコピーしました。',
    version: 'バージョン {{ version }}',
    faqSection: {
      section1: {
        description:
          '明るい場所で、植物がフレームにきちんと収まるように撮影してください。花だけ、葉だけ、植物全体のどれでもかまいません。複数の種類が写っていると正しく識別できないことがあるため、1枚の写真には1種類だけを写しましょう。暗い写真、明るすぎる写真、ぼやけた写真は避けてください。思うような結果が出ないときは、これらのコツを参考にもう一度お試しください。',
        title: '植物を識別するには？',
      },
      section2: {
        description:
          '植物を識別できない場合は、別の写真を使用してみてください。\n植物がはっきりと見え、写真に写っている植物が一つであることを確認してください。\n\nより良い照明の場所に移動し、植物がフレーム内に完全に収まり、はっきりと見えるようにしてください。\n\nそれでもうまくいかない場合は、植物検索を使用して手動で植物を見つけることができます。',
        title: '植物を識別できません',
      },
      section3: {
        description:
          '当社のデータベースには、観葉植物や庭の花から地衣類やコケまで、20,000種以上の植物が登録されています。Verdletは樹木、低木、多肉植物も識別できるので、次のお散歩にもぜひお持ちください。詳しい説明やケアのヒントがまだない植物もありますが、専門家が日々新しい情報を追加しています。ご質問やご提案がある場合や、お好きな植物が見つからない場合は、こちらまでお気軽にご連絡ください: {{ contactAddress }}',
        title: 'Verdletは何種類の植物を識別できますか？',
      },
      section4: {
        description:
          'マイガーデンの「タスク」タブで、今日やほかの日にケアが必要な植物を確認できます。タスクの「自動リマインダー」をオンにすると、ケアの時間にVerdletがプッシュ通知を送信します。',
        title: 'ケアが必要な植物をすぐに知るには？',
      },
      section5: {
        description: 'ケアスケジュールは、植物の詳細ページまたはリマインダーのページで変更できます。',
        title: 'ケアスケジュールを変更するには？',
      },
      section6: {
        description: 'フィードバックをお送りいただければ、ご要望に応じてVerdletを改善いたします。',
        title: '欲しい機能があります',
      },
    },
    signUpCard: {
      subtitle: '登録するか、アカウントをお持ちの場合はログインしてください',
      title: '新規登録',
    },
  },
  clipboard: {
    keepYourPlantsHappy: '植物をいつも元気に！',
    welcomeVerdlet: 'Verdletへようこそ',
  },
  identification: {
    switchCamera: 'カメラを切り替え',
    addPlantModal: {
      cameraSubtitle: '木や草花などを識別',
      cameraTitle: '写真を撮る',
      gallerySubtitle: '植物の写真をアップロード',
      galleryTitle: 'ギャラリーから選ぶ',
      title: '植物を追加',
    },
    cameraFeatureType: {
      multiple: '複数',
      single: '識別',
    },
    disease: {
      askExpert: 'AI植物学者に質問',
      exploreDisease: '病気を調べる',
      noResult: {
        resultCardTitle:
          '探している病気が見つかりませんか？\n<0>{{ redirectPageName }}</0> に移動するか、もう一度お試しください。',
        subtitle: '何も見つかりませんでした。\n新しい検索をお試しください。',
        title: '病気の検索結果なし',
      },
      search: {
        headerTitle: 'よくあるトラブル',
        placeholder: 'トラブルを検索',
        redirectPageName: '識別カメラ',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'もう一度識別する',
      defaultSubtitle: '下のコツを参考に、もう一度お試しください',
      defaultTitle: '識別結果なし',
      disease: '病気は見つかりませんでした',
      plant: '植物を識別できませんでした',
    },
    noResult: {
      redirectPageName: '検索',
      resultCardTitle:
        '探している植物が見つかりませんか？\n<0>{{ redirectPageName }}</0> に移動するか、もう一度お試しください。',
      subtitle: '何も識別されませんでした。別の写真を試すか、名前で検索してください。',
      title: '識別結果なし',
    },
    scanTypes: {
      disease: '病気識別',
      mushroom: 'キノコ',
      plant: '植物識別',
      toxicity: '毒性',
      tree: '樹木',
      weed: '雑草',
    },
    tips: {
      subtitle: '植物全体が写るように撮りましょう',
      title: '識別のコツ',
      'unchecked-1': '近すぎる',
      'unchecked-2': '遠すぎる',
      'unchecked-3': '複数の種類',
    },
    tutorial: {
      multiple: {
        subtitle: 'いろいろな角度から植物を撮りましょう',
        title: '複数の写真',
      },
      mushroom: {
        subtitle: 'キノコ全体が写るように撮りましょう',
        title: 'キノコを識別',
      },
      single: {
        subtitle: '植物をフレームに合わせると、種類や詳しい情報がわかります',
        title: '植物を中央に',
      },
    },
  },
  process: {
    description: 'AIがあなたの植物を解析しています',
    step1: '画像を解析中',
    step2: '葉を検出中',
    step3: '植物を識別中',
    title: 'スキャン中',
  },
  potentialResults: {
    dislike: '低評価',
    feedbackQuestion: '結果にご満足いただけましたか？',
    feedbackSubtitle: 'ご協力ありがとうございます！',
    like: '高評価',
    subtitle: '最も近い {{ count }} 件の植物が一覧表示されます',
    title: '候補の植物',
    questionnaire: {
      subtitle: 'サービスの改善に役立てます',
      title: 'フィードバックを送信',
      options: {
        '1': '植物を識別できなかった。',
        '2': '植物の情報がもっと欲しい。',
        '3': '機能が物足りない。',
        '4': '結果が出るのが遅い。',
        '5': '料金に見合わない。',
      },
    },
  },
  plantDetail: {
    careRequirements: '育て方の条件',
    pestsAndDisease: '害虫と病気',
    saveToMyGarden: 'マイガーデンに保存',
    scientificClassifications: '学術分類',
    careGuide: {
      optimalCare: '最適なケア',
      plantCare: '植物ケア',
    },
    careSettings: {
      allowLocation: '位置情報を許可',
      allowLocationDescription:
        '植物の場所を記録できるように、スマートフォンの設定でVerdletに位置情報へのアクセスを許可してください。',
      goToSettings: '設定へ移動',
      plantGroup: '植物のグループ',
      remove: 'この植物を削除',
      removeConfirmMessage: '本当にこの植物を削除しますか？',
      removeSuccess: '植物を削除しました',
      retire: '植物の栽培を終了',
      retireConfirmMessage: '本当にこの植物の栽培を終了しますか？',
      retireSuccess: '植物の栽培を終了しました',
      schedule: 'ケアスケジュール',
      settings: 'ケア設定',
      warningTitle: '警告',
      location: {
        subtitle: '植物を育てている場所',
        title: '植物の場所',
      },
      waterCalculator: {
        subtitle: '必要な水の量を調べる',
        title: '水の量',
      },
    },
    classificationsKeys: {
      class: '綱',
      family: '科',
      genus: '属',
      order: '目',
      phylum: '門',
    },
    notes: {
      editNote: 'メモを編集',
      placeholder: 'ここにメモを入力',
      uploading: 'メモを作成しています',
      editNoteOptions: {
        deleteMessage: '本当にこのメモを削除しますか？',
        deleteSuccess: 'メモを削除しました',
        description: '操作を選択してください',
      },
      empty: {
        subtitle:
          'あなたの植物の物語はまだ始まったばかりです。\n成長と世話を追跡するメモを追加してください。',
        title: 'メモなし',
      },
    },
    pagerTitles: {
      careGuide: 'ケアガイド',
      plantInfo: '植物の情報',
      plantNotes: '植物のメモ',
    },
    quickInfo: {
      title: 'クイック情報',
      sections: {
        depth: '深さ',
        frost: '霜',
        germination: '発芽',
        harvest: '収穫',
        matureHeight: '成長時の高さ',
        season: '季節',
        soilPh: '土壌pH',
        spacing: '株間',
        sun: '日当たり',
        water: '水やり',
      },
    },
    saveToGarden: {
      success: '植物が {{ groupName }} に追加されました',
    },
    sections: {
      articles: '記事',
      culture: '栽培',
      faq: 'よくある質問（FAQ）',
      overview: '概要',
      requirements: '栽培条件',
    },
    toxicity: {
      nonToxic: '非毒性',
      poisonous: '有毒',
      poisonousToAnimals: '動物に有毒',
      poisonousToHumans: '人に有毒',
      safe: '無毒',
      safeToAnimals: '動物に安全',
      safeToHumans: '人に安全',
      toxic: '有毒',
    },
    disclaimerCard: {
      content:
        '毒性に関する情報には誤りが含まれる場合があります。Verdletだけを情報源とせず、専門家に相談せずに植物を口にしないでください。',
      title: 'ご注意',
    },
  },
  diseaseDetail: {
    disclaimer:
      'この診断はお送りいただいた写真に基づくもので、誤っている可能性があります。植物に処置をする前に、症状が診断された問題と本当に一致しているかご確認ください。',
    subtitle: '病気',
    sections: {
      overview: '概要',
    },
  },
  mushroomDetail: {
    disclaimer: '1 つの情報源だけを頼りに、キノコを食べたり触ったりしないでください。',
    characteristics: {
      hymeniumattachment: 'ひだの付き方',
      hymeniumtype: '子実層のタイプ',
      mushroomcapshape: '傘の形',
      mushroomecologicaltype: '生態タイプ',
      sporeprintcolor: '胞子紋の色',
      stipecharacter: '柄の特徴',
      title: '特徴',
    },
    toxicity: {
      edibility: '食用の可否',
      notPoisonous: '安全',
      notSafeToEat: '食べられません',
      poisonous: '有毒',
      safeToEat: '食べられます',
      toxicity: '毒性',
    },
  },
  toxicityDetail: {
    disclaimer:
      'この識別結果と安全性の情報は参考用であり、100% 正確とは限りません。この結果だけをもとに、植物を食べたり触ったりしないでください。人やペット、環境に安全だと判断する前に、必ず専門家にご確認ください。',
    disclaimerSafe:
      '写真が完全に一致しているように見えても、識別結果や安全性の分類が正しいとは保証できません。植物を扱ったり食べたり、人や動物が触れたりする前に、専門家にご確認ください。',
  },
  myGarden: {
    allPlants: 'すべての植物',
    maxPlantCount:
      'グループの植物が上限に達しました。新しいグループを作成するか、グループから植物を削除してください',
    chooseGarden: {
      description: '管理しやすいように、場所や世話のスケジュールで\n植物をグループ分けしましょう。',
      title: '庭を選択',
    },
    createGroup: {
      description: '植物を置く場所ごとにグループを作りましょう',
      inputPlaceholder: 'グループ名',
      inputTitle: 'グループを作成',
      success: '{{ groupName }} を作成しました。',
      title: '新しいグループを作成',
      errors: {
        alreadyExists: 'このグループ名はすでに使われています！',
        maxGroupError: 'あなたの庭は最大グループ数に達しました。\n続行するには、グループを削除してください。',
      },
    },
    emptyGarden: {
      addFirstPlant: '最初の植物を追加',
      description: '植物たちの管理、ケアのヒント、成長の記録がここでできます。',
      title: 'あなたの庭は空です',
    },
    emptyGroup: {
      addFirstPlant: '最初の植物を追加',
      description: '最初の植物をグループに追加して始めましょう。',
      title: 'グループは空です',
    },
    groupOptions: {
      addNewPlant: 'グループに植物を追加',
      description: '庭の編集や操作ができます',
      editGroup: 'グループ名を編集',
      editGroupName: {
        placeholder: 'グループ名を入力',
        success: 'グループ名が {{ newGroupName }} に変更されました',
        title: 'グループ名を編集',
        error: {
          alreadyExists: 'このグループ名はすでに使われています！',
        },
      },
      removeGroup: {
        success: 'グループ {{ groupName }} が削除されました',
        title: 'グループを削除',
        alert: {
          message: '本当にこのグループを削除しますか？',
          title: '警告',
        },
      },
    },
    groups: {
      addPlant: '植物を追加',
      newGroup: '新しいグループ',
      plants: '株',
      title: 'グループ',
    },
    plantOptions: {
      changeGroup: 'グループを変更',
      deletePlant: '植物を削除',
      description: '植物の編集や操作ができます',
      editName: {
        placeholder: '植物名を入力',
        success: '植物名が {{ newPlantName }} に変更されました',
        title: '名前を編集',
        error: {
          alreadyExists: 'この植物名はすでに使われています！',
        },
      },
      removeFromGroup: {
        success: '植物を削除しました',
        title: 'グループから削除',
        alert: {
          message: '本当にこの植物を削除しますか？',
          title: '警告',
        },
      },
    },
    savingToGardenProcessModal: {
      description: '{{ plantName }} をリストに保存しています',
      title: '植物を保存中',
    },
    snapHistory: {
      cancel: 'キャンセル',
      delete: '削除',
      deleteSuccess: '識別結果を削除しました。',
      deleteWarningMessage: '本当にこの識別結果を削除しますか？',
      deleteWarningTitle: '警告',
      loading: '前のスナップを読み込み中…',
      title: 'スナップ',
      noSnap: {
        buttonTitle: '植物を識別',
        subtitle: '身近な植物を撮って調べましょう。',
        title: 'スナップ履歴なし',
      },
    },
    tabs: {
      garden: 'マイガーデン',
      history: 'スナップ履歴',
      tasks: 'タスク',
    },
    tasks: {
      addFirstPlant: '最初の植物を追加',
      addFirstTask: '最初のタスクを追加',
      addTask: 'タスクを追加',
      nextTask: '次のタスク: {{date}}',
      noPlantDescription: '最初の植物を追加して、お手入れを始めましょう',
      noPlantTitle: 'タスクはありません',
      noTaskDescription: '植物のお世話を忘れずに続けられます',
      noTaskForThisDayDescription: '新しいケアのリマインダーを追加して、毎日のお世話を続けましょう',
      noTaskForThisDayTitle: 'この日のタスクはありません',
      noTaskForTodayDescription: '新しいタスクを追加したり、今後のタスクを確認したりできます',
      noTaskForTodayTitle: '今日のタスクはありません',
      noTaskTitle: '最初のタスクを作成しましょう',
      tasksCompleted: 'タスクが完了しました。',
      todayCompleted: '今日は完了',
      createTask: {
        autoReminders: '自動リマインダー',
        autoRemindersDescription: 'ケアの時期を通知で受け取る',
        deleteTask: 'タスクを削除',
        remindMeAbout: 'リマインド設定',
        repeat: '繰り返し',
        selectPlant: '植物を選択',
        time: '時間',
        title: 'タスクを作成',
        reminders: {
          cutting: '剪定',
          fertilizing: '施肥',
          misting: '霧吹き',
          rotating: '回転',
          watering: '水やり',
        },
        repeatTime: {
          days: '日',
          months: 'か月',
          weeks: '週間',
        },
      },
      editTask: {
        title: 'タスクを編集',
      },
    },
  },
  plantCare: {
    cutting: '剪定',
    fertilizing: '肥料',
    misting: '霧吹き',
    rotating: '回転',
    watering: '水やり',
  },
  vacationMode: {
    perfectForYou: '旅行中、植物をお留守番させるなら、このモードがぴったりです!',
    tryItNow: '今すぐ試す！',
    turnOff: 'オフにする',
    turnOffVacationMode: '休暇モードをオフにする',
    turnOffVacationModeDescription: '休暇モードは{{ endDate }}に終了します。本当にオフにしますか？',
    vacationMode: '休暇モード',
    welcomeTo: 'ようこそ',
    step1: {
      subtitle: '留守にする期間を選んでください',
      title: 'STEP 1',
    },
    step2: {
      readyInMoment: 'まもなく準備が整います',
      subtitle: 'ケアスケジュールを確認してください',
      title: 'STEP 2',
      totalDays: '合計日数: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'お世話の心配をせずに、休暇をお楽しみください',
      modeSet: '休暇モードを設定しました！',
      subtitle: 'スケジュールを共有しましょう',
      title: 'STEP 3',
    },
  },
  notifications: {
    allow: '通知を許可',
    description: '通知を許可すると、水やりや施肥など、植物の健康に大切なお世話を忘れずに続けられます。',
    title: 'リマインダーでお世話を忘れずに',
  },
  askBotanist: {
    aiChatHeaderTitle: 'AI植物学者',
    askBotanist: '植物学者に質問',
    bannerTitle: '植物学者も信頼するAIから、植物の専門的なアドバイスをすぐに得よう。',
    camera: 'カメラ',
    chatExport: 'チャット送信',
    noImageUploadCredit:
      'チャットで送れる画像の上限に達したため、写真はAI植物学者に送信されません。質問は引き続きテキストで送れます。',
    photos: '写真',
    welcomeMessage:
      'こんにちは！植物のことなら何でもお尋ねください。水やり、日当たり、害虫でお困りですか？植物が元気に育つように、私がお手伝いします。',
    attachmentError: {
      description: '10 MB 未満のドキュメントをアップロードしてください',
      submit: '再アップロード',
      title: 'エラーが発生しました',
    },
    card: {
      headerSubtitle: '植物学者に質問',
      headerTitle: '専門家のツール',
      subtitle: '専門家に相談する',
      title: 'チャットが使い放題',
    },
    chat: {
      placeholder: '何でも入力してください…',
    },
    exportError: {
      description: 'チャットの送信に失敗しました',
      title: 'エラーが発生しました',
    },
    inbox: {
      aiBotanist: 'AI植物学者',
      deleteAlert: '本当にこのチャットを削除しますか？',
      title: '受信トレイ',
      empty: {
        subtitle: 'AIと話すと、会話がここに表示されます。',
        title: 'チャットなし',
      },
    },
    newQuestion: {
      title: '新しい質問',
      titleLength: '3〜40文字',
      fields: {
        email: {
          label: 'メール',
          placeholder: 'あなたのメールアドレス',
        },
        photos: {
          label: '写真',
        },
        plantType: {
          label: '植物の種類',
          text: '選択',
        },
        question: {
          label: '質問',
          placeholder: '質問の内容',
        },
        title: {
          label: 'タイトル',
          placeholder: '質問のタイトル',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: '植物を検索',
    },
    sections: {
      category: 'カテゴリーから探す',
      gardeningTips: 'ガーデニングのヒント',
      harvest: '家庭菜園の収穫',
      plantTools: '植物ツール',
      suggestions: 'おすすめ',
      trending: '人気上昇中',
    },
  },
  harvestCategories: {
    searchPlaceholder: '植物、花、木を検索',
  },
  harvestDetail: {
    sections: {
      combativePlants: '相性の悪い植物',
      companionPlants: '相性の良い植物',
      diseases: '病気',
      info: '情報',
      nutrition: '栄養',
      overview: '概要',
      pests: '害虫',
      quickInfo: 'クイック情報',
      varieties: '品種',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'クイズに挑戦！ >',
    sectionDescription: 'あなたの植物学者度は？',
    sectionTitle: '週間クイズ',
    unavailableTitle: 'クイズは完了しました。次のクイズは月曜日までお待ちください。',
    wrongSubtitle: '次回...',
    wrongTitle: '気にしないで',
    intro: {
      banner: '第{{ week }}週のクイズ',
      subtitle: 'このクイズは3 つの質問で構成されています。',
      title: 'ようこそ',
    },
    result: {
      description1: '{{ totalCount }}問中{{ correctCount }}問正解です。',
      description2: '次回はきっと全問正解できます。',
      subtitle: '今週のクイズが完了しました',
    },
  },
  waterCalculator: {
    great: 'いいですね！',
    letsStart: '始める',
    search: {
      headerTitle: '人気の植物',
    },
    step1: {
      subtitle: '質問に答えて、必要な水の量を調べましょう',
      title: '水やり計算機',
    },
    step2: {
      title: '植物はどこにありますか？',
      area: {
        indoor: {
          subtitle: 'リビング、キッチン、寝室など',
          title: '室内',
        },
        outdoor: {
          subtitle: '庭のみ',
          title: '屋外',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'わからない',
      title: '植物のまわりの湿度は？',
    },
    step4: {
      dontKnowButtonTitle: 'わからない',
      title: '植物のまわりの温度は？',
    },
    step5: {
      dontKnowButtonTitle: 'わからない',
      title: '鉢の直径は？',
    },
    step6: {
      subtitle: '追記：必要な水の量は、鉢、土、光、季節、場所によって変わります。',
      title: 'あなたの植物に必要な水の量',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'フィルターを変更すると、結果が増えることがあります',
    noMatchingPlantsTitle: '一致する植物なし',
    title: '植物ファインダー',
    banner: {
      subtitle: 'あなたに合う植物を選びましょう!',
      title: '理想の植物',
    },
    loading: {
      message: '植物のリストを作成しています...',
      title: '一致する植物',
    },
    result: {
      title: '一致する植物 ({{ count }})',
    },
    sections: {
      plantType: '植物の種類',
    },
  },
  lightmeter: {
    info: {
      currentLevel: '現在のレベル',
      helpText:
        'ライトメーターは、カメラレンズを利用して光の強度を測定する機能です。周囲の明るさを評価し、それに応じてシャッタースピードや絞りを調整します。\n\n自然光と人工光は、それぞれ異なる色温度やスペクトル特性を持っているため、ライトメーターは両者を区別することができます。植物もまた、自然光と人工光を異なるものとして認識します。そのため、正確な結果を得るためには、日中の使用を推奨します。',
      label: '光',
      title: 'ライトメーターは午前10時から午後7時の間に使うと、最も正確です。',
      state: {
        dark: '暗い',
        fullSun: '日なた',
        partSun: '半日陰',
        shade: '日陰',
      },
    },
  },
  onboarding: {
    hardRateText: '{{ storeName }} でレビューを投稿して、応援してください。',
    hardRateTitle: '私たちの成長をサポートしてください',
    getStartedLoginModal: {
      haveAccount: 'アカウントを持っています',
      title: 'Verdlet へようこそ!ガーデニングを探索する準備はできましたか?',
    },
    getStartedV2: {
      description: '<0>{{ moreThan }}</0>の植物を識別、正確性88%',
      descriptionStep2: '& 適切なタイミングでケアのリマインダーを受け取ろう！',
      highlightKey: '3,000種類以上',
      title: 'Verdletへようこそ',
      titleStep2: '植物のケアを始めよう',
    },
    getStarted: {
      description: '<0>{{ moreThan }}</0>の植物を識別、正確性88%',
      highlightKey: '3,000種類以上',
      title: 'Verdletへようこそ',
    },
    step1: {
      step1v1: {
        title: '写真を撮って植物を識別しましょう！',
      },
    },
    step2: {
      step2v1: {
        title: '植物のケアガイドを活用しましょう',
      },
    },
    step3: {
      step3v1: {
        title: 'ケアの時期をお知らせします！',
      },
    },
    weed: {
      step1: {
        title: '乾いた芝生を、元気な緑の芝生に変えましょう!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'ここをタップして、最初の植物を識別しましょう！ご用意した植物でも、ご自分で撮った写真でも試せます',
    tooltipTapHere: 'ここをタップ！',
    tooltipTitle: '植物を識別しましょう！',
    tooltipWhichPlant: '何の植物か知りたいですか？',
    step1: {
      description: 'ご用意した植物を識別して、Verdletの速さと手軽さをお試しください。',
      title: '植物をご用意しました',
      tryExample: 'サンプルで試す',
      tryReal: '自分の植物を識別する',
    },
  },
};
