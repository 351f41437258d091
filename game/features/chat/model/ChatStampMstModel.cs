using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Chat;

/// <summary>A stamp. One that wasn't found has no record.</summary>
public sealed record ChatStampMstModel(ChatStampMstRecord? chatStampMstRecord);

public sealed class ChatStampMstModelFactory : ZephanSingleton<ChatStampMstModelFactory>
{
    public ChatStampMstModel Create(ChatStampMstRecord? record) => new(record);
}

public sealed class ChatStampMstModelRepository()
    : MstModelRepository<ChatStampMstModelRepository, ChatStampMstRecord, ChatStampMstModel>(
        static row => new(row), static row => row.chatStampMstId)
{
    public ChatStampMstModel GetByChatStampMstId(int chatStampMstId) => Find(chatStampMstId) ?? new(null);

    /// <summary>In a message a stamp travels as a text that stands for it.</summary>
    [Spare]
    public ChatStampMstModel GetByReplaceMessage(string? message) =>
        GetAll().Find(stamp => stamp.chatStampMstRecord!.replaceMessage == message) ?? new(null);

    [Spare] public void DebugDeleteChatStampMstRecord() => Rdb.Instance.DeleteAll<ChatStampMstRecord>();
}
