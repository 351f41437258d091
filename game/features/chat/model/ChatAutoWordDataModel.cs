/*
 * Wraps a stored phrase for reading, with the moment's number turned into an enum and a missing
 * message into an empty text. The factory and the repository build the model from a row in the
 * same way.
 */
using Duzoru.Data.Chat;
using Duzoru.View.Chat;
using LumoCommon.Core.Local;
using LumoCommon.Util;

namespace Duzoru.Model.Chat;

/// <summary>What the player says by herself at one moment of a battle.</summary>
public sealed class ChatAutoWordDataModel(ChatAutoWordDataRecord chatAutoWordData)
{
    public int ChatAutoWordDataId => chatAutoWordData.chatAutoWordDataId;
    public AutoWordMessage AutoWordType => (AutoWordMessage)chatAutoWordData.autoWordType;
    /// <summary>
    /// The cast above lets any number through: 4, which the enum skips, gives an empty label here
    /// instead of reaching ToLabel.
    /// </summary>
    public string AutoWordTypeLabel => Enum.IsDefined(AutoWordType) ? EnumString.ToLabel(AutoWordType) : "";
    public string Message => chatAutoWordData.message ?? "";
}

public sealed class ChatAutoWordDataModelFactory()
    : ModelFactory<ChatAutoWordDataModelFactory, ChatAutoWordDataRecord, ChatAutoWordDataModel>(static row => new(row));

public sealed class ChatAutoWordDataModelRepository()
    : ModelRepository<ChatAutoWordDataModelRepository, ChatAutoWordDataRecord, ChatAutoWordDataModel>(static row => new(row));
