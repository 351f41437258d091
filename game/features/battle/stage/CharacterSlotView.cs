using System.Numerics;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>The place that a character stands on: where she steps to, her shadow, and the marks at her feet.</summary>
public sealed class CharacterSlotView : Component
{
    [Authored] Node rootPos = null!, attackPos = null!, oneStepPos = null!, actionPos = null!;
    [Authored] Node skeletonCharacterShadow = null!;
    [Authored(Optional = true)] Node? comboQiraCharactertEffect;

    /// <summary>Tells the player which figure is hers.</summary>
    [Authored(Optional = true)] Node? selfMarker;

    public Node RootPos => rootPos;
    public Node AttackPos => attackPos;
    public Node OneStepPos => oneStepPos;
    public Node ActionPos => actionPos;

    /// <summary>Where one step from a place leads. The marker itself tells that only while the slot is at home and not hidden.</summary>
    public Vector3 OneStep(Vector3 from) => from + oneStepPos.Position * (Node.Parent?.WorldScale ?? Vector3.One);

    public void ShowShadow() => skeletonCharacterShadow.Active = true;
    public void HideShadow() => skeletonCharacterShadow.Active = false;

    /// <summary>Relative to the size that it has now.</summary>
    public void SetShadowSizeRatio(float ratio) => skeletonCharacterShadow.Scale *= ratio;

    public void SetShadowDisplaySortingOrder(int order) => skeletonCharacterShadow.Get<SpriteRenderer>()?.Order = order;

    public void SetActiveSelfMarker(bool isActive) => selfMarker?.Active = isActive;
    public void SetSelfMakerDisplaySortingOrder(int order) => selfMarker?.Get<SpriteRenderer>()?.Order = order;

    public void PlayComboQiraEffect() => comboQiraCharactertEffect?.Active = true;
    public void StopComboQiraEffect() => comboQiraCharactertEffect?.Active = false;

    protected override void OnCreated()
    {
        HideShadow();
        SetActiveSelfMarker(false);
        StopComboQiraEffect();
    }
}
