/*
 * Fills its list once, from a single answer. The base class runs Begin, which waits for the
 * request and then starts the transition itself. ShowMembers either covers the list with a notice
 * or makes a row for each member, from one of two templates.
 */
using System.Collections;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.GvgBattleEvent;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>The members who stand to give the concert on the great stage.</summary>
public sealed class GvgBattleEventRealIncentiveController : GvgBattleEventListController
{
    const string UnUpdatedDailyText = "※ランキングは1日毎に更新されます(最終更新日時 --/-- --:--)";
    const string HideRankingViewText = "現在ランキング非表示期間です";
    const int ThirdRank = 3;

    [Authored] Node battleEventSelectionList = null!;
    [Authored] Node modalCalcParts = null!;
    [Authored] Node spotlightParts = null!;
    [Authored] GvgBattleEventRealIncentiveItemParts battleEventRealIncenItem = null!;
    [Authored] GvgBattleEventRealIncentiveItemUnderParts battleEventRealIncenUnderItem = null!;
    [Authored] Text cautionLastRewardTimeText = null!;
    [Authored] Text subjectTitleText = null!;
    [Authored] Text modalText = null!;

    /// <summary>
    /// Begin starts the transition after the request, so that the screen doesn't come in before its
    /// list.
    /// </summary>
    public override bool IsAutoTransition => false;

    public static string GetWaitRankingText(string waitTime) => GvgBattleEventRankingParts.GetWaitRankingText(waitTime);

    public override void PreTransitionSceneAction() => spotlightParts.Active = false;
    /// <summary>
    /// Back leads to the event's top, also from the error popup in Begin.
    /// </summary>
    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.GvgBattleEventTop);

    /// <summary>
    /// Without data, or without a time that can be written, the text with dashes stands in.
    /// </summary>
    public void SetLastUpdateTimeText(GvgBattleEventRankingManagementDataValue? gvgWarmootRankingManagementData) =>
        cautionLastRewardTimeText.Content =
            gvgWarmootRankingManagementData?.updatedTime.Written(GvgBattleEventRankingParts.RankingUpdatedDailyFormatText)
            ?? UnUpdatedDailyText;

    protected override IEnumerator Begin()
    {
        yield return GvgBattleEventApi.GetRealRewardMemberList(ShowMembers,
            errors => OnShowErrorPopup(errors, OnTransitionSceneBackStart, null));
        StartTransitionInAnimation();
    }

    void ShowMembers(GvgBattleEventApi.GetRealRewardMemberRes answer)
    {
        var members = answer.gvgWarmootRankingList ?? [];
        subjectTitleText.Content = answer.eventTitle ?? "";
        // Set in any case, but seen only when the modal is switched on below.
        modalText.Content = answer.isHideRankingView ? HideRankingViewText : GetWaitRankingText(LastBattleTime);
        // A hidden ranking is covered even if members came with the answer, and so is an empty
        // one.
        modalCalcParts.Active = answer.isHideRankingView || members.Length == 0;
        if (modalCalcParts.Active) return;

        SetLastUpdateTimeText(answer.gvgWarmootRankingManagementData);
        foreach (var member in members)
        {
            // Rank 3 still gets the upper template, rank 4 the one below. Both share a base type,
            // so the rest is the same for them.
            GvgBattleEventRealIncentiveRow template =
                member.ranking <= ThirdRank ? battleEventRealIncenItem : battleEventRealIncenUnderItem;
            // Rows are only added and none are removed, so a second call would list the members
            // twice.
            template.Make(battleEventSelectionList).Show(member);
        }
    }
}
