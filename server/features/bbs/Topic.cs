using Duzoru.Model.Bbs;

namespace Server.Bbs;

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
