/*
 * Holds the master data of a member: her profile, her team and the names of her resources.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QiraMemberMstRecord : CachedRecordBase
{
    public int qiraMemberMstId { get; set; }
    public string? team { get; set; }
    /// <summary>
    /// Numbered like QiraTeamId, with the first team as the last digit: 21 is Rowan (1) first, then
    /// Cedar (2).
    /// </summary>
    public int teamId { get; set; } // 1 to 5; two digits for a member of two teams
    public string? name { get; set; }
    public string? romanizationName { get; set; }
    public string? kanaName { get; set; }
    public string? consonantName { get; set; } // what the lists' kana filter compares
    public string? nickName { get; set; }
    public string? constellation { get; set; }
    public string? bloodType { get; set; }
    public string? birthday { get; set; }
    public string? birthplace { get; set; }
    public string? period { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public int skinColorType { get; set; }
    /// <summary>
    /// Marks a member who has left. The row stays, but QiraMemberUtil leaves her id out of its
    /// list.
    /// </summary>
    public bool isDeleted { get; set; }
    public bool isJunior { get; set; }
}
