using Duzoru.Data.Bbs;
using Zephan;

namespace Duzoru.Model.Bbs;

public enum BbsThreadCategoryType { Undefined = 0, Official = 1, Strategy = 2, Recruitment = 3 }

/// <summary>Which of the player's favourites an official thread's member is.</summary>
public enum FavoriteType { None = 0, God = 1, Second = 2, Third = 3 }

/// <summary>A snapshot of a stored thread: a change reaches the store only through the repository.</summary>
public sealed class BbsThreadModel(BbsThreadDataRecord thread, BbsUserDataRecord? author)
{
    public int Id => thread.bbsThreadDataId;
    public string Title => thread.title ?? "";
    public string KanaName => thread.kanaName ?? "";
    public int FavoriteQiraMember => thread.favoriteQiraMember;

    /// <summary>Of an official thread, its member.</summary>
    public int IconId => IsOfficial ? thread.qiraMemberMstId : thread.icon;

    public int UserId => thread.userId;
    public string? UserName => author?.name ?? (IsOfficial ? "運営" : null);
    public bool IsFavorite { get; private set; } = thread.isFavorite;
    public bool IsReport { get; private set; } = thread.reportFlag > 0;
    public string Description => thread.description ?? "";
    public int ReplyCount => thread.replyCount;
    public BbsThreadCategoryType Category => (BbsThreadCategoryType)thread.category;
    public DateTime UpdatedTime => thread.updatedTime;
    public DateTime CreatedTime => thread.createdTime;
    [Spare] public DateTime FavoriteCreatedTime => thread.favoriteCreatedTime;
    public int Status => thread.status;
    public bool IsOfficial => Category == BbsThreadCategoryType.Official;

    public void SetFavorite(bool isFavorite) => IsFavorite = isFavorite;
    public void SetReport() => IsReport = true;
}

public sealed class BbsThreadFactory : ZephanSingleton<BbsThreadFactory>
{
    public BbsThreadModel Create(BbsThreadDataRecord record) => new(record, BbsAuthors.Of(record.userId));

    /// <summary>Without looking for its author: lists don't show her.</summary>
    public BbsThreadModel CreateBasic(BbsThreadDataRecord record) => new(record, null);
}
