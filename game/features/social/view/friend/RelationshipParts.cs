using Duzoru.Net.Http.RelationShip;
using Engine;

namespace Duzoru.View.Friend;

/// <summary>Two heads and two arrows: lit where the player follows the coach, and where the coach follows the player.</summary>
public sealed class RelationshipParts : Component
{
    [Authored] Image followImage = null!, followedImage = null!;
    [Authored] Color followColor, followedColor, unlitColor;

    public void SetUi(string? relationship)
    {
        var kind = RelationShips.Read(relationship);
        followImage.Color = kind is RelationShipEnum.FOLLOW or RelationShipEnum.FRIEND ? followColor : unlitColor;
        followedImage.Color = kind is RelationShipEnum.FOLLOWED or RelationShipEnum.FRIEND ? followedColor : unlitColor;
    }
}
