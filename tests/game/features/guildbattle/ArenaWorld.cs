/*
 * Sets up the data and the one downloaded member picture that battle pieces look up, on top of a
 * shell world. A test creates it, makes pieces from templates with Make, lets time pass with Play
 * and disposes it at the end.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Manager.GvgBattle;
using Engine;
using LumoCommon.Core.Local;

namespace Tests.Features.GuildBattle;

/// <summary>Just enough of a guild battle for single pieces of its stage. The player's guild besieges a statue of 1,000 HP.</summary>
sealed class ArenaWorld : IDisposable
{
    public const string Bundle = "arena";

    readonly ShellWorld shell = new();

    public ArenaWorld()
    {
        // Both guilds have member 1 as favourite, so one row and one picture serve them both.
        Rdb.Instance.Replace([new QiraMemberMstRecord { qiraMemberMstId = 1, assetBundleName = "member", resourceName = "001" }]);
        Downloaded.Put("Common/member", "QiraMemberS001");
        GvgBattleDataManager.Instance.Refill(new()
        {
            gvgData = new() { ownGuildDataId = 1, enemyGuildDataId = 2 },
            general = new() { backgroundAssetBundleName = Bundle, backgroundRevivalAssetBundleName = Bundle },
            guild = [new() { guildDataId = 1, favoriteQiraMember = 1 }, new() { guildDataId = 2, favoriteQiraMember = 1 }],
            siege = Siege,
        });
    }

    /// <summary>
    /// It is created before the constructor body runs, because Refill is handed this instance
    /// there. Tests reach the same object through the property.
    /// </summary>
    public GvgBattleSiegeValue Siege { get; } = new() { guildDataId = 1, hp = 1000, maxHp = 1000 };

    /// <summary>
    /// One frame runs after copying, so the piece has had its first update when the caller gets it.
    /// </summary>
    public Node Make(string template)
    {
        var made = shell.Template(template).Copy();
        shell.Frames(1);
        return made;
    }

    /// <summary>
    /// Each frame counts as 0.05 seconds and a started one is played in full: 0.12 gives three
    /// frames, 0 or less gives none. The callback runs after each frame.
    /// </summary>
    public void Play(float seconds, Action? eachFrame = null)
    {
        for (var left = seconds; left > 0; left -= 0.05f)
        {
            shell.Frames(1);
            eachFrame?.Invoke();
        }
    }

    public void Dispose() => shell.Dispose();
}
