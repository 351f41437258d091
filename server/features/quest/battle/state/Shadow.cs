using Duzoru.Config.QuestBattle;
using Server.Battles;

namespace Server.QuestBattle;

sealed record Chest(QuestRewardType Grade, Reward Prize);

sealed class Shadow : Fighter
{
    public int RowId { get; set; }

    /// The row whose attack and skills it has now.
    public int FormId { get; set; }

    /// The share of its row's HP and blows that the party's size leaves it.
    public double Scale { get; set; } = 1;

    public List<Chest> Chests { get; set; } = [];

    /// How often it has used each of its skills.
    public Dictionary<int, int> Used { get; set; } = [];
}
