/*
 * Checks that Kvs keeps settings beyond the life of a GameWorld, refuses what isn't a setting and
 * reads damaged entries as missing. Each test has a world of its own, whose folder can be opened
 * by a second one.
 */
using Duzoru.Data.Campaign;
using Duzoru.Data.Card;
using Duzoru.Data.Login;
using Duzoru.Data.OptionSetting;
using Duzoru.Data.User;
using LumoCommon.Core.Local;

namespace Tests.Data.Store;

public sealed class KvsTests : IDisposable
{
    readonly GameWorld world = new();

    /// <summary>
    /// Asked for anew at each use, so no instance from an earlier world is held.
    /// </summary>
    static Kvs Kvs => Kvs.Instance;

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Has the shape of a server's answer: settings lie in it directly, in a nested object and in
    /// an array, and SetDataRecursive has to find them in each place.
    /// </summary>
    class Answer
    {
        public UserConfigValue? userConfig { get; set; }
        public Answer? inner { get; set; }
        public VolumeConfigValue[]? volumes { get; set; }
    }

    [Fact]
    public void Settings_outlive_the_process()
    {
        Kvs.SetDataRecursive(new Answer
        {
            userConfig = new() { staminaRecoverSec = 180 },
            inner = new() { volumes = [new() { bgmVolume = 1 }, new() { bgmVolume = 2 }] },
        });
        Kvs.SetData(new LocalUserRecordTypesValue { version = "1.0.0", localUserRecordTypes = [typeof(CardDataRecord)] });

        using var next = new GameWorld(world.Folder);
        Assert.Equal(180, Kvs.GetDataSync<UserConfigValue>()!.staminaRecoverSec);
        Assert.Equal(2, Kvs.GetDataSync<VolumeConfigValue>()!.bgmVolume); // of several the last
        Assert.Equal([typeof(CardDataRecord)], Kvs.GetDataSync<LocalUserRecordTypesValue>()!.localUserRecordTypes!);
        Assert.Null(Kvs.GetDataSync<CampaignConfigValue>());

        Kvs.Delete<UserConfigValue>();
        Assert.Null(Kvs.GetDataSync<UserConfigValue>());
    }

    [Fact]
    public void Only_settings_are_taken()
    {
        Assert.Throws<NullReferenceException>(() => Kvs.SetData(null));
        // A record for the database is no setting; the message has to name its full type.
        var refusal = Assert.Throws<InvalidCastException>(() => Kvs.SetData(new CardDataRecord()));
        Assert.Equal("Duzoru.Data.Card.CardDataRecordはPrefBaseを継承していません", refusal.Message);
    }

    [Theory]
    [InlineData("no Base64!")]
    [InlineData("AAEAAAD/////")]
    [InlineData("bm8gc2V0dGluZ3M=")]
    public void A_damaged_entry_counts_as_none(string text)
    {
        // An entry lies under the full name of its type, so this is the text that the next read
        // gets.
        world.World.Preferences.Set(typeof(UserConfigValue).FullName!, text);
        Assert.Null(Kvs.GetDataSync<UserConfigValue>());
    }
}
