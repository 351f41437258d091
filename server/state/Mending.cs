namespace Server;

/// That the save was damaged and a copy has taken its place, until the player has been told.
sealed class Mending
{
    public DateTime? From { get; set; }

    public string? Notice => From is not { } from ? null : FormattableString.Invariant(
        $"セーブデータが こわれていたため、\n{from:M月d日 H:mm} の ひかえから 再開します。\nそのあとの 進みぐあいは もどせませんでした");
}
