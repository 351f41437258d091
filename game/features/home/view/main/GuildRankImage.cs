using Duzoru.Config.Guild;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Beside an image: the emblem of a guild's rank.</summary>
public sealed class GuildRankImage : Component
{
    /// <summary>In the order of <see cref="GuildRankType"/>.</summary>
    [Authored] Sprite[] sprites = [];
    [Authored] Sprite emptySprites = null!;

    public void SetImage(int rank)
    {
        var emblem = sprites.ElementAtOrDefault(rank);
        if (emblem == null) Log.Warning($"guild rank is undefined type => {rank}");
        Show(emblem);
    }

    public void SetEmptyImage() => Show(emptySprites);

    void Show(Sprite? emblem)
    {
        var image = Get<Image>()!;
        (image.Sprite, image.Enabled) = (emblem, emblem != null);
    }
}

/// <summary>Beside an image: whether a guild has risen, stayed or fallen.</summary>
public sealed class GuildRankingComparisonImage : Component
{
    [Authored, ForEach(typeof(GuildRankingComparisonType))] Sprite[] sprites = [];

    public void SetImage(GuildRankingComparisonType type)
    {
        var arrow = sprites.ElementAtOrDefault((int)type - 1);
        if (arrow == null && type != GuildRankingComparisonType.NoData) Log.Warning($"unknown comparison type => {type}");
        var image = Get<Image>()!;
        image.Sprite = arrow;
        image.Color = arrow == null ? Color.Clear : Color.White;
    }
}
