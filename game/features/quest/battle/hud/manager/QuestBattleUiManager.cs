/*
 * Gives battle code one place to drive the quest battle's HUD: nearly every method passes its call
 * on to an authored child view. Wave numbers are read from the current quest model at the moment
 * of the call, while the time, combo and chest counts are handed in. The longer directions come
 * back as enumerators, so a battle sequence can wait for them, whereas the wave change returns at
 * once and a joining member reports through a callback. When the scene starts, the skill cards and
 * the burst button are set up before the action buttons are switched off.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.Common;
using Duzoru.Model.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>
/// All that the player sees over the stage of a quest battle. It decides nothing: every number comes from the models or from its
/// callers. Here: the header, the directions and what they tell her; cards, bars, burst and tutorials have files of their own.
/// </summary>
public sealed partial class QuestBattleUiManager : SceneSingleton<QuestBattleUiManager>
{
    [Authored] Text headerTopWaveText = null!, limitTime = null!;
    [Authored] QuestBattleComboCountView headerComboCountParts = null!;

    /// <summary>Bronze, silver, gold.</summary>
    [Authored, ForEach(typeof(QuestRewardType))] QuestBattleUiReward[] rewardListItem = [];

    [Authored] BattleMenuButtonView menuButton = null!;
    [Authored] QuestBattleDirectionContainerView directionContainerView = null!;
    [Authored] QuestBattleSystemMessageRootView systemMessages = null!;
    [Authored] QuestBattleRetireOnDeathPopupView retireOnDeathPopup = null!;

    [Authored] public BattleChatTopView BattleChatTop { get; private set; } = null!;
    [Authored] public LineSignView LineSign { get; private set; } = null!;

    public QuestBattleComboCountView ComboCounter => headerComboCountParts;

    /// <summary>
    /// Looked up again on each use, so a replaced snapshot is followed. A current battle must
    /// exist: the "!" checks nothing at run time, and a missing model throws when it is first read.
    /// </summary>
    static QuestBattleModel Quest => QuestBattleModelRepository.Instance.FindCurrent()!;
    static QuestBattleMemberModel Own => QuestBattleMemberModelRepository.Instance.FindOwn()!;

    public void UpdateWaveCount() => headerTopWaveText.Content = $"WAVE {Quest.CurrentWaveNum}/{Quest.TotalWaveNum}";

    /// <summary>
    /// A time below zero is shown as zero, so a late tick never puts a minus on the clock. Minutes
    /// are padded with a space and seconds with a zero: 125 seconds give " 2:05", and -3 seconds
    /// give " 0:00".
    /// </summary>
    public void UpdateTimer(TimeSpan remain)
    {
        var shown = remain < TimeSpan.Zero ? TimeSpan.Zero : remain;
        limitTime.Content = $"{shown.Minutes,2}:{shown.Seconds:d2}";
    }

    /// <param name="comboCount">-1 from a push that tells none.</param>
    public void SetCurrentComboCount(int comboCount)
    {
        if (comboCount != -1) headerComboCountParts.SetCurrentComboCount(comboCount, isImmediately: true);
    }

    public void UpdateComboCount() => headerComboCountParts.UpdateComboCount();

    /// <summary>
    /// The parameters run from gold down to bronze but the list runs from bronze up, so the counts
    /// are turned round before they are paired. Take care with the argument order, since all three
    /// are plain ints.
    /// </summary>
    public void SetRewardCount(int gold, int silver, int bronze)
    {
        foreach (var (counter, count) in rewardListItem.Zip([bronze, silver, gold])) counter.SetRewardCount(count);
    }

    /// <summary>
    /// The enum's numbers start one above the list's indexes: type 1 is slot 0, the bronze counter.
    /// A type of 0 would ask for index -1 and throw.
    /// </summary>
    public void IncrementRewardCount(QuestRewardType type) => rewardListItem[(int)type - 1].IncrementRewardCount();

    /// <summary>Where the chests fly to, from 0 to 1 across the screen.</summary>
    public Vector3[] GetRewardPositions() => Array.ConvertAll(rewardListItem, static counter =>
        CameraManager.Instance.MainUiCamera!.ToViewport(counter.Node.ToWorld(new Vector3(counter.Node.Area!.Rect.Center, 0))));

    public void MenuButtonEnable() => menuButton.ButtonEnabled();
    public void MenuButtonDisable() => menuButton.ButtonDisabled();
    public bool IsMenuButtonInteractable() => menuButton.GetMenuButtonInteractable();

    /// <summary>
    /// The view is given a completion callback, and the wait lasts until it is called. The caller
    /// has to yield the enumerator to wait for the direction.
    /// </summary>
    public IEnumerator PlayWaveStart() => Together.Await(directionContainerView.PlayQuestStart);
    public IEnumerator PlayWarning() => Together.Await(directionContainerView.PlayWarning);
    public IEnumerator PlayWin() => Together.Await(directionContainerView.PlayWin);
    public IEnumerator PlayGameOverStart() => Together.Await(directionContainerView.PlayGameOver);

    public IEnumerator PlayClear() => Together.Await(done =>
    {
        directionContainerView.PlayQuestClear(done);
        // The fellows' words appear while the clear direction is already running. Only that
        // direction gets the callback, so the wait doesn't depend on the bubbles.
        foreach (var bar in statusPartsList.Where(bar => bar.IsOwnSide)) bubbles.ShowAutoWord(bar.UserId, AutoWordMessage.QuestClear);
    });

    /// <summary>
    /// Like the play call below, this reads the wave numbers straight away, so the model must
    /// already hold the wave that is to be announced.
    /// </summary>
    public void InitWaveChange() => directionContainerView.InitWaveChange(Quest.CurrentWaveNum, Quest.TotalWaveNum);
    public void PlayWaveChange() => directionContainerView.PlayWaveChange(Quest.CurrentWaveNum, Quest.TotalWaveNum);

    /// <summary>For a place that has no bar yet, the callback comes at once.</summary>
    public void PlayJoinMember(int qiraMemberMstId, int memberRank, Action callback)
    {
        // The side is checked as well as the rank, because ranks count within a side and an enemy
        // may have the same one. Calling back without a bar keeps a waiting sequence from hanging.
        if (statusPartsList.Find(bar => bar.IsOwnSide && bar.MemberRank == memberRank) is not { } place) callback();
        else directionContainerView.PlayJoinMember(qiraMemberMstId, place.Node, callback);
    }

    public void ShowSystemMessage(string message) => systemMessages.CreateMessage(message);
    public void ShowSystemMessageNoHide(string message) => systemMessages.CreateMessageNoHide(message);

    /// <summary>
    /// May be called again while the panel is open: it then only refreshes the crystals and doesn't
    /// restart the animation. Hiding a panel that isn't open does nothing.
    /// </summary>
    public void ShowRetireOnDeathPopup() => retireOnDeathPopup.Open();
    public void HideRetireOnDeathPopup() => retireOnDeathPopup.Close();

    protected override void OnStarted()
    {
        InitializeSkillCardButton();
        questBattleTeamBurstButtonView.Init();
        AllActionButtonActivate(false);
        aiModeChangeButtonView.Init();
        HideRetireOnDeathPopup();
    }
}
