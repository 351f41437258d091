/*
 * Registers members and tips in the local database and checks which of them TipsMstModelRepository
 * hands out by type, at random and by id.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Tips;
using LumoCommon.Core.Local;

namespace Tests.Data;

public class TipsTests
{
    [Fact]
    public void Tips_fit_their_screen_and_name_nobody_who_has_left()
    {
        using var world = new GameWorld();
        Rdb.Instance.RegistrationDataAtLocalDB(new QiraMemberMstRecord[]
            { new() { qiraMemberMstId = 19 }, new() { qiraMemberMstId = 20, isDeleted = true } });
        // Tip 4 has a fitting type but belongs to member 20, who is deleted, so it is missing even
        // when asked for by its id.
        Rdb.Instance.RegistrationDataAtLocalDB(new TipsMstRecord[]
        {
            new() { tipsMstId = 1, type = 1 }, new() { tipsMstId = 2, type = 2, qiraMemberMstId = 19 },
            new() { tipsMstId = 3, type = 3 }, new() { tipsMstId = 4, type = 1, qiraMemberMstId = 20 },
        });
        var tips = TipsMstModelRepository.Instance;
        Assert.Equal([1, 2], tips.GetTypeGroup(TipsType.Gvg).Select(tip => tip.TipsMstId));
        // The order is random, so the ids are sorted before they are compared.
        Assert.Equal([1, 2, 3], tips.GetRandom().Select(tip => tip.TipsMstId).Order());
        Assert.Null(tips.GetByTipsMstId(4));
    }
}
