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

sealed class Topic
{
    public int Id { get; set; }
    public BbsThreadCategoryType Category { get; set; }

    /// 0 for the operator.
    public int Author { get; set; }

    /// A pin; of an official thread, its member.
    public int Icon { get; set; }

    public string Title { get; set; } = "";
    public string Post { get; set; } = "";
    public DateTime Created { get; set; }

    /// Fellows don't write here by themselves.
    public bool IsQuiet { get; set; }

    /// Reply n stands at n - 1, also once it is deleted.
    public List<Reply> Replies { get; set; } = [];

    public DateTime Updated => Replies.Count > 0 ? Replies[^1].Created : Created;

    public Reply? At(int number) => number >= 1 ? Replies.ElementAtOrDefault(number - 1) : null;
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

    /// How many replies each starred thread had when she last looked into it.
    public Dictionary<int, int> Read { get; set; } = [];
}
