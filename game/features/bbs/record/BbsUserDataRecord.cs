/*
 * Holds an author as a row of the local store, keyed by user id; BbsAuthors finds it, and the
 * models take the name from it.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Bbs;

public class BbsUserDataRecord : RecordBase
{
    [PrimaryKey] public int userId { get; set; }
    public string? name { get; set; }
    public int currentCharacterMstId { get; set; }
    public int currentJobMstId { get; set; }
    public int currentCostumeMstId { get; set; }
    public int currentUserTitleMstId { get; set; }
    public int leaderCardMstId { get; set; }
}
