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

    /// <summary>What lies behind it and needn't be drawn any more.</summary>
    [Authored(Optional = true)] Node[] DisableObjectList = [];

    protected static ICommonSeConfig Sounds => DefaultContainer.Resolve<ICommonSeConfig>();
    protected Animator Animator => Get<Animator>()!;

    /// <param name="mask">Has covered the screen until now.</param>
    protected void Begin(MixImageHolder picture, Node mask)
    {
        picture.SetImage(cardImage);
        (Node.Active, mask.Active) = (true, false);
        foreach (var hidden in DisableObjectList) hidden.Active = false;
        EventMask.Instance?.Hide(MaskType.Scene);
    }
}
