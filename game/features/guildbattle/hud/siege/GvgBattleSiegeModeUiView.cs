/*
 * Shows the enemy statue's gauges at the statue's place on screen and lets a number rise for each
 * blow. SetActive refills the gauges and places the view; after a camera move UpdatePosition has
 * to be called again. ShowDamage copies a template for each blow and stacks the copies by a shared
 * height, which returns to its start when a number has faded or the view is switched.
 */
using System.Numerics;
using Duzoru.Manager.Common;
using Duzoru.Manager.GvgBattle;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.GvgBattle;

/// <summary>The enemy's statue: its gauges, and the numbers of the blows. It stays with the statue when the camera moves.</summary>
public sealed class GvgBattleSiegeModeUiView : StatueGauges
{
    /// <summary>
    /// In seconds. A number slides from 0.4 to 0.9 and fades from 0.8 to 1.3, so it has almost
    /// stopped rising before it starts to vanish.
    /// </summary>
    const float showDamageDuration = 0.5f, showDamageDelay = 0.8f, doAnchorPosDelay = 0.4f, doPunchScaleDuration = 0.2f;
    const float showDamagePositionYorigin = 250, showDamageHeight = 30, showDamageDomoveYposition = 60;
    const int doPunchScaleVibrate = 3, doPunchScaleElasticy = 1;

    [Authored] Node damageObject = null!;

    /// <summary>On the stage.</summary>
    [Authored] Vector3 followPosition;

    /// <summary>
    /// Where the next number starts. The first starts at 250, the second between 260 and 300.
    /// </summary>
    float showDamagePositionY = showDamagePositionYorigin;

    protected override float HpDelay => updateSiegeDataDoFillAmountDuration;

    public void SetActive(bool isActive)
    {
        (showDamagePositionY, Node.Active) = (showDamagePositionYorigin, isActive);
        if (!isActive) return;
        Refill();
        UpdatePosition();
    }

    public void UpdatePosition()
    {
        // Without both cameras, or a place on the HUD, the view stays where it was.
        if (CameraManager.Instance is not { FrontSpriteCamera: { } stage, MainUiCamera: { } hud }) return;
        var point = followPosition * (PlatformUtil.IsTallerThanBaseResolution() ? PlatformUtil.GetResolutionRatio() : 1);
        if (hud.On(Node.Parent!, stage.ToScreen(point)) is not { } place) return;
        // a camera that comes closer to who strikes would push the numbers off the screen
        const float margin = 12;
        // Half the width left over, less the margin: a parent of 1000 and a view of 400 give 288.
        // The limit is used only while the stage camera's direction is Center.
        var rightmost = (Node.Parent!.Area!.Size.X - Node.Area!.Size.X) / 2 - margin;
        if (GvgBattleStageCameraManager.Instance is { Direction: GvgBattleStageCameraManager.DirectionType.Center })
            place.X = Math.Min(place.X, rightmost);
        Node.Position = new Vector3(place, 0);
    }

    public void ShowDamage(int damage, float scale)
    {
        var number = damageObject.Copy(Node);
        var text = number.Get<Text>()!;
        (text.Content, number.Scale) = ($"{damage}", new Vector3(scale));
        number.PunchScale(new(1.2f), doPunchScaleDuration, doPunchScaleVibrate, doPunchScaleElasticy).Ease(Ease.InOutElastic);
        text.FadeTo(0, showDamageDuration).Delay(showDamageDelay).OnComplete(() =>
        {
            number.Destroy();
            // Any number that ends sends the next blow back to the starting height, even while
            // later numbers are still up.
            showDamagePositionY = showDamagePositionYorigin;
        });
        number.Area!.AnchoredPosition = new Vector2(Spread(30), showDamagePositionY);
        number.Area.SlideYTo(showDamagePositionY + showDamageDomoveYposition, showDamageDuration).Delay(doAnchorPosDelay).Ease(Ease.InSine);
        showDamagePositionY += showDamageHeight + Spread(20);
    }

    /// <summary>
    /// NextSingle gives 0 up to but not including 1, so the result runs from -most to just below
    /// most.
    /// </summary>
    float Spread(float most) => (World.Dice.NextSingle() * 2 - 1) * most;
}
