namespace Server;

/// That the save was damaged and a copy has taken its place, until the player has been told.
sealed class Mending
{
    public DateTime? From { get; set; }

    public string? Notice => From is not { } from ? null : FormattableString.Invariant(
        $"セーブデータが壊れていたため、\n{from:M月d日 H:mm}の控えから再開します。\nそのあとの進み具合は戻せませんでした");
}
