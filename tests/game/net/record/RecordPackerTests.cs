/*
 * Fixes the binary form of packed records in both directions. Hex packs a value and shows its
 * bytes, while Read wraps a handwritten value in a map with one entry and unpacks it as a Sample.
 * Writing uses one form per value; reading accepts several, and the theories list which forms each
 * kind of member takes or refuses. A round trip at the end joins both halves.
 */
using System.Text;
using Zephan.Records;

namespace Tests.Net.Record;

public class RecordPackerTests
{
    /// <summary>
    /// The gap between the values shows that the number is written, not the position: Wild is 02.
    /// </summary>
    enum Mood { Calm = 0, Wild = 2 }

    class Base { public int last { get; set; } }

    class Sample : Base
    {
        /// <summary>
        /// The initial 7 tells a member that was never read from one that was: unpacking leaves a
        /// missing count at 0, not 7.
        /// </summary>
        public int count { get; set; } = 7;
        public string? name { get; set; }
        public DateTime when { get; set; }
        public Mood mood { get; set; }
        public float ratio { get; set; }
        public double exact { get; set; }
        public bool flag { get; set; }
        public long big { get; set; }
        public int[]? list { get; set; }
        public Sample? inner { get; set; }
        /// <summary>
        /// This property, Alias and secret must stay out of the packed map: one has no setter, one
        /// merely forwards to count, and one is private.
        /// </summary>
        public int Twice => count * 2;
        public int Alias { get => count; set => count = value; }
        int secret { get; set; } = 1;
    }

    static string Hex<T>(T value) => Convert.ToHexStringLower(RecordPacker.Pack(value));

    // a map with one entry, its value given in hex
    static byte[] Entry(string key, string valueHex) =>
        [0x81, (byte)(0xa0 + key.Length), .. Encoding.UTF8.GetBytes(key), .. Convert.FromHexString(valueHex)];

    static Sample Read(string key, string valueHex) => RecordPacker.Unpack<Sample>(Entry(key, valueHex))!;

    /// <summary>
    /// The signed forms are used for positive numbers too, so 128 no longer fits one byte and
    /// becomes d1 0080, and 32768 moves on to the four-byte d2.
    /// </summary>
    [Theory]
    [InlineData(0, "00")]
    [InlineData(127, "7f")]
    [InlineData(128, "d10080")]
    [InlineData(255, "d100ff")]
    [InlineData(32767, "d17fff")]
    [InlineData(32768, "d200008000")]
    [InlineData(65535, "d20000ffff")]
    [InlineData(2147483647, "d27fffffff")]
    [InlineData(2147483648, "d30000000080000000")]
    [InlineData(-1, "ff")]
    [InlineData(-32, "e0")]
    [InlineData(-33, "d0df")]
    [InlineData(-128, "d080")]
    [InlineData(-129, "d1ff7f")]
    [InlineData(-32769, "d2ffff7fff")]
    [InlineData(-2147483649, "d3ffffffff7fffffff")]
    public void Integers_take_the_smallest_signed_form(long value, string hex) => Assert.Equal(hex, Hex(value));

    [Fact]
    public void Other_values_take_the_forms_that_the_server_reads()
    {
        Assert.Equal("ca3fc00000", Hex(1.5f));
        Assert.Equal("cb3ff8000000000000", Hex(1.5));
        Assert.Equal("c3", Hex(true));
        Assert.Equal("c0", Hex<string?>(null));
        // 31 bytes are the most that fit the one-byte header, a0 + 1f = bf. From 32 on the length
        // takes two bytes, skipping the one-byte form d9 that reading does accept, and from 65536
        // on it takes four.
        Assert.Equal("bf" + new string('6', 62), Hex(new string('f', 31)));
        Assert.StartsWith("da002066", Hex(new string('f', 32)));
        Assert.StartsWith("db0001000066", Hex(new string('f', 65536)));
        Assert.Equal("02", Hex(Mood.Wild));
        // Up to 15 elements fit a one-byte header; 16 need dc with a two-byte count.
        Assert.StartsWith("dc0010", Hex(new int[16]));
        // nine in the morning in Japan is the epoch; half a second before it is still second 0
        Assert.Equal("00", Hex(new DateTime(1970, 1, 1, 9, 0, 0)));
        Assert.Equal("00", Hex(new DateTime(1970, 1, 1, 8, 59, 59, 500)));
        Assert.Equal("d266a0f600", Hex(DateTime.UnixEpoch.AddHours(9).AddSeconds(0x66a0f600)));
    }

    [Fact]
    public void A_record_is_a_map_of_what_it_holds_in_declared_order_with_the_base_last()
    {
        var names = RecordTable.Of(typeof(Sample)).Members.Select(member => member.Name);
        Assert.Equal(["count", "name", "when", "mood", "ratio", "exact", "flag", "big", "list", "inner", "last"], names);
        // 8b is a map of 11 entries, followed by count with its initial 7 and name as nil: null
        // members are written, not left out.
        Assert.StartsWith("8ba5636f756e7407a46e616d65c0", Hex(new Sample()));
    }

    [Fact]
    public void Missing_members_stay_zero_and_unknown_ones_are_skipped_whole()
    {
        var record = Read("odd", "82a161939101c0cb000000000000000081a16202a16301");
        // The nested unknown value leaves no trace, and count is 0 in spite of its initialiser.
        Assert.Equal((0, null, default), (record.count, record.name, record.when));
        // the later of two equal keys wins, and order is free
        byte[] twice = [0x83, .. Entry("last", "05")[1..], .. Entry("count", "01")[1..], .. Entry("count", "02")[1..]];
        // Slicing off the header of each entry lets the three share one header, 83. The base
        // member comes first here although packing writes it last.
        Assert.Equal((2, 5), (RecordPacker.Unpack<Sample>(twice)!.count, RecordPacker.Unpack<Sample>(twice)!.last));
        Assert.Null(RecordPacker.Unpack<Sample>(new byte[] { 0xc0 }));
    }

    /// <summary>
    /// An unsigned 32-bit value keeps its bits in an int, so ffffffff becomes -1, while a long
    /// holds it as 4294967295. An enum may come as its name or as a number, even one that it
    /// doesn't define.
    /// </summary>
    [Theory]
    [InlineData("count", "cd0100", 256)]
    [InlineData("count", "ceffffffff", -1)]
    [InlineData("count", "d0df", -33)]
    [InlineData("big", "cfffffffffffffffff", -1L)]
    [InlineData("big", "ceffffffff", 4294967295L)]
    [InlineData("name", "d90161", "a")]
    [InlineData("name", "c0", null)]
    [InlineData("ratio", "cb3ff8000000000000", 1.5f)]
    [InlineData("mood", "a457696c64", Mood.Wild)]
    [InlineData("mood", "cf0000000000000002", Mood.Wild)]
    [InlineData("mood", "09", (Mood)9)]
    public void Members_accept(string key, string hex, object? value) =>
        Assert.Equal(value, RecordTable.Of(typeof(Sample))[key].Get(Read(key, hex)));

    /// <summary>
    /// The form decides, not the value: a 64-bit 1 is refused for an int. A float narrows from a
    /// double, but a double doesn't take a float. Enum names must match in case, digits as text
    /// don't count, and nil is refused for an int, bool or enum.
    /// </summary>
    [Theory]
    [InlineData("count", "d30000000000000001")]
    [InlineData("count", "cf0000000000000001")]
    [InlineData("count", "c0")]
    [InlineData("count", "ca3fc00000")]
    [InlineData("count", "c3")]
    [InlineData("flag", "01")]
    [InlineData("flag", "c0")]
    [InlineData("ratio", "01")]
    [InlineData("exact", "ca3fc00000")]
    [InlineData("name", "01")]
    [InlineData("name", "c40161")]
    [InlineData("mood", "a477696c64")]
    [InlineData("mood", "a132")]
    [InlineData("mood", "c0")]
    [InlineData("when", "ca3fc00000")]
    [InlineData("when", "cf7fffffffffffffff")]
    [InlineData("list", "81a16101")]
    [InlineData("inner", "9101")]
    public void Members_refuse(string key, string hex) => Assert.Throws<FormatException>(() => Read(key, hex));

    /// <summary>
    /// Nil gives the unset date, while 0 gives the epoch at nine in the morning. Here ceffffffff is
    /// read as unsigned and lands in 2106, unlike the int member that takes it as -1.
    /// </summary>
    [Theory]
    [InlineData("c0", "0001-01-01 00:00:00")]
    [InlineData("00", "1970-01-01 09:00:00")]
    [InlineData("ceffffffff", "2106-02-07 15:28:15")]
    [InlineData("d266a0f600", "2024-07-24 21:39:28")]
    [InlineData("d3fffffff1886e0900", "0001-01-01 00:00:00")] // the unset date as written at UTC
    public void Dates_come_in_every_integer_form(string hex, string expected) =>
        Assert.Equal(expected, Read("when", hex).when.ToString("yyyy-MM-dd HH:mm:ss", System.Globalization.CultureInfo.InvariantCulture));

    [Fact]
    public void What_was_packed_comes_back()
    {
        // The date has whole seconds, since fractions wouldn't survive. The empty string and empty
        // list must come back empty, not null.
        var before = new Sample
        {
            name = "", when = new DateTime(2031, 5, 6, 7, 8, 9), list = [], big = long.MinValue,
            inner = new Sample { name = "霧原しずく", count = -5, list = [1, -200, 70000] },
        };
        Assert.Equivalent(before, RecordPacker.Unpack<Sample>(RecordPacker.Pack(before)), strict: true);
    }
}
