using Engine;

namespace Duzoru.Util;

/// <summary>The pictures of a room's furniture and cards, out of a scene instead of a bundle.</summary>
public sealed class RoomAssetBundleTMP : Component
{
    [Authored(Optional = true)] Image[] roomItemImage = [], roomcardImage = [];

    /// <param name="id">Counts from 1.</param>
    public Sprite? GetRoomItemImage(int id) => roomItemImage.ElementAtOrDefault(id - 1)?.Sprite;

    /// <summary>All cards share one picture.</summary>
    public Sprite? GetRoomCardImage(int id) => roomcardImage.FirstOrDefault()?.Sprite;
}

/// <summary>Marks a text as a ticker's.</summary>
public sealed class TextTickerType1 : Component;
