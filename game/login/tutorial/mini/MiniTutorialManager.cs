using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Model.Tutorial;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Tutorial;
using LumoCommon;
using LumoCommon.Core.Common;

namespace Duzoru.Manager.Tutorial;

/// <summary>Explains a screen when the player comes to it for the first time, and whenever they ask.</summary>
public sealed partial class MiniTutorialManager : SceneSingleton<MiniTutorialManager>
{
    /// <summary>As the server numbers them.</summary>
    public enum MiniTutorialType
    {
        None = 0, Gvg = 1, Guild = 2, Job = 3, Deck = 4, CardMerge = 5, CardLimitBreak = 6, CardEvolution = 7,
        QuestJoinBattle = 8, Profile = 9, Costume = 10,
        CardSell = 11, LovePoint = 12, GvgMovie = 13, Orvend = 14, Publicity = 15, SubDeck = 16, DeckChange = 17,
    }

    [Engine.Authored] PopupView[] popupViewList = [];

    public void IsMiniTutorialFinish(MiniTutorialType type, Action<bool>? callback) => Run(AsyncIsMiniTutorialFinish(type, callback));

    /// <summary>When the server can't tell, nothing is explained: the screen goes on.</summary>
    public IEnumerator AsyncIsMiniTutorialFinish(MiniTutorialType type, Action<bool>? callback)
    {
        var (finished, asker) = (true, BaseController.Instance);
        var repository = MiniTutorialDataModelRepository.Instance;
        yield return repository.GetFromCacheOrDownload(seen => finished = seen.IsFinish(type), static _ => { });
        // a call that was given up ends on the title screen, where nothing is to be explained
        if (BaseController.Instance == asker) callback?.Invoke(finished);
    }

    /// <summary>Once in a player's life. Calls back when they have read it, or at once.</summary>
    public void ShowMiniTutorialPopup(MiniTutorialType type, Action callback) => IsMiniTutorialFinish(type, finished =>
    {
        if (finished) callback();
        else ShowPopup(type, () =>
        {
            MiniTutorialApi.FinishMiniTutorial((int)type, null, null);
            callback();
        });
    });

    /// <summary>Because the player asks.</summary>
    public void ShowPopup(MiniTutorialType type, Action? closeAction)
    {
        AddPopupView();
        MiniTutorialApi.GetMiniTutorialTipsMstList((int)type, answer => Show(answer, closeAction), onError: null);
    }

    public void ShowGvgPopup(Action? closeAction)
    {
        AddPopupView();
        MiniTutorialApi.GetGvgMiniTutorialTipsMstList(answer => Show(answer, closeAction), onError: null);
    }

    public void AddPopupView() => BaseController.Instance?.AddPopupViewList(popupViewList);

    protected override void OnCreated()
    {
        if (Instance is { } first && first != this) Node.Destroy();
        else DontDestroyWrapper.DontDestroyOnLoad(Node);
    }

    static void Show(MiniTutorialApi.GetMiniTutorialTipsMstListRes? answer, Action? closeAction)
    {
        var pages = (answer?.miniTutorialTipsMstList ?? []).Select(static row => MiniTutorialTipsMstModelFactory.Instance.Create(row));
        var data = new MiniTutorialPopupParts.InitData([.. pages], closeAction);
        BaseController.Instance?.OnShowPopup(nameof(MiniTutorialPopupParts), data, null);
    }
}
