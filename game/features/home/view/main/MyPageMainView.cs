/*
 * Runs what lies around the home's stage and passes the carousel's events on to the controller.
 * OnCreated shrinks the buttons to nothing and wires the carousel; Setup then fills the guild's
 * panel and starts the watch over the battle button, and Show brings the buttons in and reports
 * when they have arrived. The carousel is faded in and out as a whole, while OnClickCard clears
 * the surroundings for an enlarged card and restores them. Running tweens and the battle routine
 * are kept in fields so that a newer one can stop them.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.Data.MyPage;
using Duzoru.Data.PresentBox;
using Duzoru.EventHandler.MyPage;
using Duzoru.Model.Guild;
using Engine;
using LumoCommon;
using LumoCommon.Core.Local;

namespace Duzoru.View.MyPage;

/// <summary>All around the stage: the guild's panel, the carousel, the round buttons and the ways to battle.</summary>
public sealed class MyPageMainView : SceneSingleton<MyPageMainView>
{
    const float buttonShowAnimationTime = 0.2f, ButtonFadeTime = 0.1f, DeckFadeTime = 0.5f, PictureTime = 0.2f;

    [Authored] public MyPageGuildParts GuildParts { get; set; } = null!;
    [Authored] Area guildPartsPosition = null!;
    [Authored] MyPageSubFooterParts subFooterParts = null!;
    [Authored] MyPageCoverflow coverFlow = null!;
    [Authored] Group cardSwicthButton = null!, presentButton = null!, gvgEventButton = null!, medalTradeButton = null!, awardButton = null!;
    [Authored] Image gvgEventButtonBGImage = null!, gvgEventButtonIconImage = null!;

    // one for each kind of festival
    [Authored] Sprite[] gvgEventButtonBGSpriteList = [], gvgEventButtonSpriteList = [];

    [Authored] Text afterLimitText = null!;
    [Authored] Node afterLimitParts = null!;

    // what an enlarged card borrows
    [Authored] public Image FocusCardMask { get; private set; } = null!;
    [Authored] public Group HomeCardButton { get; private set; } = null!;
    [Authored] public ParticleSystem FocusCardEffect { get; private set; } = null!;

    Routine? battleButtonCoroutine;
    Tween? buttonTweener, deckCardTweener;

    public bool CoverFlowEnable { get => coverFlow.IsDraggable; set => coverFlow.IsDraggable = value; }

    Group[] SideButtons => [cardSwicthButton, presentButton, medalTradeButton, awardButton, gvgEventButton];

    public void Setup(GuildDataModel? guild, bool isMissionClear, int gvgWarmootScheduleType, int guildMemberRanking,
        int gvgWarmootEventType)
    {
        GuildParts.SetupGuildParts(guild, guildMemberRanking);
        subFooterParts.Init();
        subFooterParts.SetMissionBadge(isMissionClear);
        // With a guild this routine does not end by itself, so a second Setup without the stop
        // would leave two of them moving the same buttons.
        battleButtonCoroutine?.Stop();
        battleButtonCoroutine = Run(subFooterParts.AsyncShowBattleButton(guild, gvgWarmootScheduleType, gvgWarmootEventType));
    }

    public void Show(int gvgWarmootScheduleType, int gvgWarmootEventType, string? stringTimeLimit, Action? callback) =>
        Run(AsyncShow(gvgWarmootScheduleType, gvgWarmootEventType, stringTimeLimit, callback));

    public void SetCenterContentButton(CenterContentType currentType)
    {
        cardSwicthButton.Node.Active = true;
        // An undefined type still shows the switch button, but leaves its status as it was.
        if (!Enum.IsDefined(currentType)) return;
        var isAppeal = currentType == CenterContentType.AppealCardSimple;
        var status = isAppeal ? CardSwicthButton.ViewStatus.Appeal : CardSwicthButton.ViewStatus.Deck;
        cardSwicthButton.Get<CardSwicthButton>()!.CurrentStatus = (int)status;
    }

    /// <summary>
    /// The list's length is also the number of places, so an empty place needs an entry of its own
    /// in the list.
    /// </summary>
    public void LoadCardImage(IReadOnlyList<int> cardMstIdList) => coverFlow.LoadCardImage(cardMstIdList, cardMstIdList.Count);

    /// <summary>The cards' pictures have a head start: their empty places would flash up white.</summary>
    public void ShowDeckCardList()
    {
        // Must precede the reload: FadeDeck activates the row, and a card starts loading a picture
        // that is not cached only while it is active in the tree.
        FadeDeck(from: 0, to: 1).Delay(PictureTime);
        coverFlow.ReloadCardImage();
    }

    /// <summary>
    /// The row stays active until the fade is over, or it would vanish at once.
    /// </summary>
    public void HideDeckCardList() => FadeDeck(from: 1, to: 0).OnComplete(() => coverFlow.Node.Active = false);

    /// <param name="isEnableCoverFlow">The card goes back among the others.</param>
    public void OnClickCard(bool isEnableCoverFlow, Action? callback)
    {
        subFooterParts.SetParticleActive(isEnableCoverFlow);
        coverFlow.StopMove();
        // Activated before fading in, and below deactivated only after fading out; otherwise
        // neither fade would be seen.
        if (isEnableCoverFlow) SetSideButtonsActive(true);
        var alpha = isEnableCoverFlow ? 1 : 0;
        buttonTweener?.Stop();
        buttonTweener = new Sequence().Append(cardSwicthButton.FadeTo(alpha, ButtonFadeTime))
            .Join(presentButton.FadeTo(alpha, ButtonFadeTime))
            .OnComplete(() =>
            {
                if (!isEnableCoverFlow) SetSideButtonsActive(false);
                callback?.Invoke();
            });
    }

    public void HideParticles() => subFooterParts.SetParticleActive(false);

    protected override void OnCreated()
    {
        subFooterParts.Init();
        // With no card in front the handler gets 0, the same number an empty place has.
        coverFlow.Init(
            onStop: () => BaseController.Tell<IMyPageEventHandler>(home => home.OnCoverflowStop(coverFlow.FrontestItem?.MstId ?? 0)),
            onHierarchyOrderChanged: Refocus,
            onBeginDrag: static () => BaseController.Tell<IMyPageEventHandler>(static home => home.HideCardAvatar()));
        // They stay at this scale until AsyncShow lets them grow.
        foreach (var button in SideButtons) button.Node.Scale = Vector3.Zero;
        afterLimitParts.Active = false;
    }

    IEnumerator AsyncShow(int gvgWarmootScheduleType, int gvgWarmootEventType, string? stringTimeLimit, Action? callback)
    {
        // Counts the mission button and the guild's panel, each of which takes one off when it
        // lands. Another animation to wait for must raise this number as well as lower it, or the
        // callback comes too early or not at all.
        var onTheirWay = 2;
        subFooterParts.ShowMission(buttonShowAnimationTime, () => onTheirWay--);
        afterLimitParts.Active = !string.IsNullOrEmpty(stringTimeLimit);
        afterLimitText.Content = stringTimeLimit ?? "";
        // Each test guards the next: schedule type 0 looks up no festival, and without an icon the
        // background is not tried.
        var hasFestival = gvgWarmootScheduleType != 0
            && MyPageSubFooterParts.ShowFestival(gvgEventButtonIconImage, gvgEventButtonSpriteList, gvgWarmootEventType)
            && MyPageSubFooterParts.ShowFestival(gvgEventButtonBGImage, gvgEventButtonBGSpriteList, gvgWarmootEventType);
        // Without a festival the event button is left out and keeps its scale of zero, so it
        // remains unseen even while its node is active.
        foreach (var button in SideButtons.Where(button => hasFestival || button != gvgEventButton))
            button.Node.ScaleTo(1, buttonShowAnimationTime).Ease(Ease.OutBack);
        GuildParts.Node.Active = true;
        GuildParts.Node.Area!.SlideTo(guildPartsPosition.AnchoredPosition, buttonShowAnimationTime).OnComplete(() => onTheirWay--);
        yield return Wait.Until(() => onTheirWay == 0);
        callback?.Invoke();
    }

    /// <summary>
    /// If no card is in front, all of them lose the focus.
    /// </summary>
    void Refocus()
    {
        foreach (var card in coverFlow.ItemList)
            if (card == coverFlow.FrontestItem) card.SetupFocused();
            else card.SetupNoFocused();
    }

    /// <summary>
    /// Starts from the given alpha even if an earlier fade was halfway, and activates the node in
    /// either direction, since a hidden row could not show a fade.
    /// </summary>
    Tween FadeDeck(float from, float to)
    {
        var group = coverFlow.Get<Group>()!;
        deckCardTweener?.Stop();
        (group.Alpha, group.Node.Active) = (from, true);
        return deckCardTweener = group.FadeTo(to, DeckFadeTime);
    }

    void SetSideButtonsActive(bool isActive)
    {
        foreach (var button in SideButtons) button.Node.Active = isActive;
        // Overrules the loop above: the present button also needs a stored value with a number
        // other than 0, and missing data hides it.
        presentButton.Node.Active = isActive && Kvs.Instance.GetDataSync<PresentBoxValue>() is { presentNum: not 0 };
    }
}
