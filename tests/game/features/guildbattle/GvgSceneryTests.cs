/*
 * Checks three pieces of battle scenery, each built from its own template in an ArenaWorld: the
 * siege statue, the room for the fallen and the combo rate. Each test changes the input, lets the
 * arena play for a while and then reads the resulting node tree, namely active children, sprites
 * or positions. The statue takes its hp from the shared arena.Siege, whereas the other two are
 * called directly.
 */
using Duzoru.Config;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;

namespace Tests.Features.GuildBattle;

public sealed class GvgSceneryTests : IDisposable
{
    readonly ArenaWorld arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>
    /// The first loop pauses and reactivates the statue, which picks its look afresh: broken at
    /// 299, cracked from 300 to 799, whole from 800. The second changes the hp while it stays
    /// active, and there 900 leaves it cracked although 900 on activation would make it whole.
    /// </summary>
    [Fact]
    public void The_statue_follows_its_hp_and_only_worsens_within_a_siege()
    {
        var statue = arena.Make("GvgStatue").Get<GvgBattleSiegeEnemyManager>()!;
        var body = statue.Node.Find("Enemy/AboveFloor/Lift/Shown/Body")!;
        foreach (var (hp, look) in new[] { (299, "Broken"), (800, "Whole"), (300, "Cracked"), (799, "Cracked"), (1000, "Whole") })
        {
            statue.Pause();
            arena.Siege.hp = hp;
            statue.Active();
            Assert.Equal(look, Look());
        }

        foreach (var (hp, look) in new[] { (700, "Cracked"), (900, "Cracked"), (200, "Broken") })
        {
            arena.Siege.hp = hp;
            // The new look is given 1.1 seconds to appear, then has to hold throughout the next
            // three.
            arena.Play(1.1f);
            arena.Play(3, () => Assert.Equal(look, Look()));
        }

        // a hail of blows leaves it on its pedestal
        arena.Play(1, statue.ShowDamagedEffect);
        Assert.NotEqual(0, body.Position.X);
        arena.Play(0.4f);
        Assert.Equal(0, body.Position.X);

        string Look() => body.Children.Single(static image => image.Active).Name;
    }

    [Fact]
    public void A_room_whose_pictures_are_missing_is_bare_and_the_battle_goes_on()
    {
        // The bundle offers just the floor picture. The wall then falls back to a bare one, the
        // glow stays without a sprite, and the callback still comes exactly once, so whoever waits
        // for the room can go on.
        Downloaded.Put($"Common/{ArenaWorld.Bundle}", "GvgBackgroundRevivalFloorImage");
        var (room, told) = (arena.Make("GvgRoom").Get<GvgBattleBackgroundRevivalView>()!, 0);
        room.Run(room.InitBackground(() => told++));
        arena.Play(10);
        Assert.Equal(1, told);
        Assert.Equal("guildbattle/room/bare", Picture("Wall")?.Name);
        Assert.NotNull(Picture("Rug"));
        Assert.Null(Picture("Glow"));

        Sprite? Picture(string name) => room.Node.Find(name)!.Get<SpriteRenderer>()!.Sprite;
    }

    [Fact]
    public void In_a_group_combo_the_rate_counts_that_in_and_has_one_flashing_copy()
    {
        var rate = arena.Make("GvgComboRate").Get<GvgBattleComboRatePartsView>()!;
        // The configured 150 is added to the value during a group combo: 30 shows as 180 and 31 as
        // 181.
        LoadedConfig.SetLoadedConfig(new() { gvgConfig = new() { effectValueQiracombo = 150 } });
        (bool, int, string)[] updates = [(false, 0, "0"), (true, 30, "180"), (true, 31, "181"), (false, 1000, "")];
        foreach (var (isQira, value, digits) in updates)
        {
            rate.IsQiraCombo = isQira;
            rate.UpdateComboRate(value, isMax: false);
            arena.Play(0.1f);
            // Child 0 is the rate itself; any child after it is the flashing copy. Two updates in
            // a row during a combo must still leave one copy, and the end of the combo none.
            var names = rate.Node.Children[0].FindAllDown<Image>().Select(static image => image.Sprite!.Name);
            Assert.Equal(digits, string.Concat(names.Where(static name => name.Contains("/digit/")).Select(static name => name[^1])));
            Assert.Equal(isQira ? 1 : 0, rate.Node.Children.Count - 1);
        }
    }
}
