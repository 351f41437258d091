namespace Duzoru.Data.MyPage;

// The web contents' version file, JSON.
public class AppVersionRecord
{
    public string? version { get; set; }
    public string? reviewValidDateFrom { get; set; }
    public string? reviewValidDateTo { get; set; }
}
