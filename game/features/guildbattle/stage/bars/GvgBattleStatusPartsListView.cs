using Engine;

namespace Duzoru.View.GvgBattle;

public sealed class GvgBattleStatusPartsListView : Component
{
    readonly Dictionary<int, GvgBattleCharacterStatusPartsView> statusPartsList = [];

    [Authored] Node gvgBattleCharacterStatusPartsPrefab = null!;

    public GvgBattleCharacterStatusPartsView CreateStatusParts(Node character, int userId)
    {
        var bar = gvgBattleCharacterStatusPartsPrefab.Copy(Node).Get<GvgBattleCharacterStatusPartsView>()!;
        bar.Init(userId);
        bar.UpdatePosition(character.WorldPosition);
        return statusPartsList[userId] = bar;
    }

    public GvgBattleCharacterStatusPartsView? FindByUserId(int userId) => statusPartsList.GetValueOrDefault(userId);
    public IEnumerable<GvgBattleCharacterStatusPartsView> GetAll() => statusPartsList.Values;
}

/// <summary>A row of stars for the event cards in a member's deck.</summary>
public sealed class GvgBattleMemberCardBonusView : Component
{
    [Authored] Node[] cells = [];
    [Authored] Node glitter = null!;

    public void SetLevel(int level)
    {
        Node.Active = level > 0;
        for (var i = 0; i < cells.Length; i++) cells[i].Active = i < level;
    }

    public void SetEnableEffect(bool isEnable) => glitter.Active = isEnable;
}
