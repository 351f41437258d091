/*
 * Shows each hit or heal as a copy of damageObject that punches, rises, fades and then destroys
 * itself. The copies share showDamagePositionY: each raises it by 30 when it appears and lowers it
 * by 30 when it is gone, so numbers that are up together stand above one another.
 */
using System.Numerics;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.GvgBattle;

// The numbers that pop up over a member when she is hit or healed.
public sealed partial class GvgBattleCharacterStatusPartsView
{
    const float DoPunchScaleDuration = 0.2f, PunchScale = 1.2f;
    const int DoPunchScaleVibrate = 3, DoPunchScaleElasticy = 1;
    const float ShowDamageDelay = 0.8f, ShowDamageDuration = 0.5f, DoAnchorPosDelay = 0.4f;
    const float ShowDamageHeight = 30, ShowDamageDomoveYposition = 40;

    static readonly Color damageColor = Color.White, recoveryColor = new(94 / 255f, 242 / 255f, 21 / 255f);

    [Authored] Node damageObject = null!;

    /// <summary>Each number that is up makes the next begin higher.</summary>
    float showDamagePositionY = -60;

    public void ShowDamage(int damage, DamageType damageType, float scale)
    {
        var number = damageObject.Copy(Node);
        var text = number.Get<Text>()!;
        text.Content = $"{damage}";
        // A type that is neither keeps the colour of the copied object.
        text.Color = damageType switch { DamageType.Recovery => recoveryColor, DamageType.Damage => damageColor, _ => text.Color };

        number.Scale = new Vector3(scale);
        number.PunchScale(new(PunchScale), DoPunchScaleDuration, DoPunchScaleVibrate, DoPunchScaleElasticy).Ease(Ease.InOutElastic);
        // The fade ends at 0.8 + 0.5 = 1.3 seconds and the slide at 0.4 + 0.5 = 0.9, so the slide
        // is over before the number is destroyed.
        text.FadeTo(0, ShowDamageDuration).Delay(ShowDamageDelay).OnComplete(() =>
        {
            number.Destroy();
            showDamagePositionY -= ShowDamageHeight;
        });
        number.Area!.AnchoredPosition = new Vector2(0, showDamagePositionY);
        number.Area.SlideYTo(showDamagePositionY + ShowDamageDomoveYposition, ShowDamageDuration).Delay(DoAnchorPosDelay).Ease(Ease.InSine);
        // Raised only after the slide has its goal. From -60 the first number rises to -20, and a
        // second one meanwhile starts at -30.
        showDamagePositionY += ShowDamageHeight;
    }
}
