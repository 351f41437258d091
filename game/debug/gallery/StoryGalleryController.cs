/*
 * Fills the list on start with rows for web pages, conversations, guides, a change of costume,
 * loading screens and a film, and gives the banner view its data. Rows that need something loaded
 * run a coroutine first and open their view afterwards; the others open it directly. A tapped
 * banner, a closed costume popup and a press on the node that the guide points at come back
 * through public methods, which answer with a small popup.
 */
using System.Collections;
using Duzoru.AssetBundle.Background;
using Duzoru.Data.Mst;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Costume;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Banner;
using Duzoru.Model.Costume;
using Duzoru.Model.Tips;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tips;
using Duzoru.View.Common;
using Duzoru.View.Common.Costume;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.ResourceFile;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.Controller.Common;

/// <summary>Opens pages, conversations and whatever else covers a scene for a while, to look at and to try.</summary>
public sealed class StoryGalleryController : ListGalleryController, ICommonBannerEventHandler, IHideCostumePopupEventHandler
{
    /// <summary>What the guide points at.</summary>
    [Authored] Node shown = null!;

    [Authored] CommonBannerParts banners = null!;

    public void OnBanner(int bannerMstId) => OnShowOkPopup($"バナー{bannerMstId} っす！", null, null);

    protected override void OnStarted()
    {
        // The first three in the table's order, or fewer if it's shorter.
        var firstThree = Rdb.Instance.GetDataSync<BannerMstRecord>().Take(3).Select(static row => new BannerDataModel(row));
        banners.SetData(firstThree, CommonBannerParts.BannerSize.LSize);
        Add("お知らせのページ", () => OnShowWebView(CommonWebViewPopupWithTitlePartsName, "/web/announce/body?announceMstId=1", null, "お知らせ"));
        Add("ないページ", () => OnShowWebView(CommonWebViewPopupWithTitlePartsName, "/web/nowhere", null, ""));
        // Talk is the loader's callback, so the conversation opens once the load has ended, and
        // has to cope with a null background.
        Add("コーチとふたり",
            () => Run(QuestOutBackgroundAssetLoader.Instance.LoadQuestOutBackground("storybackground", "home_stage_day", Talk)));
        Add("ガイド", () => Guide(isWaiting: false));
        Add("ガイドが待つ", () => Guide(isWaiting: true));
        Add("着替え", Dress);
        // The instance is looked up on the tap and not when the row is made, so it only has to
        // exist by then.
        Add("ロード", () => Run(Load(LoadingScreenView.Instance!.Show, LoadingScreenView.Instance!.Hide)));
        Add("ログインのロード", () => Run(Load(LoadingTipsView.Instance!.Show, LoadingTipsView.Instance!.Hide)));
        Add("カードの説明", () => MiniTutorialManager.Instance!.ShowPopup(MiniTutorialManager.MiniTutorialType.CardMerge, null));
        Add("ギルドバトルの説明", () => MiniTutorialManager.Instance!.ShowGvgPopup(null));
        Add("ギルドバトルの動画", () => Run(Film()));
    }

    void Dress()
    {
        var costumes = CostumeMstModelRepository.Instance.GetAll();
        // Passes off every costume as owned. The master id serves as the data id too, which gives
        // each its own without any data of the player.
        var owned = costumes.Select(static costume =>
            new CostumeDataModel(new() { costumeDataId = costume.CostumeMstId, costumeMstId = costume.CostumeMstId }));
        // The own user has to be loaded by now, unlike for Favorite, which has a fallback.
        OnShowPopup("CostumeChangePopupParts", new CostumeChangePopupData(UserModelRepository.Instance.GetOwn()!, costumes, owned), null);
    }

    /// <summary>
    /// The answer opens from the callback of hiding, so the costume popup is dealt with first.
    /// </summary>
    public void OnHideCostumePopup(PopupView popupView, int costumeMstId) =>
        OnHidePopup(popupView, () => OnShowOkPopup($"衣装{costumeMstId} っす！", null, null));

    static IEnumerator Load(Action<TipsType> show, Action<Action?> hide)
    {
        // The coroutine goes on only when this call has ended, so the tips are asked for before
        // the screen shows. The answer itself isn't used here.
        yield return TipsApi.GetTipsMstList(static _ => { }, onError: null);
        show(TipsType.Quest);
        // Nothing is really loading, so the time is fixed: the screen stays for five seconds and
        // is then hidden.
        yield return Wait.Seconds(5);
        hide(null);
    }

    /// <summary>The title would have fetched its files.</summary>
    IEnumerator Film()
    {
        // The film, its sound sheet and its music are loaded together, and the coroutine waits for
        // them. Showing the film earlier could find them absent.
        yield return ResourceFileManager.Instance.Load(ResourceFileMstModelRepository.Instance.GetByResourceNames(
            ["movie/login/gvg_movie.film", SoundFiles.SheetOf("login/bgm_gvg"), SoundFiles.MusicOf("login/bgm_gvg")]),
            null, static _ => { });
        MiniTutorialManager.Instance!.ShowConfirmMovie(PlayBgm);
    }

    /// <summary>
    /// 0 when there's no own user, so that the conversation can still be opened.
    /// </summary>
    static int Favorite => UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;

    void Talk(Sprite? background)
    {
        // Only lines of a QiraMember name one by id, here 16. The guide and the favourite carry 0,
        // because the favourite's id is given to the popup once, for the whole conversation.
        List<ConversationPopup.StoryData> lines =
        [
            Line("[神推し]、こちらは[コーチ名]さんっす！", CharacterType.Navi, 0, EmotionType.Glad, LocationType.Left),
            Line("は、はじめまして…[コーチ名]さん。\n今日はよろしくお願いします！", CharacterType.FavoriteMember, 0, EmotionType.Shy, LocationType.Right),
            Line("あら、しずくちゃん。そんなに緊張しなくても大丈夫よ。", CharacterType.QiraMember, 16, EmotionType.Default, LocationType.Left),
            Line("つまびさん！ 聴いていたんですか？", CharacterType.FavoriteMember, 0, EmotionType.Surprised, LocationType.Right),
            Line("ふふ。いい声だったわよ。", CharacterType.QiraMember, 16, EmotionType.Laugh, LocationType.Left),
        ];
        OnShowPopup(nameof(ConversationPopup),
            new ConversationPopup.ConversationPopupData(
                lines, Favorite, ConversationPopup.StoryType.Quest, 0, PopupView.PopupMaskType.Default, background), null);

        // The record holds plain numbers, hence the casts. Size and voice are the same for all
        // lines, so only what differs is an argument.
        static ConversationPopup.StoryData Line(string text, CharacterType who, int member, EmotionType emotion, LocationType side) => new()
        {
            storyText = text, characterType = (int)who, qiraMemberMstId = member, emotionType = (int)emotion,
            locationType = (int)side, characterSizeType = 2, voice = "12",
        };
    }

    /// <summary>
    /// Only the second line has the WindowObject status, which goes with the node that is passed
    /// beside the lines. The two rows that call this differ in nothing but isWaiting.
    /// </summary>
    void Guide(bool isWaiting) => OnShowPopup(nameof(MiniConversationPopup), new MiniConversationPopup.MiniConversationPopupData(
    [
        new(new() { storyText = "ねえ、コーチ。ここで何ができるか、知ってる？", emotionType = (int)EmotionType.Default }),
        new(new()
        {
            storyText = "このボタンを押して、\n[神推し]に会いに行こう！",
            emotionType = (int)EmotionType.Glad,
            status = (int)ObjectViewStatus.WindowObject,
        }),
    ], shown, isWaiting), null);

    /// <summary>Bound to what the guide points at.</summary>
    public void Press() => OnHideTopPopup(() => OnShowOkPopup("押したっす！", null, null));
}
