/*
 * Keeps a player's name change records, in a list that starts empty.
 */
using Duzoru.Data.User;

namespace Server.User;

sealed class NameChanges
{
    public List<UserNameChangeLogRecord> Log { get; set; } = [];
}
