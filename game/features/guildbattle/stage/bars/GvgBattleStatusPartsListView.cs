/*
 * Makes a member's status bar from a prefab, sets it at her figure and keeps it by user id, so
 * that code with nothing but an id can reach it.
 */
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The bars of all members, by their user ids. None goes before the battle's end.</summary>
public sealed class GvgBattleStatusPartsListView : Component
{
    readonly Dictionary<int, GvgBattleCharacterStatusPartsView> statusPartsList = [];

    [Authored] Node gvgBattleCharacterStatusPartsPrefab = null!;

    public GvgBattleCharacterStatusPartsView CreateStatusParts(Node character, int userId)
    {
        var bar = gvgBattleCharacterStatusPartsPrefab.Copy(Node).Get<GvgBattleCharacterStatusPartsView>()!;
        bar.Init(userId, character);
        bar.UpdatePosition(character.WorldPosition);
        // Add throws if the id already has a bar, so call this once per member.
        statusPartsList.Add(userId, bar);
        return bar;
    }

    /// <summary>
    /// Null for an id without a bar; BarOf hands that on, and the gauge is then skipped.
    /// </summary>
    public GvgBattleCharacterStatusPartsView? FindByUserId(int userId) => statusPartsList.GetValueOrDefault(userId);
    public IEnumerable<GvgBattleCharacterStatusPartsView> GetAll() => statusPartsList.Values;
}
