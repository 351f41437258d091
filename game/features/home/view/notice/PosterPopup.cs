/*
 * Gives posters their common opening, closing, picture loading and button. A subclass fills its
 * texts, calls LeadTo if there is a destination, and supplies Picture, which DoShow reads once to
 * start the load. PopupAnimation serves both directions by swapping the start and goal anchors.
 */
using System.Numerics;
using Duzoru.AssetBundle.Appeal;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>A poster that unrolls from a narrow band, with a button to what it advertises.</summary>
public abstract class PosterPopup : PopupView
{
    protected const float transitionButtonPosWhenShowEventEndTime = 52.9f;

    const float UnrollTime = 0.18f, RollUpTime = 0.2f, FadeInTime = 0.12f, FadeOutTime = 0.13f;

    /// <summary>
    /// The two differ only in Y: the band spans 0.53 to 0.72, which is 0.19 of the height, and the
    /// whole spans 0 to 1.
    /// </summary>
    static readonly (Vector2 Min, Vector2 Max) Band = (new(0.5f, 0.53f), new(0.5f, 0.72f)), Whole = (new(0.5f, 0), new(0.5f, 1));

    [Authored] protected TransitionSceneButtonWithValue transitionButton = null!;
    [Authored] protected Text titleText = null!;
    [Authored] Image appealImage = null!;
    [Authored] Area mainParts = null!;

    /// <summary>Nothing for a poster without a picture.</summary>
    protected abstract (string? Bundle, string? Name)? Picture { get; }

    public override void DoShow(Node container, Action? action)
    {
        base.DoShow(container, action);
        // A null Picture starts no load. If the load yields no sprite, the image keeps the one it
        // has.
        if (Picture is var (bundle, name))
            Run(AppealAssetLoader.Instance.LoadAppealImage(bundle, name, sprite => appealImage.Sprite = sprite ?? appealImage.Sprite));
    }

    public override void PopupAnimation(Action? action, bool show)
    {
        var group = Get<Group>() ?? Node.Add<Group>();
        var (from, to, seconds) = show ? (Band, Whole, UnrollTime) : (Whole, Band, RollUpTime);
        Node.Scale = Vector3.One;
        group.CatchesTaps = true;
        // The picture stays hidden while the anchors move and returns only when an opening has
        // ended.
        appealImage.Node.Active = false;
        (mainParts.AnchorMin, mainParts.AnchorMax) = from;
        // Only an opening sets the start value; a closing fades from whatever alpha the group has
        // now.
        if (show) group.Alpha = 0;
        // The three tweens run side by side, so the longest decides when the action is called:
        // 0.18 seconds for opening, 0.2 for closing.
        new Sequence()
            .Append(show ? group.FadeTo(1, FadeInTime).Ease(Ease.InExpo) : group.FadeTo(0, FadeOutTime).Ease(Ease.OutExpo))
            .Join(mainParts.AnchorMinTo(to.Min, seconds).Ease(Ease.Linear))
            .Join(mainParts.AnchorMaxTo(to.Max, seconds).Ease(Ease.Linear))
            .OnComplete(() =>
            {
                appealImage.Node.Active = show;
                action?.Invoke();
            });
    }

    protected void LeadTo(string scene, BaseController.BaseInitialData? data)
    {
        transitionButton.Node.Active = true;
        transitionButton.SetSceneName(scene);
        transitionButton.SetData(data);
    }
}
