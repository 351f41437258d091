/*
 * Checks that pushes in the packed form, which is compressed values in Base64, are read as the
 * client expects. One test goes the whole way from PackedPush.Write to the deserializer of
 * PackedLayout; the others write the value bytes by hand and wrap them with Pack, to fix field
 * order, absent values and refusals. Refusal is a FormatException, as opposed to null, which
 * stands for an absent object.
 */
using System.IO.Compression;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server.Battles;

namespace Tests;

public class PackedPushTests
{
    static readonly Deserializer<QuestBattleUserActRes> Acts = PackedLayout.Of<QuestBattleUserActRes>();

    [Fact]
    public void What_the_server_writes_the_client_reads()
    {
        // The sample gathers the awkward values: a number beyond 16 bits, negative numbers, a null
        // in a list, objects with nothing set and a text outside ASCII.
        var sent = new QuestBattleSystemScheduleInfoRes
        {
            questSituationHistory = new()
            {
                questHistoryId = 70_000,
                questData = new() { currentWaveNum = 2, currentQuestWaveMstId = 162, battleStatus = 1, teamBurstGauge = 100 },
                guild = [new() { guildDataId = 1, comboCount = 12 }, new() { guildDataId = 2 }],
                member = [new() { userId = 5, hp = 900, maxHp = 1000, questSp = 7, attackEffectLevel = -3 }, null!],
                teamBurst = new() { prepareStatus = 2, effect = [new() { type = 6 }] },
            },
            systemAiAct = new() { comboCount = -1, influence = [new() { actionValue = -2, isSpecialEffect = true, beforeHp = 4 }] },
            teamBurstHistory = new() { teamBurstInfluence = [new() { name = "こだまの輪唱", actionType = 1 }, new()] },
        };
        // Base64 may contain slashes, and JSON may escape them. The deserializer has to cope with
        // the backslashes that this puts in.
        var payload = PackedPush.Write(sent).Replace("/", "\\/", StringComparison.Ordinal);
        Assert.Equivalent(sent, PackedLayout.Of<QuestBattleSystemScheduleInfoRes>().deserialize(payload), strict: true);
    }

    [Fact]
    public void Fields_travel_in_the_order_of_the_wire_and_wide_numbers_are_cut()
    {
        // Nine bytes for one number, with 9 in the upper four value bytes and 3 in the lower four.
        // Only the lower 32 bits survive, so hp is 3, and the 4 that follows must land in questSp.
        byte[] hp = [0xcf, 0, 0, 0, 9, 0, 0, 0, 3];
        var member = PackedLayout.Of<QuestBattleSituationGuildMemberData>().deserialize(
            Pack([0x90, 1, 1, 2, .. hp, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14]))!;
        Assert.Equal((3, 4, 5, 8, 14), (member.hp, member.questSp, member.maxHp, member.isNoDamage, member.ownTargetMemberRank));
    }

    [Fact]
    public void What_is_absent_is_nothing_or_empty()
    {
        Assert.Null(Acts.deserialize(Pack([0xc0])));
        Assert.Null(Acts.deserialize(Pack([0x91, 0])));
        // Both nested objects exist although the push brings no content for them: their lists are
        // empty, not null, and comboCount is -1.
        var bare = PackedLayout.Of<QuestBattleSystemScheduleInfoRes>().deserialize(Pack([0x90, 1, 0, 0xc0, 0]))!;
        Assert.Equal((0, -1, 0),
            (bare.systemAiAct.influence.Length, bare.systemAiAct.comboCount, bare.teamBurstHistory.teamBurstInfluence.Length));
    }

    [Theory]
    [InlineData(new byte[0])]
    [InlineData(new byte[] { 1, 1, 0, 0, 0 })] // no header
    [InlineData(new byte[] { 0x90, 1, 0, 0 })] // ends too early
    [InlineData(new byte[] { 0x90, 1, 0, 0, 0xc0 })] // nil for a number
    [InlineData(new byte[] { 0x90, 1, 0xff, 0, 0 })] // a list of -1
    [InlineData(new byte[] { 0x90, 1, 0xce, 0x7f, 0xff, 0xff, 0xff, 0, 0 })] // a list of two thousand million
    public void A_broken_push_is_refused_whole(byte[] values) => Assert.Throws<FormatException>(() => Acts.deserialize(Pack(values)));

    [Fact]
    public void A_push_may_not_unfold_without_bound()
    {
        // The zeros shrink to very little when packed, so the bound has to hold for the unpacked
        // size, here two bytes more than MostBytes.
        Assert.Throws<FormatException>(() => Acts.deserialize(Pack([0x90, 1, .. new byte[PackedReader.MostBytes]])));
        // This text skips Pack, and the refusal still has to be a FormatException.
        Assert.Throws<FormatException>(() => Acts.deserialize("bm8gemxpYg=="));
    }

    static string Pack(byte[] values)
    {
        var packed = new MemoryStream();
        // The deflater must be disposed before the bytes are taken, since only then is the end of
        // the zlib stream written. ToArray works on the closed MemoryStream too.
        using (var deflater = new ZLibStream(packed, CompressionLevel.Fastest)) deflater.Write(values);
        return Convert.ToBase64String(packed.ToArray());
    }
}
