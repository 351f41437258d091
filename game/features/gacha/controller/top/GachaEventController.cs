/*
 * Loads what the lottery page needs and hands it to the tabs. OnStarted runs Begin, which waits
 * for the common scene and then gets the tutorial step, the player and the items in turn. After
 * that the tutorial asks for its own lottery and lays a button over the page, while everyone else
 * gets the usual top info and a greeting. Both ways lead to Show, which copies the cached series
 * and groups into the fields the tabs are built from. Requests that fail end in GiveUp.
 */
using System.Collections;
using Duzoru.Config.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.Manager.Gacha;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.Model.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.Gacha;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Gacha;
using Engine;
using Zephan;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;
using static Duzoru.View.Gacha.GachaMenuParts;

namespace Duzoru.Controller.Gacha;

/// <summary>The lottery's top page: what is on offer, in four tabs.</summary>
public sealed partial class GachaEventController : GachaBaseController, IGachaEventHandler
{
    const int entryVoiceId = 105;

    static readonly System.Numerics.Vector2 TutorialButtonPlace = new(71, -362);

    /// <param name="gachaMenuType">The group of lotteries to show.</param>
    public sealed record InitialData(int gachaMenuType) : BaseInitialData;

    [Authored] GachaMenuParts gachaMenuParts = null!;
    [Authored] GachaViewManager gachaViewManager = null!;

    /// <summary>The tutorial's: it lies over the offer's own button, where the guide can point at it.</summary>
    [Authored] Node gachaExecButton = null!;

    List<GachaSeriesModel> gachaSeriesModelListAll = [];
    List<GachaGroupModel> gachaGroupModelList = [];
    string? gachaTopNoticeMessage;
    /// <summary>
    /// Undefined until the step has arrived. It decides whether going back is allowed and which
    /// scene GiveUp leads to.
    /// </summary>
    TutorialType tutorialType = TutorialType.Undefined;

    /// <summary>The tab that was asked for, if any.</summary>
    GachaMenuType transitionGachaMenuType;

    /// <summary>
    /// Show starts the transition itself, once the views are filled.
    /// </summary>
    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        if (data is not InitialData asked) return;
        var tab = (GachaMenuType)asked.gachaMenuType;
        // Any int can be cast to the enum, so None and numbers it doesn't define become Pickup.
        transitionGachaMenuType = tab != GachaMenuType.None && Enum.IsDefined(tab) ? tab : GachaMenuType.Pickup;
    }

    public override void OnTransitionSceneBackStart()
    {
        // Going back works only once the tutorial is finished; while the step is still unknown,
        // nothing happens either.
        if (tutorialType == TutorialType.Finish) ClosePopupOr(() => OnTransitionSceneStart(SceneType.MyPage));
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        gachaExecButton.Active = false;
        yield return Wait.Until(static () => IsLoadCommonScene);
        FooterCanvas.Instance?.SetFooter(FooterButtonType.Gacha);
        Run(InitBackgroundImage());
        // Stays up until Show hides it, after the tabs are built.
        EventMask.Instance?.Show(MaskType.Scene);

        // one after the other, so that a failure is told once
        UserModel? user = null;
        List<ItemModel>? items = null;
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step => tutorialType = step, () => GiveUp([]));
        // Still Undefined means that no step came back, and nothing more is loaded.
        if (tutorialType == TutorialType.Undefined) yield break;
        IsTutorial = tutorialType == TutorialType.Gacha;
        // A failure leaves user null, so the wait below holds and no later request can fail on top
        // of it. The items follow the same pattern.
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(own => user = own, GiveUp);
        yield return Wait.Until(() => user != null);
        Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(all => items = all, GiveUp));
        yield return Wait.Until(() => items != null);

        PlayBgm(DefaultContainer.Resolve<IGachaSoundConfig>().BgmGachaTop);
        if (IsTutorial) SetGachaTutorial();
        else
        {
            GachaApi.GetGachaTopInfo(Show, GiveUp);
            Greet(user!.FavoriteQiraMember1, entryVoiceId);
        }
    }

    void SetGachaTutorial()
    {
        ShowMaskHeaderAndFooter();
        TutorialApi.GetTutorialGacha(top =>
        {
            // An answer without content still opens the page: Show takes only the notice from it,
            // and the series and groups come from the repositories.
            Show(top ?? new());
            GachaModel = GachaModelRepository.Instance.GetAll().FirstOrDefault();
            SetTutorialGachaExecButton();
            // The button is switched on and placed by now, because the popup is handed it to work
            // with. The flag is set by the popup's callback, not when it opens.
            Run(TutorialMiniStoryMstModelRepository.Instance.AsyncGetByTutorialMstId((int)TutorialType.Gacha, lines => OnShowPopup(
                nameof(MiniConversationPopup), new MiniConversationPopup.MiniConversationPopupData(lines, gachaExecButton, true),
                () => IsFinishViewTutorialPopup = true)));
        }, GiveUp);
    }

    void SetTutorialGachaExecButton()
    {
        gachaExecButton.Active = true;
        gachaExecButton.Area!.AnchoredPosition = TutorialButtonPlace;
    }

    void Show(GetGachaTopRes top)
    {
        gachaTopNoticeMessage = top.gachaTopNoticeMessage;
        // These lists have to be in place before InitializeView, which picks the first tab from
        // them. Groups with a lower priority number come first.
        gachaSeriesModelListAll = GachaSeriesModelRepository.Instance.GetBySeriesDataFromCache();
        gachaGroupModelList = [.. GachaGroupModelRepository.Instance.GetAll().OrderBy(static group => group.Priority)];
        InitializeView();
        EventMask.Instance?.Hide(MaskType.Scene);
        StartTransitionInAnimation();
    }

    /// <summary>A new player has nowhere else to go, and tries again.</summary>
    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors,
        () => OnTransitionSceneStart(tutorialType == TutorialType.Finish ? SceneType.MyPage : SceneType.GachaEvent), showsPage: false);
}
