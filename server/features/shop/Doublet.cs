using Duzoru.Data.Mst;

namespace Server.Shop;

/// Nobody needs a ring or a costume twice.
static class Doublet
{
    /// Sends the medals that it costs at the medal trade. What isn't traded comes only once: at the beginning, or for a level.
    public static void Replace(Call call, Reward owned)
    {
        var offer = call.Master.Rows<MedalTradeMstRecord>()
            .FirstOrDefault(offer => offer.objectType == (int)owned.Type && offer.objectId == owned.Id);
        if (offer != null) new Presents(call).Keep(Reward.Item(offer.itemMstId, offer.medalNum), $"「{offer.name}」を持っているため");
    }
}
