using static Duzoru.Config.AppDefine;
using static Duzoru.Config.AppDefine.SceneType;

namespace Duzoru.Config;

/// <summary>
/// What players call the scenes. Those without a name are parts of others, belong to the developers or are older spellings:
/// no menu and no page leads to them.
/// </summary>
static class SceneNames
{
    static readonly Dictionary<SceneType, string> names = new()
    {
        [SceneType.Login] = "タイトル", [DataDownload] = "データのダウンロード", [TutorialMovie] = "オープニング",
        [TutorialWorldIntroduction] = "こだまの街", [TutorialStory] = "はじまりのおはなし",

        [MyPage] = "マイページ", [Mission] = "ミッション", [Home] = "ホーム", [Top] = "トップ", [Room] = "ルーム",
        [OrvendAwardTop] = "アワード", [OrvendAwardReport] = "アワードの発表",

        [QuestMenuTop] = "クエスト", [QuestMenuWorldSelect] = "ワールドをえらぶ", [QuestMenuStageSelect] = "ステージをえらぶ",
        [QuestMenuEventQuest] = "イベントクエスト", [QuestMenuJoinQuest] = "協力クエスト", [QuestPlayBattleController] = "クエストバトル",
        [QuestOutBattleResult] = "クエストの結果", [QuestEventRanking] = "イベントランキング",

        [CardMenu] = "カード", [CardMaterialSelection] = "カード一覧", [CardBaseSelection] = "育てるカード", [CardMerge] = "強化",
        [Evolution] = "進化", [LimitBreak] = "限界突破", [DeckTop] = "デッキ", [DeckEdit] = "デッキ編成", [DeckCardSelect] = "デッキのカード",
        [DeckCardEdit] = "カードの入れかえ", [DeckSkillList] = "デッキのスキル", [JobTop] = "ジョブ", [JobRoleTypeList] = "ジョブ一覧",

        [GachaEvent] = "トリベル", [GachaAnimation] = "トリベルを鳴らす", [GachaOnceResult] = "トリベルの結果", [GachaTimesResult] = "トリベルの結果（まとめて）",

        [LibraryMemberDetail] = "メンバー", [MemberTop] = "メンバー一覧", [CharacterMenu] = "メンバーのメニュー", [Album] = "アルバム",
        [FavoriteMemberTop] = "神推し", [ChangeFavoriteMember] = "神推しをえらぶ",

        [AppMenu] = "メニュー", [MainMenu] = "メインメニュー", [OtherMenu] = "そのほか", [ItemList] = "アイテム", [ShopTop] = "ショップ",
        [OptionSettingTop] = "設定", [Help] = "ヘルプ", [HelpSub] = "ヘルプの項目",
        [SceneType.Profile] = "プロフィール", [ProfileAppealCard] = "アピールカード", [ProfileContact] = "れんらく",
        [HomeCardTop] = "ホームのカード", [HomeCardSelect] = "ホームのカードをえらぶ", [HomeCardsSelect] = "ホームのカードをまとめてえらぶ",

        [FriendTop] = "フレンド", [FriendAdd] = "フレンドをさがす", [FriendRecommendList] = "おすすめのフレンド", [FriendFollowList] = "フォロー",
        [FriendFollowerList] = "フォロワー", [FriendFollowerDelete] = "フォロワーの整理", [FriendBlockList] = "ブロックリスト",

        [BbsThreadList] = "掲示板", [BbsSearchThread] = "スレッドをさがす", [BbsNewThread] = "スレッドを立てる",
        [BbsReplyList] = "スレッド", [BbsMessagePost] = "書きこむ",

        [RankingTop] = "ランキング", [GuildRanking] = "ギルドランキング",
        [MedalTradeTop] = "メダル交換所", [MedalTradeSeries] = "メダル交換のシリーズ", [MedalTradeMemberCard] = "メダルとカードの交換",
        [MedalTradeOtherItem] = "メダルとアイテムの交換", [MedalTradeFurniture] = "メダルと家具の交換",

        [GuildTop] = "ギルド", [GuildSearch] = "ギルドをさがす", [GuildMemberList] = "ギルドのメンバー", [GuildManagement] = "ギルドの運営",
        [GuildPersonalSetting] = "ギルドの個人設定", [GuildScoutManagement] = "ギルドからの招待", [GuildInvitationApproval] = "ギルドへの勧誘",
        [GuildSubScriptionEdit] = "ギルドの紹介文", [GuildTacticsDescription] = "ギルドの作戦", [GuildFavoriteQiraMemberDetail] = "ギルドの推し",
        [GuildFavoriteQiraMemberEdit] = "ギルドの推しをえらぶ", [GuildFavoriteQiraMemberSet] = "ギルドの推しを決める",
        [GuildBoxGachaEvent] = "ギルドボックス", [GuildBoxGachaItemList] = "ギルドボックスの中身",

        [GvgTop] = "ギルドバトルのご案内", [GvgBattleController] = "ギルドバトル", [BattleGvG] = "ギルドバトルの舞台", [GvgOutBattleTop] = "ギルドバトルの準備",
        [GvgResult] = "ギルドバトルの結果", [GvgOutBattleResult] = "ギルドバトルの戦績", [GvgBattleEventTop] = "ギルドバトル祭",
        [GvgBattleEventRanking] = "ギルドバトル祭のランキング", [GvgBattleEventRealIncentive] = "ギルドバトル祭のごほうび", [WarMootResultAnimation] = "ギルドバトル祭の結果",
    };

    /// <returns>Nothing for a scene that players don't go to.</returns>
    public static string? Of(string scene) =>
        Enum.IsDefined(typeof(SceneType), scene) ? names.GetValueOrDefault(Enum.Parse<SceneType>(scene)) : null;
}
