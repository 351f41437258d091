namespace Duzoru.Data.Chat;

// The sender's look, sent as JSON in a chat message's parameter.
public class QiraAvatarData
{
    public int favoriteQiraMember1 { get; set; }
    public int currentCostumeMstId { get; set; }
    public bool isRichText { get; set; }
}
