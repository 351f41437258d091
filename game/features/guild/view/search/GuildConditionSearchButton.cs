/*
 * Holds the four conditions of a guild search and hands them to the controller when Search runs.
 * ConditionsSerchPopupParts replaces all four together whenever a choice changes.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.View.Guild;

namespace Duzoru.View.Guld;

public sealed class GuildConditionSearchButton : SearchingButton<IGuildConditionSearchEventHandler>
{
    int[] gvgTimeTypeArray = [];
    int subscriptionStyleType, subscriptionGvgJoinType, favoriteQiraMember;

    /// <summary>
    /// In the three integers, -1 stands for any; in the slots an empty array does.
    /// </summary>
    public void SetCondition(int[] slots, int style, int participation, int favorite)
    {
        gvgTimeTypeArray = slots;
        subscriptionStyleType = style;
        subscriptionGvgJoinType = participation;
        favoriteQiraMember = favorite;
    }

    protected override void Search(IGuildConditionSearchEventHandler controller) =>
        controller.OnClickGuildConditionSearch(gvgTimeTypeArray, subscriptionStyleType, subscriptionGvgJoinType, favoriteQiraMember);
}
