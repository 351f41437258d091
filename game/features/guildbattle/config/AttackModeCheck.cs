/*
 * Tells normal attack from siege; an unset value reads as Normal, which is 0.
 */
namespace Duzoru.Config.GvgBattle;

public enum AttackModeCheck
{
    Normal = 0,
    Siege = 1,
}
