/*
 * Feeds damaged and hostile messages to RecordPacker.Unpack. A valid GuildConfigValue message is
 * cut and altered byte by byte, and handwritten messages for Chain claim huge sizes or nest a
 * million levels deep.
 */
using Duzoru.Data.Guild;
using Zephan.Records;

namespace Tests.Net.Record;

// Bytes from outside end in a record or in a FormatException, soon and without eating the memory.
public class RecordPackerAttackTests
{
    /// <summary>
    /// Refers to itself, so the message alone decides how deep the nesting goes.
    /// </summary>
    class Chain { public Chain[]? links { get; set; } }

    static readonly byte[] Message = RecordPacker.Pack(new GuildConfigValue
    {
        maxGuildNameLength = 200, guildRank = ["S", "A"], subscriptionPowerType = [1, 2, 70000],
    });

    [Fact]
    public void A_message_cut_anywhere_is_refused()
    {
        // Stops one byte short of the full length, since the whole message is valid.
        for (var length = 0; length < Message.Length; length++)
            Assert.Throws<FormatException>(() => RecordPacker.Unpack<GuildConfigValue>(Message.AsMemory(0, length)));
    }

    [Fact]
    public void A_changed_byte_never_leads_to_another_error()
    {
        for (var at = 0; at < Message.Length; at++)
        {
            // A new copy for each position keeps the change to one byte at a time.
            var changed = Message.ToArray();
            for (var value = 0; value < 256; value++)
            {
                changed[at] = (byte)value;
                // Many changes still give a readable message, so success is fine; any other
                // exception escapes and fails the test.
                try { RecordPacker.Unpack<GuildConfigValue>(changed); }
                catch (FormatException) { }
            }
        }
    }

    [Theory]
    [InlineData("dfffffffff")] // a map of 4 billion entries
    [InlineData("df7fffffff")]
    [InlineData("81a56c696e6b73ddffffffff")] // a list as long
    [InlineData("81a56c696e6b73dd7fffffff")]
    [InlineData("81dbffffffff")] // a name as long
    [InlineData("81a16fddffffffff")] // an unknown value as long
    [InlineData("81a16fc6ffffffff")]
    public void Lying_sizes_cost_no_memory(string hex)
    {
        var message = Convert.FromHexString(hex);
        // The first call takes the one-time costs, such as building the table for Chain, so that
        // the second measures the message alone.
        Assert.Throws<FormatException>(() => RecordPacker.Unpack<Chain>(message));
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<FormatException>(() => RecordPacker.Unpack<Chain>(message));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    [Fact]
    public void Deep_nesting_is_skipped_or_refused()
    {
        const int deep = 1_000_000;
        // Skipping an unknown value must not recurse per level, or a million arrays would overflow
        // the stack.
        byte[] unknown = [0x81, 0xa1, (byte)'o', .. Enumerable.Repeat((byte)0x91, deep), 0xc0];
        Assert.NotNull(RecordPacker.Unpack<Chain>(unknown));

        byte[] link = [0x81, 0xa5, .. "links"u8, 0x91];
        byte[] known = [.. Enumerable.Repeat(link, deep).SelectMany(bytes => bytes), 0xc0];
        Assert.Throws<FormatException>(() => RecordPacker.Unpack<Chain>(known));
    }
}
