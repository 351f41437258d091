/*
 * Shows one row of the final ranking: face, name, guild and place. The popup calls SetView on a
 * fresh copy and hangs its next step on Ended. Rows below the podium are played with
 * PlayAnimation, whose end comes back through OnAnimationEvent, while the first three are put up
 * with Show.
 */
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A place in the list of the final ranking. Nothing of it is seen until it is played or shown.</summary>
public sealed class GvgBattleEventRankingResultItem : Component, IAnimationEventReceiver
{
    [Authored] Image memberImage = null!;
    [Authored] Text nameValueText = null!;
    [Authored] Text guildNameValueText = null!;
    [Authored] Text rankValueText = null!;
    [Authored] Animator animator = null!;

    /// <summary>
    /// May be null, in which case the end of the clip goes unheard.
    /// </summary>
    public Action? Ended { get; set; }

    public void SetView(QiraMemberMstModel qiraMemberMstModel, string guildName, int rank)
    {
        memberImage.ShowFace(qiraMemberMstModel.QiraMemberMstId);
        nameValueText.Content = qiraMemberMstModel.Name ?? "";
        rankValueText.Content = "{0}位".Filled(rank);
        guildNameValueText.SetLine(guildName);
    }

    public void PlayAnimation() => animator.Play("Arrive");
    public void Show() => animator.Play("Stand");

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "OnEnd") Ended?.Invoke();
    }
}
