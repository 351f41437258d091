/*
 * Keeps twenty flags side by side in one row for a player, so a further small tutorial needs a
 * further property.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Tutorial;

// Which of the small tutorials the player has finished.
public class UserMiniTutorialDataRecord : RecordBase
{
    /// <summary>
    /// Not marked as key: storing a changed row adds a second one beside the old, unless the table
    /// is emptied or replaced first.
    /// </summary>
    public int userId { get; set; }
    /// <summary>
    /// False until set, so a new record counts as nothing finished.
    /// </summary>
    public bool t01 { get; set; }
    public bool t02 { get; set; }
    public bool t03 { get; set; }
    public bool t04 { get; set; }
    public bool t05 { get; set; }
    public bool t06 { get; set; }
    public bool t07 { get; set; }
    public bool t08 { get; set; }
    public bool t09 { get; set; }
    public bool t10 { get; set; }
    public bool t11 { get; set; }
    public bool t12 { get; set; }
    public bool t13 { get; set; }
    public bool t14 { get; set; }
    public bool t15 { get; set; }
    public bool t16 { get; set; }
    public bool t17 { get; set; }
    public bool t18 { get; set; }
    public bool t19 { get; set; }
    public bool t20 { get; set; }
}
