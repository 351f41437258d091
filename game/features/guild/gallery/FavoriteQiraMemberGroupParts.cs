/*
 * Copies the card template once for each card asked for; a further call adds to the earlier
 * copies, and zero or less adds none.
 */
using Engine;

namespace Duzoru.View.Guild;

public sealed class FavoriteQiraMemberGroupParts : Component
{
    [Authored] Node setFavoriteQiraMemberCardInstance = null!, favoriteQiraMemberCard = null!;

    public void SetFavoriteQiraMemberCard(int favoriteQiraMemberCardListValue)
    {
        for (var i = 0; i < favoriteQiraMemberCardListValue; i++) favoriteQiraMemberCard.Copy(setFavoriteQiraMemberCardInstance);
    }
}
