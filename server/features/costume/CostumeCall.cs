using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Server.Costume;

static class CostumeCall
{
    sealed record Wish(int CostumeMstId);

    [Answers("/api/costume/set_costume_data", Changes = true)]
    static object Dress(Call call, Wish wish)
    {
        if (call.Master.Rows<CostumeMstRecord>().All(c => c.costumeMstId != wish.CostumeMstId))
        {
            throw new Refusal(NetErrorCode.WRONG_PARAMETER_FORMAT, "その衣装はありません");
        }
        var user = call.Player.Get<UserDataRecord>();
        user.currentCostumeMstId = wish.CostumeMstId;
        return new { success = true, message = "", userData = user };
    }
}
