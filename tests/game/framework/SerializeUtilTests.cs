/*
 * Checks the Base64 object format that SerializeUtil writes and reads. One test compares the
 * output with bytes written by hand, so an error shared by writer and reader cannot hide; the
 * others go round trip or damage the text first. Damaged data is expected to give null, while a
 * wrong type or a text that is no Base64 throws.
 */
using System.Text;
using Duzoru.Data.Campaign;
using Duzoru.Data.Footer;
using LumoCommon.Util;

namespace Tests.Framework;

public class SerializeUtilTests
{
    static readonly CampaignConfigValue Campaign = new()
    {
        staminaStartTime = new DateTime(2024, 12, 24, 18, 0, 0, DateTimeKind.Local),
        staminaRecoverSecList = [new() { userLevel = 10, recoverSec = 120 }, new() { userLevel = 30, recoverSec = 180 }],
    };

    [Fact]
    public void The_text_follows_the_format_byte_by_byte()
    {
        var bytes = Convert.FromBase64String(SerializeUtil.SerializeObject(new FirstVolume { volume = 0.5f, name = "曲" }));
        // The expected bytes contain the assembly name, the full name of the nested class and its
        // members in declared order. Renaming or moving any of them breaks this test.
        byte[] expected =
        [
            0, 2, 0, 0, 0, 0xff, 0xff, 0xff, 0xff, 1, 0, 0, 0, 0, 0, 0, 0, // header: object 2 is the root
            12, 1, 0, 0, 0, .. Text("GameTests"),
            5, 2, 0, 0, 0, .. Text("Tests.Framework.SerializeUtilTests+FirstVolume"), 2, 0, 0, 0, .. Text("volume"), .. Text("name"),
            0, 1, 11, 1, 0, 0, 0, // a number of 32 bits with a point, a text; library 1
            0, 0, 0, 0x3f, 6, 3, 0, 0, 0, .. Text("曲"),
            11,
        ];
        Assert.Equal(expected, bytes);
        // The length counts UTF-8 bytes, not characters: 曲 is written with a length of 3.
        static byte[] Text(string text) => [(byte)Encoding.UTF8.GetByteCount(text), .. Encoding.UTF8.GetBytes(text)];
    }

    public class FirstVolume
    {
        public float volume { get; set; }
        public string? name { get; set; }
    }

    [Fact]
    public void A_text_becomes_nothing_but_the_expected_type()
    {
        var text = SerializeUtil.SerializeObject(Campaign);
        Assert.Equivalent(Campaign, SerializeUtil.DeserializeObject<CampaignConfigValue>(text), strict: true);
        // The text names its own type, and asking for another one throws instead of returning
        // null.
        Assert.Throws<InvalidCastException>(() => SerializeUtil.DeserializeObject<FooterBadgeValue>(text));
        Assert.Throws<FormatException>(() => SerializeUtil.DeserializeObject<CampaignConfigValue>("曲"));

        // another version of the type: one member has another name
        var older = Convert.ToBase64String(Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(Convert.FromBase64String(text))
            .Replace("staminaEndTime", "staminaEndDate", StringComparison.Ordinal)));
        Assert.Null(SerializeUtil.DeserializeObject<CampaignConfigValue>(older));
    }

    [Fact]
    public void Cut_and_changed_texts_end_in_nothing_and_quickly()
    {
        var bytes = Convert.FromBase64String(SerializeUtil.SerializeObject(Campaign));
        // The loop covers every shorter length, including the empty text.
        for (var length = 0; length < bytes.Length; length++)
            Assert.Null(SerializeUtil.DeserializeObject<CampaignConfigValue>(Convert.ToBase64String(bytes, 0, length)));
        for (var at = 0; at < bytes.Length; at++)
        {
            byte[] changed = [.. bytes];
            // The XOR flips seven bits, so the byte is sure to differ.
            changed[at] ^= 0x7f;
            // The result is not checked, because a changed byte may still be a readable figure.
            // What counts is that no exception other than InvalidCastException gets out.
            try { SerializeUtil.DeserializeObject<CampaignConfigValue>(Convert.ToBase64String(changed)); }
            catch (InvalidCastException) { } // the name of its type was hit
        }
    }

    public class Rows
    {
        public bool[]? switches { get; set; }
        public List<long>? counts { get; set; }
        public float[]? volumes { get; set; }
        public double[]? prices { get; set; }
        public DateTime[]? days { get; set; }
    }

    /// <summary>
    /// Its state is in a public field, not a property. Writing it throws, so the value is not
    /// dropped silently.
    /// </summary>
    public class WithField
    {
        public int level = 1;
    }

    [Fact]
    public void Arrays_of_every_kind_come_back_and_a_field_is_refused_instead_of_lost()
    {
        // 1L << 40 does not fit into 32 bits, so a number cut short would show.
        var rows = new Rows { switches = [true, false], counts = [1L << 40], volumes = [0.5f], prices = [1.25], days = [new(2030, 1, 16)] };
        Assert.Equivalent(rows, SerializeUtil.DeserializeObject<Rows>(SerializeUtil.SerializeObject(rows)), strict: true);
        Assert.Throws<NotSupportedException>(() => SerializeUtil.SerializeObject(new WithField()));
    }
}
