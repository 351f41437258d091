using Duzoru.Data.Chat;

namespace Server.Chat;

/// <param name="AutoWordType">The moment of a battle at which it is said; 0 for a fixed phrase.</param>
sealed record ChatPhraseMstRecord(int ChatPhraseMstId, int AutoWordType, string Text);

/// The phrases that a player has reworded, by their rows. All others are as the rows have them.
sealed class RewordedPhrases
{
    public Dictionary<int, string> ById { get; set; } = [];
}

/// What the caller says with one tap, and what she says by herself in a battle.
sealed class Phrases(Call call)
{
    readonly Dictionary<int, string> reworded = call.Player.Get<RewordedPhrases>().ById;

    public ChatFixedMessageDataRecord[] Fixed => [.. Rows.Where(row => row.AutoWordType == 0).Select(row => new ChatFixedMessageDataRecord
    {
        chatFixedMessageDataId = row.ChatPhraseMstId,
        chatFixedMessageMstId = row.ChatPhraseMstId,
        userId = call.UserId,
        fixedMessage = Text(row),
    })];

    public ChatAutoWordDataRecord[] Automatic => [.. Rows.Where(row => row.AutoWordType != 0).Select(row => new ChatAutoWordDataRecord
    {
        chatAutoWordDataId = row.ChatPhraseMstId,
        autoWordType = row.AutoWordType,
        userId = call.UserId,
        message = Text(row),
    })];

    IReadOnlyList<ChatPhraseMstRecord> Rows => call.Master.Rows<ChatPhraseMstRecord>();

    string Text(ChatPhraseMstRecord row) => reworded.GetValueOrDefault(row.ChatPhraseMstId, row.Text);
}
