/*
 * Opens the event with a member's portrait and a line of text, both set before the base shows the
 * popup. Data of another type shows nothing.
 */
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A member sweeps in to open the event, and leaves at a tap.</summary>
public sealed class GvgBattleEventOpeningParts : PopupView
{
    public sealed record InitData(QiraMemberMstModel qiraMemberMstModel, string eventDesc);

    [Authored] Animator animator = null!;
    [Authored] Image qiraMemberLImage = null!;
    [Authored] Text eventDescText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData opening) return;
        SetView(opening);
        base.Show(container, data, action);
    }

    public void SetView(InitData data)
    {
        qiraMemberLImage.ShowPortrait(data.qiraMemberMstModel.QiraMemberMstId);
        eventDescText.Content = data.eventDesc;
    }

    /// <summary>
    /// Starts the leaving clip and no more; the popup isn't hidden from here.
    /// </summary>
    public void OnTapWholeTouchParts() => animator.Play("GvgBattleEvent_end");

    public override void Hide(Action? action)
    {
        // Particles are switched off before the base hides the popup, so that they don't outlast
        // it on screen.
        DisableCanvasParticleObjects();
        base.Hide(action);
    }
}
