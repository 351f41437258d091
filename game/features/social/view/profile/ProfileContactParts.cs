/*
 * Fills the contact screen in two independent steps. SetCoach writes the name, the arrows and a
 * sentence on the relationship, while SetView sets the buttons from flags. Neither calls the
 * other, so a changed relationship needs both calls to keep texts and buttons in step.
 */
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Duzoru.View.Friend;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Profile;

/// <summary>The contact screen's buttons, below the coach's name and how the two stand to each other.</summary>
public sealed class ProfileContactParts : Component
{
    [Authored] Text nameText = null!, standingText = null!;
    [Authored] RelationshipParts relationshipParts = null!;
    [Authored] ViewChanger followButtonViewChanger = null!, blockButtonViewChanger = null!;
    [Authored] Button nameChangeLogButton = null!;
    [Authored] Node chatButton = null!;

    public void SetCoach(string? name, RelationShipEnum relationship)
    {
        nameText.SetLine(name);
        // RelationshipParts reads text, so the enum goes over by name: FRIEND lights both arrows,
        // BLOCK neither.
        relationshipParts.SetUi(relationship.ToString());
        standingText.Content = relationship switch
        {
            RelationShipEnum.FOLLOW => "フォローしています",
            RelationShipEnum.FOLLOWED => "フォローされています",
            RelationShipEnum.FRIEND => "お互いにフォローしています",
            RelationShipEnum.BLOCK => "ブロックしています",
            _ => "まだフォローしていません",
        };
    }

    public void SetView(bool isFollow, bool isBlock, bool isBlocked, bool hasNameChangeLog)
    {
        followButtonViewChanger.Current = isFollow ? 1 : 0;
        blockButtonViewChanger.Current = isBlock ? 1 : 0;
        // A block from either side hides the chat button. The name log button below stays in place
        // and merely can't be pressed.
        chatButton.Active = !isBlock && !isBlocked;
        nameChangeLogButton.Interactable = hasNameChangeLog;
    }
}
