/*
 * Pins down the exact bytes and texts exchanged with other programs: hashes, encrypted bodies,
 * request signatures and relay messages. Expected values are constants, because a round trip alone
 * would miss a change made to both directions.
 */
using System.Text;
using HarkinGameLib;
using Zephan.Crypto;
using Zephan.GameLib;
using Zephan.Http;
using Zephan.Reflector;

namespace Tests;

/// <summary>What other programs read and write too. The values were worked out without this code.</summary>
public class WireFormTests
{
    const string Key = "yLnK9sCL2EJvpiYx";
    const string Body = "000102030405060708090a0b0c0d0e0fee4fa33918bc3c4f0382fc0bfcbf81be";

    [Fact]
    public void Keys_bodies_and_signatures_have_their_form()
    {
        using var game = new GameWorld();
        // A length of 16 gives a key of 16 characters and 0 gives the full 44; the short one is
        // not a prefix of the long one.
        Assert.Equal(Key, Hash.HashString("payload", 16));
        Assert.Equal("AAFBPEe7E7forfXIucr2wIvYQm+mJjFIkGvb3Bilxpc=", Hash.HashString("payload", 0));
        Assert.Equal("こだま", Read(Body));
        // some servers write the vector as a first block of the text
        Assert.Equal("こだま", Read("f39d619831318c73ec00a03c75abb7534ab85a61773c9a0caed183dfef1fd1b5"));
        // The output starts with a vector of 16 bytes, and padding is always added: 15 bytes fill
        // one block, while 16 need a second, so 16 + 32 = 48.
        Assert.Equal([32, 32, 48], new[] { 0, 15, 16 }.Select(length => BasicCrypto.Encrypt(Key, new byte[length]).Length));
        // A fresh vector for each call makes equal texts differ.
        Assert.NotEqual(BasicCrypto.Encrypt(Key, "同じ"), BasicCrypto.Encrypt(Key, "同じ"));

        GameLibDevice.Instance.Identity = new() { Key = "AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8=" };
        var call = new NubboMsgPackAPIFactory().Create("https://inner/api/login");
        APISigning.Sign(call, Convert.FromHexString(Body));
        Assert.Equal("IbezH9gkZ4H+kiH2Sdx6VzzsVjt44CujGVSMpu5uxZs=", call.RequestHeader["X-post-signature"]);
    }

    static string Read(string hex) => Encoding.UTF8.GetString(BasicCrypto.Decrypt(Key, Convert.FromHexString(hex))!);

    [Fact]
    public void A_relay_message_cut_anywhere_is_known_as_malformed()
    {
        // The payload is JSON inside a JSON string, so it is parsed in a second step.
        const string message = """{"from_uuid":"rin","payload":"{\"room_id\":\"7\",\"list\":[1,2]}"}""";
        Assert.Equal("7", JsonUtility.Text(JsonUtility.ResponseToJson(message, out var from), "room_id"));
        Assert.Equal("rin", from);
        // The long run of brackets must end in an exception, since a stack overflow would end the
        // whole test process.
        string[] broken = ["null", "[]", "7", """{"payload":3}""", """{"payload":"{"}""", new string('[', 100_000),
            .. Enumerable.Range(0, message.Length).Select(length => message[..length])];
        Assert.All(broken, text => Assert.True(JsonUtility.IsMalformed(Record.Exception(() => JsonUtility.ResponseToJson(text, out _))!)));
    }
}
