using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using Zephan;

namespace Duzoru.View.Card;

/// <summary>Takes the whole screen when a card has grown, until the scene is left. Its course is its animator's.</summary>
public abstract class GrowthCutin : Component
{
    [Authored] protected AnimationEffectSoundParts voice = null!;
    [Authored] protected Image cardImage = null!;

    protected static ICommonSeConfig Sounds => DefaultContainer.Resolve<ICommonSeConfig>();
    protected Animator Animator => Get<Animator>()!;

    /// <param name="mask">Has covered the screen until now.</param>
    protected void Begin(MixImageHolder picture, Node mask)
    {
        picture.SetImage(cardImage);
        (Node.Active, mask.Active) = (true, false);
        EventMask.Instance?.Hide(MaskType.Scene);
    }
}

/// <summary>The silver medals before and after; what has become more is yellow.</summary>
public sealed class MedalChange : Component
{
    [Authored] Text beforeMedalValueText = null!, afterMedalValueText = null!;

    public void SetView(int before, int after, int most)
    {
        var shown = Math.Min(after, most).Grouped();
        beforeMedalValueText.Content = before.Grouped();
        afterMedalValueText.Content = before < after ? $"<color=yellow>{shown}</color>" : shown;
    }
}
