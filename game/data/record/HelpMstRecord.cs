/*
 * Holds the help entries, with main and sub categories in one table: categoryType tells them
 * apart, and mainCategoryId and the two order numbers are there to group and sort them.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class HelpMstRecord : CachedRecordBase
{
    public enum CategoryType
    {
        /// <summary>
        /// Counting starts at 1, so a row whose category was never set holds 0 and is neither Main
        /// nor Sub.
        /// </summary>
        Main = 1,
        Sub = 2,
    }

    public int helpMstId { get; set; }
    public CategoryType categoryType { get; set; }
    public int mainCategoryId { get; set; }
    public int mainCategoryOrder { get; set; }
    public int subCategoryOrder { get; set; }
    public string? title { get; set; }
    public string? content { get; set; }
    public string? transitionCaption { get; set; }
    public string? transitionSceneName { get; set; }
    public string? resourceName { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
