using Duzoru.Model.Bbs;

namespace Server.Bbs;

/// The town's board. Threads and replies take their ids from one counter: the client finds a cell by its id alone.
sealed class BoardState
{
    public int LastId { get; set; }
    public List<Topic> Threads { get; set; } = [];

    /// Up to when the fellows' replies have been worked out.
    public DateTime FilledUntil { get; set; }
}

sealed class Reply
{
    public int Id { get; set; }
    public int Number { get; set; }
    public int Author { get; set; }
    public int Quotes { get; set; }
    public string Text { get; set; } = "";
    public DateTime Created { get; set; }
    public BbsReplyDeleteFlag Deleted { get; set; }

    public bool IsLive => Deleted == BbsReplyDeleteFlag.NotDelete;

    /// Its words go for good.
    public void Delete(BbsReplyDeleteFlag by) => (Deleted, Text) = (by, "");
}

/// What is each player's own of the board.
sealed class BoardMarks
{
    public Dictionary<int, DateTime> Stars { get; set; } = [];

    /// Threads and replies alike.
    public HashSet<int> Reported { get; set; } = [];

    /// How many replies each starred thread had when the player last looked into it.
    public Dictionary<int, int> Read { get; set; } = [];
}
