using System.Collections;
using System.Numerics;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>
/// The rest after an act: a shade that sinks off the card, then a flash. Whether the card can be used isn't its business.
/// </summary>
public class SkillCardCoolTimeEffectView : Component
{
    const float FlashTime = 0.05f + 0.2f;

    static readonly Color filterDisableColor = new(0, 0.27f, 0.33f, 0.6f), filterWhiteColor = Color.White;

    [Authored] Node coolTimeEffectParts = null!, lightLineImage = null!;

    /// <summary>Stretched over the card, with its pivot at the bottom.</summary>
    [Authored] Image colorFilterImage = null!;

    Routine? coolTimeEffectCoroutine;
    float filterHeight;

    Area FilterImageRect => colorFilterImage.Node.Area!;

    public void InitializeSkillCardCoolTimeEffect()
    {
        ResetSkillCardCoolTimeEffect();
        filterHeight = FilterImageRect.Size.Y;
    }

    public void ResetSkillCardCoolTimeEffect()
    {
        coolTimeEffectParts.Active = false;
        Cover(filterDisableColor);
    }

    public void ExecuteSkillCardCoolTimeEffect(float coolTime)
    {
        if (!Node.ActiveInTree) return;
        // the flash of the rest before would hide this one when it ends
        coolTimeEffectCoroutine?.Stop();
        coolTimeEffectCoroutine = Run(SkillCardCoolTimeEffect(coolTime));
    }

    protected override void OnCreated() => InitializeSkillCardCoolTimeEffect();

    // hidden halfway, it would come back with its shade standing still
    protected override void OnDisabled() => ResetSkillCardCoolTimeEffect();

    IEnumerator SkillCardCoolTimeEffect(float coolTime)
    {
        coolTimeEffectParts.Active = lightLineImage.Active = true;
        Cover(filterDisableColor);
        var dampingTime = coolTime - FlashTime;
        for (var remaining = dampingTime - World.Delta; remaining > 0; remaining -= World.Delta)
        {
            FilterImageRect.SizeDelta = new Vector2(0, filterHeight * (remaining / dampingTime - 1));
            yield return null;
        }

        lightLineImage.Active = false;
        for (var flashed = World.Delta; flashed < FlashTime; flashed += World.Delta)
        {
            Cover(filterWhiteColor.WithAlpha(MathF.Sin(MathF.PI * flashed / FlashTime)));
            yield return null;
        }
        ResetSkillCardCoolTimeEffect();
    }

    void Cover(Color color)
    {
        colorFilterImage.Color = color;
        FilterImageRect.SizeDelta = Vector2.Zero;
    }
}
