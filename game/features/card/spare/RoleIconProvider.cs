/*
 * Picks the sprite for a card's role from three images placed on the component.
 */
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Common;

/// <summary>The pictures of what cards are good at. Both kinds of support look the same.</summary>
public sealed class RoleIconProvider : Component
{
    [Authored] Image attackRoleIconImage = null!;
    [Authored] Image recoveryRoleIconImage = null!;
    [Authored] Image supportRoleIconImage = null!;

    /// <summary>
    /// Sets nothing, despite its name: the caller gets the sprite and must be ready for null.
    /// </summary>
    public Sprite? SetRoleIconSprite(CardRoleType roleType)
    {
        switch (roleType)
        {
            case CardRoleType.Attack: return attackRoleIconImage.Sprite;
            case CardRoleType.Recovery: return recoveryRoleIconImage.Sprite;
            case CardRoleType.SupportBuff or CardRoleType.SupportDebuff: return supportRoleIconImage.Sprite;
            default:
                // Logged as a number, since an undefined value has no name to print.
                Log.Error($"不明なCardRoleType {(int)roleType}");
                return null;
        }
    }
}
