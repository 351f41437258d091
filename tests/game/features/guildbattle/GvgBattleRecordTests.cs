/*
 * Checks how the records of a guild battle take in messages from the server and put them in order.
 * Arts, members and guilds load an influence or a situation and keep the fields these don't own.
 * An influence looks up its missing details in the master tables, and an organized action picks
 * its main effect. Tests that touch the tables open a game world, the others work on records
 * alone.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Tests.Features.GuildBattle;

public class GvgBattleRecordTests
{
    /// <summary>
    /// The minute of the start and that of the end both count as playing. Before the start the art
    /// is prepared, after the end it is neither.
    /// </summary>
    [Theory]
    [InlineData(9, 59, true, false)]
    [InlineData(10, 0, false, true)]
    [InlineData(10, 30, false, true)]
    [InlineData(10, 31, false, false)]
    public void An_art_is_prepared_then_played_both_ends_included(int hour, int minute, bool prepared, bool played)
    {
        var art = new GvgBattleArtRecord { startTime = new(2030, 1, 1, 10, 0, 0), endTime = new(2030, 1, 1, 10, 30, 0) };
        using var clock = new StoppedClock(new DateTime(2030, 1, 1, hour, minute, 0));
        Assert.Equal((prepared, played), (art.IsPrepareArt(), art.IsPlayArt()));
    }

    [Fact]
    public void An_art_listens_to_its_own_guild_only()
    {
        var art = new GvgBattleArtRecord { guildDataId = 1, effect = "火", resourceName = "art" };
        // Messages for guild 2 and an empty one must leave the art of guild 1 untouched, so its id
        // is still 0.
        art.LoadInfluence(new() { guildDataId = 2, artMstId = 5 });
        art.LoadSituation(new() { guildDataId = 2, artMstId = 5 });
        art.LoadInfluence(null);
        Assert.Equal(0, art.artMstId);

        // An influence brings id, name and the acting user, who becomes the initiator. Effect and
        // picture stay as they were.
        art.LoadInfluence(new() { guildDataId = 1, artMstId = 6, name = "こだま", actionUserId = 77 });
        Assert.Equal((6, "こだま", 77, "火", "art"), (art.artMstId, art.name, art.initiator, art.effect, art.resourceName));
        // A situation overwrites more: it sets the effect and the duration, and as it has no
        // picture name, the old one is cleared to null.
        art.LoadSituation(new() { guildDataId = 1, artMstId = 8, effect = "水", duration = 30 });
        Assert.Equal((8, "水", 30, null), (art.artMstId, art.effect, art.duration, art.resourceName));
    }

    [Fact]
    public void A_situation_moves_only_what_it_owns()
    {
        var member = new GvgBattleGuildMemberRecord { memberRank = 4 };
        // The situation says rank 1, but the member keeps 4. The same holds below for the guild's
        // point rate, which stays 1.5 although 9 is sent.
        member.LoadSituation(new()
        { memberRank = 1, hp = 5, aiModeStatus = 1, ownTargetMemberRank = 3, nextAiActivateTime = new(2030, 1, 1) });
        Assert.Equal((4, 5, 1, 3, 2030),
            (member.memberRank, member.hp, member.aiModeStatus, member.ownTargetMemberRank, member.nextAiActivateTime.Year));

        var guild = new GvgBattleGuildRecord { pointRate = 1.5f };
        guild.LoadSituation(new() { pointRate = 9, point = 100, cardBonusRatio = 7, participatingNum = 12 });
        Assert.Equal((1.5f, 100, 7, 12), (guild.pointRate, guild.point, guild.cardBonusRatio, guild.participatingNum));
    }

    /// <summary>
    /// The role comes from the skill and the attribute from the card. If one of the two rows is
    /// missing, both values stay 0, so an influence is never half filled.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 2, 1)]
    [InlineData(3, 99, 0, 0)]
    [InlineData(99, 4, 0, 0)]
    public void An_influence_completes_itself_from_both_tables_or_not_at_all(int skill, int card, int attribute, int role)
    {
        using var world = new GameWorld();
        Rdb.Instance.LocalInsertData(new SkillMstRecord { skillMstId = 3, roleType = 1 });
        Rdb.Instance.LocalInsertData(new CardMstRecord { id = 4, atr = 2 });
        var influence = new GvgBattleUserActInfluenceData { skillMstId = skill, cardMstId = card };
        influence.SetupOptional();
        Assert.Equal((attribute, role), (influence.attribute, influence.roleType));
    }

    // an effect is written "target:flag"; groups are separated by bars
    [Theory]
    [InlineData("", "1:2 1:2 1:3", "1:2 1:2", "1:3")]
    [InlineData("", "1:2 1:3 1:2|2:2|3:4", "1:2 1:2", "2:2|3:4|1:3")]
    [InlineData("", "1:2|2:2", "1:2", "2:2")]
    [InlineData("9:1", "1:2 1:3|2:2", "9:1", "1:2 1:3|2:2")]
    [InlineData("", "", "", "")]
    public void An_action_without_damage_gets_a_main_effect(string main, string others, string expectedMain, string expectedOthers)
    {
        // An empty main list is filled from the first group, with the effects that share the flag
        // of its first one. From 1:2 1:3 1:2 both 1:2 are taken, and the 1:3 left over becomes a
        // group of its own behind the others. If the group is used up it disappears. A main effect
        // that exists already leaves all as it is.
        var action = new GvgBattleUserActInfluenceOrganizedData();
        Parse(main).ForEach(action.RegistMainInfluence);
        foreach (var group in others.Split('|', StringSplitOptions.RemoveEmptyEntries))
            action.RegistSubInfluence(Parse(group));

        // The correction looks at what has been registered, so it has to come after the last
        // group.
        action.CorrectionData();

        Assert.Equal(expectedMain, Text(action.MainInfluenceList));
        Assert.Equal(expectedOthers, string.Join('|', action.SubInfluenceList.Select(Text)));
    }

    /// <summary>
    /// Target and flag are read from the first and third character, so each must be a single digit.
    /// An empty text gives an empty list.
    /// </summary>
    static List<GvgBattleUserActInfluenceTargetData> Parse(string effects) =>
    [
        .. effects.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(effect => new GvgBattleUserActInfluenceTargetData
        {
            InfluenceData = new() { receivedUserId = effect[0] - '0', actionFlag = effect[2] - '0' },
        }),
    ];

    /// <summary>
    /// Writes effects in the notation that Parse reads, so that expected and actual lists can be
    /// compared as text.
    /// </summary>
    static string Text(IEnumerable<GvgBattleUserActInfluenceTargetData> effects) =>
        string.Join(' ', effects.Select(effect => $"{effect.InfluenceData!.receivedUserId}:{effect.InfluenceData.actionFlag}"));
}
