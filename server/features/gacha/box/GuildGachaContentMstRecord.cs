namespace Server.Lottery;

/// One kind of prize in a guild's box. Only the server has these rows.
sealed class GuildGachaContentMstRecord
{
    public int guildGachaContentMstId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public int limitCount { get; set; }
    public int rarity { get; set; }
}
