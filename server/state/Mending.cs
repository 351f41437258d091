namespace Server;

/// That the save was damaged and a copy has taken its place, until the player has been told.
sealed class Mending
{
    public DateTime? From { get; set; }

    /// Null when there is nothing to tell, and after the first asking.
    public string? TakeNotice()
    {
        if (From is not { } from) return null;
        From = null;
        return FormattableString.Invariant($"セーブデータが こわれていたため、\n{from:M月d日 H:mm} の ひかえから 再開します。\nそのあとの 進みぐあいは もどせませんでした");
    }
}
