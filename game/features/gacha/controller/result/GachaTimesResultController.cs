/*
 * Shows the result of a draw of several and carries the tutorial past it. With a draw from the
 * animation, Begin fills the page at once; without one it asks for the tutorial step and, if that
 * is the gacha result, fetches the cards from the server. Both ways meet in SetGacahaTimeResult,
 * which finds the offer and fills the page, or leaves. In the tutorial, the next button then leads
 * through a conversation to the saving of the step and the next scene.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.EventHandler.Tutorial;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Gacha;
using Duzoru.Model.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.Gacha;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.Gacha;

/// <summary>All the cards of a draw of several. It also ends the tutorial's draw.</summary>
public sealed class GachaTimesResultController : GachaResultController, IGachaTimesResultEventHandler, ITutorialNextEventHandler
{
    const string TutorialCueName = "bgm_common_004", TutorialCueSheetName = "login/bgm_common";
    const int tutorialMemberVoice = GachaConfig.DefaultHighRareQiraMember, ResultVoice = CommonVoiceConfig.GachaResultTransition;

    public sealed record InitialData(GachaExecRes gachaExecRes, IEnumerable<GachaBonusLogModel> gachaBonusLogModelList,
        IEnumerable<GachaDetailLogModel> gachaDetailLogModelList, int qiraMemberMstId, bool isTicket, bool isTutorial, Sprite? iconSprite)
        : Draw(gachaExecRes, gachaBonusLogModelList, gachaDetailLogModelList, qiraMemberMstId, isTicket, iconSprite);

    [Authored] GachaTimesResultParts gachaTimesResultParts = null!;
    [Authored] Node gachaButtonParts = null!, tutorialNextButton = null!, backButton = null!;

    /// <summary>It comes in when it is filled: a tutorial that is resumed has to ask for its cards first.</summary>
    public override bool IsAutoTransition => false;

    protected override GachaResultParts Parts => gachaTimesResultParts;
    protected override bool TellsOfPresentsWithoutMedals => false;

    public override void Initialize(BaseInitialData data)
    {
        // Other data leaves draw null, which Begin takes as the sign of a resumed tutorial.
        if (data is not InitialData given) return;
        // The sort keeps the order of equals: rarities 3, 5, 4, 5 become 5, 5, 4, 3, with the two
        // fives as they came.
        var rarestFirst = given.gachaDetailLogModelList.OrderByDescending(static log => log.ObjectRarity);
        // The list is stored sorted, so reading it again doesn't sort again.
        draw = given with { gachaDetailLogModelList = [.. rarestFirst] };
        IsTutorial = given.isTutorial;
    }

    /// <summary>
    /// GachaModel has to be found before this is asked.
    /// </summary>
    public bool IsNoMoreTicketLeft() => IsNoMoreTicketLeft(GachaModel!);

    public void OnGachaResultCardDetailPopupButtonClick(int cardMstId) => ShowCard(cardMstId, hasVoice: true);

    public override void OnGachaExec(GachaModel gachaModel, bool isTicket, Sprite? iconSprite)
    {
        StopEffects();
        base.OnGachaExec(gachaModel, isTicket, iconSprite);
    }

    public override void OnTransitionSceneBackStart()
    {
        // In the tutorial back does nothing, so the only way on is the next button.
        if (!IsTutorial) ClosePopupOr(() => OnTransitionSceneStart(SceneType.GachaEvent));
    }

    public void OnNextTutorial()
    {
        EventMask.Instance?.Show(MaskType.Scene);
        Run(TutorialMiniStoryMstModelRepository.Instance.AsyncGetByTutorialMstId((int)TutorialType.GachaResult, lines =>
            OnShowPopup(nameof(MiniConversationPopup), new MiniConversationPopup.MiniConversationPopupData(lines, obj: null, true), null)));
    }

    public override void EndMiniConversation(MiniConversationPopup popup)
    {
        base.EndMiniConversation(popup);
        // The next scene is asked for only in the callback, after the step has been updated.
        Run(TutorialManager.Instance!.AsyncUpdateTutorialStep(TutorialType.GachaResult, _ =>
        {
            // GachaResult leaves the masks up during the tutorial, so they come off here.
            HideMaskHeaderAndFooter();
            Run(TutorialManager.Instance!.AsyncTutorialTransition());
        }));
    }

    protected override void OnStarted() => Run(Begin());

    protected override void StopEffects() => gachaTimesResultParts.StopGachaCardEffect();

    IEnumerator Begin()
    {
        while (!IsLoadCommonScene) yield return null;
        // Header and footer stay covered until the page is filled. GachaResult uncovers them
        // outside the tutorial, Leave does so on the way out, and EndMiniConversation at the
        // tutorial's end.
        ShowMaskHeaderAndFooter();
        Run(InitBackgroundImage());
        if (draw == null)
        {
            // This way ends here: the music is started when the cards arrive, and there is no
            // greeting.
            SetGachaTutorialResult();
            yield break;
        }
        SetGacahaTimeResult();
        PlayResultBgm();
        Greet(IsTutorial ? tutorialMemberVoice : UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0, ResultVoice);
    }

    void SetGachaTutorialResult() => Run(TutorialManager.Instance!.AsyncGetNowTutorial(step =>
    {
        // Any other step means that there are no tutorial cards to show, and the scene is left.
        IsTutorial = step == TutorialType.GachaResult;
        if (IsTutorial) AskForTutorialCards();
        else Leave();
    }, onError: null));

    void AskForTutorialCards() => TutorialApi.GetGachaResult(answer =>
    {
        // An answer without a draw becomes an empty one, so what follows needs no null checks of
        // its own.
        var drawn = answer?.gachaExecRes ?? new();
        // It doesn't pass through Initialize, so these cards keep the factory's order instead of
        // being sorted by rarity.
        draw = new InitialData(drawn, GachaBonusLogModelFactory.Instance.Create(drawn.gachaBonusLog),
            GachaDetailLogModelFactory.Instance.Create(drawn.gachaDetailLog), 0, isTicket: false, isTutorial: true, null);
        SetGacahaTimeResult();
        PlayBgm(new SoundPlayData(TutorialCueSheetName, TutorialCueName));
    }, errors =>
    {
        EventMask.Instance?.Hide(MaskType.Transition);
        // The popup gets this same method as an action; running it again is harmless to the state,
        // as draw is replaced whole.
        OnShowErrorPopup(errors, AskForTutorialCards, null);
    });

    void SetGacahaTimeResult()
    {
        FindOffer();
        if (GachaModel == null) Leave();
        else GachaResult();
    }

    void GachaResult()
    {
        var (gacha, parts) = (GachaModel!, gachaTimesResultParts);
        gachaButtonParts.Active = !IsTutorial;
        backButton.Active = !IsTutorial;
        tutorialNextButton.Active = IsTutorial;
        if (!IsTutorial) HideMaskHeaderAndFooter();
        parts.SetGachaCardSelect(draw!.gachaDetailLogModelList);
        parts.SetItemImageSelect(draw.gachaBonusLogModelList);
        // A ticket draw shows its price as the count, a crystal draw its number of repeats: with a
        // price of 10 and 1 repeat, tickets give 10 and crystals 1.
        parts.SetGachaButton003CountValueText(draw.isTicket ? gacha.Price : gacha.RepeatCount);
        parts.SetGachaButton003BadgeText(gacha.MinRarity, gacha.MinRarityCount, gacha.NoticeMessage);
        // The button's badge and count are set before this, because ShowFrame may disable the
        // button.
        ShowFrame(gacha);
        // IsAutoTransition is false, so without this call the filled page would not come in.
        StartTransitionInAnimation();
    }

    void Leave()
    {
        // Begin covered header and footer, and on this way nothing else uncovers them.
        HideMaskHeaderAndFooter();
        TransitionGachaEvent();
    }
}
