using Engine;

namespace Duzoru.View.Avatar;

/// <summary>Lets an image pulse to white and back; switched off, it leaves it grey.</summary>
public sealed class SpritesFlashCustomAnimation : Component
{
    static readonly Color Resting = Color.Parse("#808080");

    [Authored] Image flashAnimationObject = null!;
    [Authored] float time;
    [Authored(Optional = true)] Ease ease = Ease.Linear;

    protected override void OnEnabled() =>
        flashAnimationObject.ColorTo(Color.White, time).Ease(ease).Loop(Tween.Endless, LoopType.BackAndForth);

    protected override void OnDisabled()
    {
        Tween.Stop(flashAnimationObject);
        flashAnimationObject.Color = Resting;
    }
}
