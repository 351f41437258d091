/*
 * Shows an enemy's bar, with its attribute icon and boss plate, and never puts the HP in figures.
 * Init binds the bar to the right side, and the base class's routine then calls
 * UpdateHpDataFromModel each second to bring the gauge in line with the model.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>A shadow's bar. It keeps its hit points to itself.</summary>
public sealed class QuestEnemyStatusPartsView : QuestCharacterStatusPartsViewBase
{
    [Authored] Image enemyAttributeIconImage = null!;
    [Authored] Sprite attributeIconVoidImage = null!, attributeIconFireImage = null!;
    [Authored] Sprite attributeIconWaterImage = null!, attributeIconWindImage = null!;
    [Authored] Node enemyBossPlateImage = null!;

    public override void Init(int uid, Node? parentObject)
    {
        if (Bind(uid, SideType.Rhs, parentObject, "StatusPartsEnemy") is not { } shadow) return;
        // Attribute is used as the index without an offset, so the sprites' order matters: 0 is
        // void, 3 is wind.
        enemyAttributeIconImage.ShowOneOf(
            [attributeIconVoidImage, attributeIconFireImage, attributeIconWaterImage, attributeIconWindImage], shadow.Attribute);
        enemyBossPlateImage.Active = shadow.IsBoss;
    }

    public override void UpdateHpDataFromModel()
    {
        if (IsWaitUpdateHpVariation() || Model is not { } shadow) return;
        // Death is asked first and empties the gauge without a glide, whatever Hp was last shown.
        if (shadow.IsDead()) MoveGauge(0, shadow.MaxHp, Ease.Linear).Finish();
        else if (shadow.Hp != LastHpValue)
        {
            UpdateHpValue(shadow.Hp);
            MoveGauge(shadow.Hp, shadow.MaxHp, Ease.InOutQuad);
        }
    }
}
