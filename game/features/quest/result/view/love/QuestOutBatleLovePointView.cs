/*
 * Gives each favourite's gain to a panel, starts the panels together and calls back once none is
 * counting. SetLovePointParts comes first and also clears isAnimation, without which
 * StartAnimation works only once. SkipAnimation just ends the counts; the waiting coroutine then
 * finds them done and calls back, so a skip and a full run finish the same way.
 */
using System.Collections;
using Duzoru.Model.LovePoint;
using Engine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A panel for each favourite, under the bonus that their cards in the deck have brought.</summary>
public sealed class QuestOutBatleLovePointView : Component
{
    int bonusPoint;
    bool isAnimation;

    [Authored] Group lovePointGetDeckBonus = null!;
    [Authored] QuestOutBattleLovePointBonusView questOutBattleLovePointBonusView = null!;
    [Authored] QuestOutBatleLovePointPartsView[] questOutBatleLovePointPartsView = [];

    /// <param name="list">The first favourite first.</param>
    public void SetLovePointParts(int bonusPoint, LovePointRewardRecord[] list)
    {
        (isAnimation, this.bonusPoint) = (false, bonusPoint);
        var table = LovePointLevelUpMstModelRepository.Instance.GetAll();
        // Zip stops at the shorter side, so panels beyond the list stay uninitialised and ignore
        // StartAnimation.
        foreach (var (index, (panel, gain)) in questOutBatleLovePointPartsView.Zip(list).Index()) panel.Initialize(index == 0, gain, table);
    }

    public void StartAnimation(Action? callback)
    {
        if (isAnimation) return;
        isAnimation = true;
        if (bonusPoint > 0)
        {
            lovePointGetDeckBonus.Node.Active = true;
            questOutBattleLovePointBonusView.SetData(bonusPoint);
            lovePointGetDeckBonus.FadeTo(1, 0.5f);
        }
        foreach (var panel in questOutBatleLovePointPartsView) panel.StartAnimation();
        // Has to follow the panels' start: before it no panel is counting, and the wait would be
        // over at once.
        Run(AwaitPanels());

        IEnumerator AwaitPanels()
        {
            yield return Wait.Until(IsEndPlayPointUpAnimation);
            callback?.Invoke();
        }
    }

    public void SkipAnimation()
    {
        foreach (var panel in questOutBatleLovePointPartsView) panel.SkipAnimation();
    }

    /// <summary>
    /// Panels that never started count as ended, so the callback comes even if none had anything to
    /// count.
    /// </summary>
    public bool IsEndPlayPointUpAnimation() => !questOutBatleLovePointPartsView.Any(static panel => panel.IsAnimation);
}
