/*
 * Checks which of two overlapping records decides whether Gvg is enabled at a given server hour.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.GlobalConfig;
using LumoCommon.Core.Local;

namespace Tests.Data.Parameters;

public class GlobalConfigTests
{
    [Theory]
    [InlineData(10, null)]
    [InlineData(12, false)] // the newer of two
    [InlineData(14, true)] // the newer one has just ended
    [InlineData(16, null)]
    public void The_newest_switch_that_applies_counts(int hour, bool? enabled)
    {
        using var world = new GameWorld();
        using var clock = new StoppedClock(new(2030, 1, 1, hour, 0, 0));
        // On holds from 12 to 16, off from 12 to 14 but updated later. At 12 both apply and the
        // later one wins; at 14 off is over, since the end hour no longer counts; at 16 neither is
        // left and the answer is null.
        Rdb.Instance.RegistrationDataAtLocalDB(new[] { Switch("1", 12, 16, updated: 1), Switch("0", 12, 14, updated: 2) });
        Assert.Equal(enabled, GlobalConfigMstModelRepository.Instance.GetGvgEnableModel()?.BoolValue);
        Assert.Null(GlobalConfigMstModelRepository.Instance.GetSendNotificationModel());
    }

    static GlobalConfigMstRecord Switch(string value, int from, int to, int updated) => new()
    {
        keyName = "isGvgEnable", value = value, startTime = new(2030, 1, 1, from, 0, 0), endTime = new(2030, 1, 1, to, 0, 0),
        updatedTime = new(2029, 1, updated),
    };
}
