/*
 * Checks values that records and models work out for themselves: default volumes, the days left of
 * a pack and the listed name of a medal trade.
 */
using Duzoru.Data.MedalTrade;
using Duzoru.Data.MyPage;
using Duzoru.Data.OptionSetting;
using Duzoru.Model.Card;
using Duzoru.Model.MedalTrade;
using LumoCommon.Core.Local;

namespace Tests.Data;

public class SettingsRecordTests
{
    [Fact]
    public void Volumes_are_half_until_the_player_sets_them()
    {
        using var world = new GameWorld();
        var volumes = VolumeConfigValue.GetVolumeConfigValue();
        Assert.Equal((5f, 5f, 5f), (volumes.bgmVolume, volumes.seVolume, volumes.voiceVolume));
        // Reading the default must not store it, or it would pass for the player's choice.
        Assert.Null(Kvs.Instance.GetDataSync<VolumeConfigValue>());

        // Zero is a choice like any other and must not fall back to 5.
        VolumeConfigValue.SetVolumeConfigValue(new() { bgmVolume = 0 });
        Assert.Equal(0, VolumeConfigValue.GetVolumeConfigValue().bgmVolume);
    }

    [Theory]
    [InlineData(11, 0, "1")]
    [InlineData(10, 18, "0")]
    [InlineData(9, 12, "0")]
    [InlineData(8, 0, "-2")]
    public void A_pack_counts_its_days_from_midnight(int day, int hour, string left)
    {
        // Days count from 0:00 on the 10th and are cut toward zero: noon on the 9th is half a day
        // back and gives 0, while 0:00 on the 8th gives -2.
        using var clock = new StoppedClock(new DateTime(2030, 5, 10, 15, 0, 0));
        Assert.Equal(left, new HelpPackDataRecord { ticketEndDatetime = new(2030, 5, day, hour, 0, 0) }.getDaysLeft());
    }

    [Theory]
    [InlineData(1, "the description")]
    [InlineData(2, "the name")]
    public void The_first_group_of_medal_trades_is_listed_by_description(int group, string listed)
    {
        var series =
            new MedalTradeSeriesMstModel(new() { medalTradeGroupMstId = group, name = "the name", description = "the description" });
        Assert.Equal(listed, new MedalTradeSeriesData(series, new CardMstModel(new())).name);
    }
}
