/*
 * Puts members' faces and their shades on notices and combo pictures. Both views go through the
 * static Load, which asks the resource cache for the small picture and assigns it in a callback.
 */
using Duzoru.Manager.GvgBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A member's face on the monitor, over her own shade.</summary>
public sealed class GvgBattleMonitorQiraMemberView : Component
{
    [Authored] SpriteRenderer qiraMember = null!, qiraMemberShade = null!;

    public void SetMemberSprite(int qiraMemberMstId) => Load(qiraMemberMstId, qiraMember, qiraMemberShade);

    internal static void Load(int qiraMemberMstId, SpriteRenderer face, SpriteRenderer shade) =>
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberS(qiraMemberMstId, sprite =>
        {
            // The notice may have been destroyed before its picture arrives. The face is tested
            // for both renderers, so the two must live and die together.
            if (face.IsAlive()) face.Sprite = shade.Sprite = sprite;
        });
}

/// <summary>Both guilds' favourite members, while both have a group combo.</summary>
public sealed class ComboQiraMonitorContinueBothView : Component
{
    [Authored] SpriteRenderer ownComboQiraMember = null!, enemyComboQiraMember = null!;
    [Authored] SpriteRenderer ownComboQiraMemberShade = null!, enemyComboQiraMemberShade = null!;

    public void SetMemberSprite(int ownMemberId, int enemymemberId)
    {
        // The two loads are independent, so one face can appear before the other.
        GvgBattleMonitorQiraMemberView.Load(ownMemberId, ownComboQiraMember, ownComboQiraMemberShade);
        GvgBattleMonitorQiraMemberView.Load(enemymemberId, enemyComboQiraMember, enemyComboQiraMemberShade);
    }
}
