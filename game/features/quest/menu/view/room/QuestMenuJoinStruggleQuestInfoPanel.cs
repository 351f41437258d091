/*
 * Fills the panel of one open room from the records of the server. SetData keeps the room, lets
 * SetupData dress the panel for the map, and goes on to the texts, marks and countdown only if
 * that map is known. Two things change later by themselves: the price when the campaign ends, and
 * the button when the room's time runs out.
 */
using Duzoru.Config.Job;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using Zephan.Http.Util;

namespace Duzoru.View.QuestMenu;

/// <summary>A room: its stage and host, who is in it, what joining costs, and how long it stays open.</summary>
public sealed class QuestMenuJoinStruggleQuestInfoPanel : Component
{
    /// <summary>
    /// The values are positions in inPossibleMarks. The coach's level is tested first, so a player
    /// below termsType1 sees CoachLevel even if the stage limit fails too. Without a record, or
    /// with both terms met, UnSelectNum is set.
    /// </summary>
    public enum InPossibleType { LimitStage, CoachLevel, AttackPower }

    UnitQuestStageListRecord unitQuestStage = null!;

    [Authored] QuestMenuJoinQuestSelectButton areaSelectButton = null!;

    // by difficulty, then for events
    [Authored] Image listBackgroundImage = null!;
    [Authored] Sprite[] backgroundSpriteList = [];
    [Authored] Image stageInfoImage = null!;
    [Authored] Sprite[] stageInfoSpriteList = [];

    [Authored] Text areaNameText = null!;
    [Authored] Text ownerNameText = null!;
    [Authored] Text staminaValueText = null!;
    [Authored] Text attendeesNumText = null!;
    [Authored] Image[] attendeesIconList = [];
    [Authored] CampaignParts campaignObj = null!;
    [Authored] RemainingTime remaining = null!;

    /// <summary>Says that the room has ended.</summary>
    [Authored] Node buttonDisableImage = null!;

    /// <summary>By <see cref="InPossibleType"/>.</summary>
    [Authored] ViewChanger inPossibleMarks = null!;

    public void SetData(UnitQuestStageListRecord unitQuestStage, InPossibleUnitQuestStageListRecord? inPossibleUnitQuestStage,
        CampaignListRecord? campaign, JobRoleTypeNumRecord? jobRoleTypeNum, UserModel userModel)
    {
        this.unitQuestStage = unitQuestStage;
        // For an unknown map the rest is skipped, so the texts and the button keep what they had.
        if (SetupData()) SetupObject(inPossibleUnitQuestStage, campaign, jobRoleTypeNum, userModel);
    }

    void SetupObject(InPossibleUnitQuestStageListRecord? inPossibleUnitQuestStage, CampaignListRecord? campaign,
        JobRoleTypeNumRecord? jobRoleTypeNum, UserModel userModel)
    {
        var room = unitQuestStage;
        var stage = QuestModelRepository.Instance.GetStageMstByQuestStageMstId(room.questStageMstId);
        areaNameText.Content = stage.Name;
        ownerNameText.SetLine(room.name);
        ShowPrice(campaign);
        attendeesNumText.Content = $"{room.joinNum}<size=19>/{QuestMenuConfig.QuestJoinPlayerMax}人</size>";
        // When the campaign ends the price is written again without it, so the panel needn't be
        // filled anew.
        campaignObj.Show(campaign, SpanWords.LeftInMinutes, () => ShowPrice(null));
        ShowRoles(jobRoleTypeNum ?? new());
        // whether a deck is strong enough shows only once one is chosen
        inPossibleMarks.Current = inPossibleUnitQuestStage switch
        {
            { } terms when userModel.Level < terms.termsType1 => (int)InPossibleType.CoachLevel,
            { termsType3: not 0, termsType3Flag: false } => (int)InPossibleType.LimitStage,
            _ => QuestMenuConfig.UnSelectNum,
        };

        // The server sends seconds left, which are turned into a moment on the server's clock. The
        // button and the countdown share that one moment.
        var end = ServerTime.Now.AddSeconds(room.remainTime);
        areaSelectButton.SetData(room.battleNum, room.questDataId, room.questStageMstId, end, room.questEventMstId);
        remaining.Show(end, SpanWords.LeftInMinutes, () => SetButtonEnabled(false));
        // Settles a room that has no time left when it is filled: 0 locks the button at once,
        // without waiting for the countdown.
        SetButtonEnabled(room.remainTime > 0);

        void ShowPrice(CampaignListRecord? running) =>
            staminaValueText.Content = QuestMenuConfig.GetStaminaValueText(running, stage.UseStamina);
    }

    /// <summary>Dresses the panel for its stage's map. False for a stage that this client doesn't know.</summary>
    public bool SetupData()
    {
        var map = QuestModelRepository.Instance.GetMapMstByQuestStageMstId(unitQuestStage.questStageMstId);
        if (map.IsNullRecord) return false;
        // Level 1 takes the first sprite and an event the last: of five sprites, level 2 takes
        // index 1 and an event index 4. Both sprite lists need this order, and a level below 1
        // would throw.
        var look = map.IsEvent ? ^1 : map.MapGroupLv - 1;
        listBackgroundImage.Sprite = backgroundSpriteList[look];
        stageInfoImage.Sprite = stageInfoSpriteList[look];
        return true;
    }

    /// <summary>
    /// Lock and notice change together, so the two can't disagree.
    /// </summary>
    public void SetButtonEnabled(bool isEnable)
    {
        areaSelectButton.Get<Button>()!.Interactable = isEnable;
        buttonDisableImage.Active = !isEnable;
    }

    /// <summary>
    /// Lines the roles up as attack, recovery, support. Counts of 2, 1 and 1 give two attack icons,
    /// then one recovery and one support.
    /// </summary>
    void ShowRoles(JobRoleTypeNumRecord count)
    {
        var roles = Enumerable.Repeat(JobConfig.JobRoleType.Attack, count.attack)
            .Concat(Enumerable.Repeat(JobConfig.JobRoleType.Recovery, count.recovery))
            .Concat(Enumerable.Repeat(JobConfig.JobRoleType.Support, count.buff));
        // Stops at the shorter side, so more roles than icons do no harm.
        foreach (var (icon, role) in attendeesIconList.Zip(roles)) icon.Sprite = LocalImageAssetProvider.Provided?.GetRoleTypeImage(role);
    }
}
