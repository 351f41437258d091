using Engine;

namespace Zephan.Social;

/// <summary>An achievement as its screen and its banner show it.</summary>
public sealed class AchievementEntry
{
    public string achievementId { get; set; } = "";
    public string name { get; set; } = "";
    public string line { get; set; } = "";

    /// <summary>Unset until it has been reported.</summary>
    public DateTime wonTime { get; set; }

    public bool IsWon => wonTime != default;
    public Sprite Badge => DefaultContainer.Resolve<Sprites>().Read($"device/badge/{achievementId}/{(IsWon ? "won" : "open")}");
}
