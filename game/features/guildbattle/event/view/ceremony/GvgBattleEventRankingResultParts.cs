/*
 * Runs the final ranking as a chain of clips whose end events lead back to PlayNextAnimation.
 * SetView builds a row per member and fills the cards. OnFirstEnd then sets currentAnimationIndex
 * to the member count, and it counts down through the rows to fourth place, the list's fade-out,
 * the cards from third to first, and the list's fade-in. At each card the chain halts until a tap
 * on wholeTouchParts sends the card away.
 */
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The final ranking as a popup: rows from the last place up, the first three on cards, then the whole list.</summary>
public sealed class GvgBattleEventRankingResultParts : PopupView, IAnimationEventReceiver
{
    public sealed record MemberData(QiraMemberMstModel qiraMemberMstModel, string guildName, string comment);

    /// <param name="memberDataList">The winner first.</param>
    public sealed record InitData(List<MemberData> memberDataList, string lastComment);

    const int Podium = 3;

    readonly List<GvgBattleEventRankingResultItem> rankingResultItemList = [];
    List<MemberData> members = [];
    /// <summary>
    /// Position in members of the one being played, 0 for the winner. It is -1 until OnFirstEnd.
    /// </summary>
    int currentAnimationIndex = -1;
    /// <summary>
    /// Without this flag, the step at third place would ask for the fade-out again and never reach
    /// the cards.
    /// </summary>
    bool isListFaded;

    [Authored] GvgBattleEventRankingResultItem rankingResultItemPrefab = null!;
    [Authored] ScrollView list = null!;
    [Authored] Text lastCommentText = null!;
    [Authored] Animator animator = null!;
    [Authored] Node dustKiraLoop = null!;
    [Authored] Node wholeTouchParts = null!;
    [Authored] Node touchDisableParts = null!;

    /// <summary>The winner's first.</summary>
    [Authored] GvgBattleEventRankingResultLargeImage[] largeImagePartsList = [];
    [Authored] Material gradationBlend = null!;

    /// <summary>The look of the light around a member on her card.</summary>
    public Material GetGradationBlendMaterial() => gradationBlend;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData ranking) return;
        SetView(ranking);
        base.Show(container, data, action);
    }

    public void SetView(InitData initData)
    {
        members = initData.memberDataList;
        lastCommentText.Content = initData.lastComment;
        foreach (var (i, member) in members.Index())
        {
            var row = rankingResultItemPrefab.Make(list.Content);
            row.SetView(member.qiraMemberMstModel, member.guildName, i + 1);
            row.Ended = PlayNextAnimation;
            rankingResultItemList.Add(row);
            // Members beyond the last card get null here, and so fill a row alone.
            largeImagePartsList.ElementAtOrDefault(i)?.SetView(member.qiraMemberMstModel, member.comment);
        }
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "OnSceneEnd") EndScene();
        if (eventName == "OnFirstEnd") currentAnimationIndex = members.Count;
        if (eventName == "OnFadeOutEnd")
        {
            isListFaded = true;
            // The first three rows were not played on the way up, so they must stand in place
            // before the list fades back in.
            foreach (var row in rankingResultItemList.Take(Podium)) row.Show();
        }
        if (eventName is "OnFirstEnd" or "OnFadeOutEnd") PlayNextAnimation();
    }

    public void PlayNextAnimation()
    {
        // Scrolls from 0, at the last member, to 1. With 5 members, index 5 gives 1 - 2/2 = 0,
        // index 4 gives 0.5, and 3 or less gives 1. Math.Max avoids a division by zero when there
        // are three members or fewer.
        list.Position = new(0, Math.Clamp(1 - (float)(currentAnimationIndex - Podium) / Math.Max(members.Count - Podium, 1), 0, 1));
        // Three members or fewer skip the rows: with 2, the index starts at 2, the list fades out,
        // and cards 1 and 0 follow.
        if (currentAnimationIndex <= Podium && !isListFaded) animator.Play("ListFadeOut");
        else if (currentAnimationIndex == 0) animator.Play("ListFadeIn");
        else if (--currentAnimationIndex >= Podium) rankingResultItemList[currentAnimationIndex].PlayAnimation();
        else largeImagePartsList[currentAnimationIndex].PlayAnimation();
    }

    public void ShowWholeTouchParts() => wholeTouchParts.Active = true;
    public void HideWholeTouchParts() => wholeTouchParts.Active = false;
    public void EndScene() => touchDisableParts.Active = false;
    public void OnTapCloseButton() => dustKiraLoop.Active = false;

    public void OnTapWholeTouchParts()
    {
        // Hidden before the card leaves, so that a second tap can't start the leaving clip over.
        HideWholeTouchParts();
        largeImagePartsList[currentAnimationIndex].PlayAnimation();
    }
}
