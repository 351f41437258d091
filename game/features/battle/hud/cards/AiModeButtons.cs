/*
 * Holds the two controls of the automatic mode: a switch that swaps an on and an off picture, and
 * a cover that fades while its image scales between 0.95 and 1. Show and Hide of the cover both go
 * through Change, which keeps a single blend going.
 */
using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>Asks for the other mode. Its look changes only when the server has agreed.</summary>
public abstract class AiModeSwitch<T> : BaseButton<T> where T : class
{
    [Authored] Node aiModeChangeButtonOnImage = null!, aiModeChangeButtonOffImage = null!;

    public void Init() => Toggle(false);

    public void Toggle(bool toggleSwitch)
    {
        aiModeChangeButtonOnImage.Active = toggleSwitch;
        aiModeChangeButtonOffImage.Active = !toggleSwitch;
    }
}

/// <summary>Lies over the cards while the server plays them. A tap takes them back.</summary>
public abstract class AiModeCover<T> : BaseButton<T> where T : class
{
    const float ChangeTime = 0.5f, HiddenScale = 0.95f;

    [Authored] Node aiModeCoverImage = null!;

    Tween? change;

    public Group Canvasgroup => Get<Group>()!;

    public void Show(bool isImmediate)
    {
        Node.Active = true;
        Change(isShown: true, isImmediate);
    }

    public void Hide(bool isImmediate) => Change(isShown: false, isImmediate);

    protected static Sequence Blend(Node sized, Group faded, bool isShown) => new Sequence()
        .Append(sized.ScaleTo(new Vector3(isShown ? 1 : HiddenScale), ChangeTime).Ease(Ease.InOutCubic))
        .Join(faded.FadeTo(isShown ? 1 : 0, ChangeTime));

    void Change(bool isShown, bool isImmediate)
    {
        // A hide still under way would switch the node off at its end, even though the cover had
        // been shown again. For the same reason the node is active from the start of a show but
        // goes inactive only when a hide completes.
        change?.Stop();
        change = Blend(aiModeCoverImage, Canvasgroup, isShown).OnComplete(() => Node.Active = isShown);
        if (isImmediate) change.Finish();
    }
}
