namespace Server.Members;

/// What a player has earned in all awards, and which reports she has heard.
sealed class AwardBook
{
    public Dictionary<int, AwardEntry> Entries { get; set; } = [];

    /// The Monday of the last weekly report that the player has seen.
    public Turn WeeklySeen { get; set; } = new();

    /// The reports that the player was offered since the login. One that fails to open must not come again at once.
    public List<string> Offered { get; set; } = [];
}
