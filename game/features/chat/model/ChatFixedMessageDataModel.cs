/*
 * Ties a stored phrase to its model, which holds the record unchanged. The factory and the
 * repository each hand their base class the same function from row to model.
 */
using Duzoru.Data.Chat;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Chat;

/// <summary>A phrase that the player sends with one tap.</summary>
public sealed record ChatFixedMessageDataModel(ChatFixedMessageDataRecord chatFixedMessageData);

public sealed class ChatFixedMessageDataModelFactory()
    : ModelFactory<ChatFixedMessageDataModelFactory, ChatFixedMessageDataRecord, ChatFixedMessageDataModel>(static row => new(row));

public sealed class ChatFixedMessageDataModelRepository()
    : ModelRepository<ChatFixedMessageDataModelRepository, ChatFixedMessageDataRecord, ChatFixedMessageDataModel>(static row => new(row));
