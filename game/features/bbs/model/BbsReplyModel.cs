/*
 * Presents a stored reply together with its author. The factory looks the author up by user id and
 * hands both rows to the model, whose properties read from them and give an empty string for a
 * missing comment or name. IsReported is a copy of its own, so SetReport leaves the record
 * untouched until the repository's Save carries it over.
 */
using Duzoru.Data.Bbs;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Bbs;

public enum BbsReplyDeleteFlag { NotDelete = 0, DeleteByUser = 1, DeleteByAdmin = 2 }

/// <summary>A snapshot of a stored reply: a change reaches the store only through the repository.</summary>
public sealed class BbsReplyModel(BbsReplyDataRecord reply, BbsUserDataRecord? author)
{
    public int Id => reply.bbsReplyDataId;
    public int Number => reply.number;
    public string Comment => reply.comment ?? "";
    public int UserId => reply.userId;
    public string UserName => author?.name ?? "";

    /// <summary>How many replies quote it.</summary>
    public int ReceiveCount => reply.receiveCount;

    /// <summary>The reply that it quotes; 0 when it answers the thread.</summary>
    public int ToNumber => reply.toNumber;

    public bool IsReported { get; private set; } = reply.isReported;
    public BbsReplyDeleteFlag DeleteFlag => (BbsReplyDeleteFlag)reply.deleteFlag;
    public DateTime CreatedTime => reply.createdTime;

    public BbsReplyModel SetReport()
    {
        IsReported = true;
        return this;
    }

    public bool IsChildReply() => ToNumber != 0;

    public string GetReplyUserText(int bbsThreadDataId)
    {
        // Reply 7 by a user named Mika gives ">>7.Mika". When the quoted reply isn't stored, the
        // text is empty and a warning is logged.
        if (BbsReplyRepository.Instance.GetByNumber(bbsThreadDataId, ToNumber) is { } quoted) return $">>{quoted.Number}.{quoted.UserName}";
        Log.Warning($"BbsThreadDataId:{bbsThreadDataId} ToNumber:{ToNumber} 取得できません。");
        return "";
    }
}

public sealed class BbsReplyFactory : ZephanSingleton<BbsReplyFactory>
{
    public BbsReplyModel Create(BbsReplyDataRecord record) => new(record, BbsAuthors.Of(record.userId));
}

static class BbsAuthors
{
    /// <summary>
    /// userId is the primary key, so one row at most fits; null means that the author isn't stored.
    /// </summary>
    public static BbsUserDataRecord? Of(int userId) =>
        Rdb.Instance.GetDataSync<BbsUserDataRecord>(user => user.userId == userId).FirstOrDefault();
}
