/*
 * Carries one how-to-play page from the server; title and contentDetail are what the detail popup
 * shows when the page is picked.
 */
namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventPlayingListRecord
{
    public int gvgWarmootPlayingMstId { get; set; }
    public int gvgWarmootMstId { get; set; }
    public string? title { get; set; }
    public string? content { get; set; }
    public string? contentDetail { get; set; }
    public string? assetBundleName { get; set; }
    public bool isNotes { get; set; } // a page of small print
    public DateTime createdTime { get; set; }
}
