/*
 * Shows the stamp sheet and plays the landing of the stamp for this clear. SetWinResultStampView
 * builds the cells and remembers the one being earned in targetStampItemParts. NextAnimation
 * starts StartStamp when IsStampView allows it; the page turns, scrolls to that cell if need be,
 * pauses and plays the stamp. EndGetStampAnimation then rests at EndStamp, where the next tap goes
 * on.
 */
using System.Collections;
using Duzoru.Data.QuestOutBattle;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.QuestMenu;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The page of a stage's stamp sheet, as long as there is a cell left for this clear.
public sealed partial class QuestOutBattleResultController : IGetStampEventHandler
{
    const float StampScrollTime = 0.5f, StampPause = 0.5f;
    const int StampVoice = 90;

    StampRewardListRecord[] stampRewardList = [];
    StampItemParts? targetStampItemParts;

    [Authored] ScrollView stampScrollView = null!;
    [Authored] Node stampContentList = null!;
    [Authored] StampItemParts stampItemParts = null!;

    /// <summary>
    /// A sheet of 10 cells is shown up to the 10th clear and no longer at the 11th. The first test
    /// rules out a stage without a sheet even when the clear count is 0.
    /// </summary>
    public bool IsStampView() => stampRewardList.Length > 0 && stampRewardList.Length >= questResult.clearCountAfter;
    public bool IsStartStampAnimation() => IsStartSlideInParamAnimation && Has(AsyncLoadDataType.Stamp);

    public void SetWinResultStampView()
    {
        foreach (var (index, cell) in stampRewardList.Index())
        {
            // After the 5th clear, cells 1 to 4 are marked as earned before, cell 5 as earned now
            // and the rest as open.
            var kind = (index + 1).CompareTo(questResult.clearCountAfter) switch
            {
                < 0 => StampItemParts.GetType.Get,
                0 => StampItemParts.GetType.NowGet,
                _ => StampItemParts.GetType.None,
            };
            CreateStampObject(cell.objectType, cell.objectId, GetSprite(cell.objectType, cell.objectId), index + 1, cell.num, kind);
        }
    }

    public void CreateStampObject(int type, int id, Sprite? sprite, int index, int num, StampItemParts.GetType getType)
    {
        var cell = stampItemParts.Node.Copy(stampContentList).Get<StampItemParts>()!;
        cell.Node.Name = $"Stamp{index}";
        cell.SetData(type, id, sprite, index, num, getType);
        if (getType == StampItemParts.GetType.NowGet) targetStampItemParts = cell;
    }

    public IEnumerator StartStamp()
    {
        animState = AnimationState.Stamp;
        yield return Wait.Until(IsStartStampAnimation);
        StartStampAnimation();
    }

    public void StartStampAnimation() => TurnPage(StampScrollAnimation);

    public void StampScrollAnimation()
    {
        // When no cell was marked as earned now there is nothing to play, and the page is through
        // at once.
        if (targetStampItemParts == null) Rest(AnimationState.EndStamp);
        else if (ScrollTo(stampScrollView, targetStampItemParts.Node, StampScrollTime) is { } scroll)
            scroll.OnComplete(() => Run(GetStampAnimation()));
        else Run(GetStampAnimation());
    }

    /// <summary>The stamp makes its own sound when it lands.</summary>
    public IEnumerator GetStampAnimation()
    {
        // From here a tap reaches ForceFastAnimation. That tap takes the lock again, and Rest
        // releases it when the stamp is done.
        nextAnimationLock = false;
        yield return Wait.Seconds(StampPause);
        // The state may have moved on during the pause, for instance when the result was ended;
        // the stamp is then left out.
        if (animState != AnimationState.Stamp) yield break;
        targetStampItemParts!.StartAnimation();
        PlayGetStampVoice();
    }

    public void PlayGetStampVoice() => Say(StampVoice);

    public void EndGetStampAnimation()
    {
        if (animState == AnimationState.Stamp) Rest(AnimationState.EndStamp);
    }

    /// <summary>
    /// The love page turns through here too. The check keeps a page from starting if the result was
    /// ended during the turn.
    /// </summary>
    void TurnPage(Action then) => rewardScrollViewParts.Next(() =>
    {
        if (!hasEnded) then();
    });
}
