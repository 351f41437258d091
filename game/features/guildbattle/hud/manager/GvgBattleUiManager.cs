/*
 * Shows the player's SP, her row, auto play, system messages and the newest chat line, and opens
 * or shuts the buttons around the cards. Values are pushed in by callers and mostly go straight to
 * a view; only the auto state is remembered here, to tell a change from a repeat. OnStarted builds
 * the card row and initialises the chat and auto views, which the later calls rely on. SetSp also
 * reaches the quiz while it is open.
 */
using Duzoru.Model.Chat;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon;
using Zephan.Chat;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// All that the player sees over the stage of a guild battle. It decides nothing: every number comes from the models or from its
/// callers. Here: her SP, the buttons around the cards, and what she is told. The rest has a file for each subject.
/// </summary>
public sealed partial class GvgBattleUiManager : SceneSingleton<GvgBattleUiManager>
{
    /// <summary>
    /// The messageType that marks a stamp, and the aiModeStatus at which the SP recovery display is
    /// shown.
    /// </summary>
    const int StampMessageType = 2, Resting = 1;

    /// <summary>
    /// Auto play as last shown, off at first. Without it each tick would call Show or Hide and the
    /// toggle again.
    /// </summary>
    bool isAuto;

    [Authored] Image mySpGauge = null!, mySequenceMark = null!;
    [Authored] Text mySpAmountText = null!;
    [Authored] Sprite frontSequenceSprite = null!, backSequenceSprite = null!;
    [Authored] Node mySpGaugeFlashImage = null!, recoverySpButtonFlashImage = null!;
    [Authored] Button recoverySpButton = null!, enableStateArtListButton = null!, deckChange = null!, menuButton = null!;
    [Authored] Node gvgExitButton = null!, touchScreenButtonView = null!;
    [Authored] GvgBattleAiModeCoverButtonView aiModeCoverButton = null!;
    [Authored] GvgBattleAiModeChangeButtonView aiModeChangeButtonView = null!;
    [Authored] GvgBattleSystemMessageRootView systemMessages = null!;
    [Authored] GvgBattleNewestChatMessagePartsView newestChatMessageParts = null!, headerTimerPartsNewestChatMessageParts = null!;

    [Authored] public CharacterChatPartsListView CharacterChatPartsList { get; private set; } = null!;
    [Authored] public BattleChatTopView BattleChatTop { get; private set; } = null!;
    [Authored] public LineSignView LineSign { get; private set; } = null!;

    public bool IsMenuButtonInteractable() => menuButton.Interactable;

    public void SetSp(int currentSp, int maxSp)
    {
        // The cast comes before the division, so 30 of 120 gives 0.25 and not 0. A maximum of 0 is
        // counted as 1 and avoids dividing by zero.
        mySpGauge.FillAmount = (float)currentSp / Math.Max(maxSp, 1);
        mySpAmountText.Content = $"{currentSp}";
        // The quiz view exists only after QuizPrepare; IsQuizViewActive covers both a missing and
        // a hidden one, which is why the null mark is allowed here.
        if (IsQuizViewActive()) gvgBattleQuizView!.setSp();
    }

    public void AlertRecoverySpImageInteractable(bool isActive) =>
        recoverySpButtonFlashImage.Active = mySpGaugeFlashImage.Active = isActive;
    public void SetRecoverySpButtonInteractable(bool isActive) => recoverySpButton.Interactable = isActive;

    public void SetSequenceMark(bool isFront) => mySequenceMark.Sprite = isFront ? frontSequenceSprite : backSequenceSprite;
    public void SetDeckChangeActive(bool isActive) => deckChange.Node.Active = isActive;
    public void SetArtButtonActive(bool isButtonActive) => enableStateArtListButton.Node.Active = isButtonActive;

    /// <summary>After the last second only the menu still answers.</summary>
    public void CloseCommands()
    {
        // Hidden buttons are included, so one that is shown later comes up already shut. The menu
        // button is set too: it is opened even if it was shut before.
        foreach (var button in cardButtonList.Parent!.FindAllDown<Button>(inactiveToo: true)) button.Interactable = button == menuButton;
    }

    public void ShowBattleExitButton() => gvgExitButton.Active = true;
    public void HideBattleExitButton() => gvgExitButton.Active = false;

    public void EnabledSwipe() => touchScreenButtonView.Active = true;
    public void DisableSwipe() => touchScreenButtonView.Active = false;

    /// <summary>With every tick: the answer to the player's wish may have been lost.</summary>
    public void ChangeAiMode(bool aimode)
    {
        if (aimode == isAuto) return;
        isAuto = aimode;
        if (aimode) aiModeCoverButton.Show();
        else aiModeCoverButton.Hide();
        aiModeChangeButtonView.Toggle(aimode);
    }

    /// <param name="time">When auto play goes on, if the player rests.</param>
    public void SetSpRecoverState(int aiModeStatus, DateTime time)
    {
        if (aiModeStatus == Resting) aiModeCoverButton.ShowSpRecover();
        else aiModeCoverButton.HideSpRecover();
        // The time is written in either state, also when the recovery display has just been
        // hidden.
        aiModeCoverButton.SetSpRecoverTimeText(time);
    }

    public void ShowSystemMessage(string message) => systemMessages.CreateMessage(message);

    public void UpdateNewestChatMessage(IEnumerable<Message> message)
    {
        // Needs at least one message, since Last throws on an empty sequence, and takes the order
        // as oldest first.
        var newest = message.Last();
        // A stamp carries a code in its data, which is turned into the stamp's name. An unknown
        // code leaves the brackets empty, and a text message without data shows as an empty line.
        var text = newest.messageType != StampMessageType ? newest.data ?? "" : $"スタンプ[{StampName(newest.data)}]";
        // The same line goes to two places, each updated by its own coroutine, so neither waits
        // for the other.
        Run(newestChatMessageParts.UpdateMessage(text, newest.userName ?? "", isInit: false));
        Run(headerTimerPartsNewestChatMessageParts.UpdateMessage(text, newest.userName ?? "", isInit: false));
    }

    protected override void OnStarted()
    {
        row = new(deckCard01, deckCard02, deckCard03, deckCard04);
        newestChatMessageParts.Init();
        headerTimerPartsNewestChatMessageParts.Init();
        aiModeChangeButtonView.Init();
        // The exit stays hidden until ShowBattleExitButton is called.
        HideBattleExitButton();
    }

    /// <summary>
    /// Searches all stamps for the first whose replaceMessage equals the code, and gives null when
    /// there is none.
    /// </summary>
    static string? StampName(string? code) => ChatStampMstModelRepository.Instance.GetAll()
        .Select(stamp => stamp.chatStampMstRecord).FirstOrDefault(stamp => stamp?.replaceMessage == code)?.name;
}
