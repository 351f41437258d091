/*
 * Provides the number fields and buttons for finding a coach and for issuing or entering a friend
 * pass. The field listens to its own character limit and switches its button on or off, while the
 * buttons forward presses to their handlers.
 */
using Duzoru.EventHandler.Friend;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Friend;

/// <summary>A field for a number, which a letter empties. Its button is off while the number is too long.</summary>
public abstract class FriendNumberField : TextCountInputField
{
    [Authored] Button friendSearchButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        onCharacterLimitOver.Add(text => Check(text, isUsable: false));
        onCharacterLimitUnder.Add(text => Check(text, isUsable: true));
    }

    /// <summary>
    /// One character that isn't a number empties the whole field: "12a" is cleared, not cut to
    /// "12". That branch doesn't set the button itself. char.IsNumber accepts full-width digits
    /// too, not just 0 to 9.
    /// </summary>
    void Check(string text, bool isUsable)
    {
        if (text.All(char.IsNumber)) friendSearchButton.Interactable = isUsable;
        else Text = "";
    }
}

public sealed class FriendSearchInputField : FriendNumberField;

public sealed class FriendPassInputField : FriendNumberField;

public sealed class FriendSearchButton : BaseButton<IFriendSearchEventHandler>
{
    public override void Execute(IFriendSearchEventHandler controller) => controller.OnSearchFriend();
}

public sealed class FriendPassIssueButton : BaseButton<IFriendPassIssueEventHandler>
{
    public override void Execute(IFriendPassIssueEventHandler controller) => controller.OnFriendPassIssue();
}

public sealed class FriendPassRegistButton : BaseButton<IFriendPassRegistEventHandler>
{
    [Authored] TextInput friendPassInputField = null!;

    /// <summary>
    /// The text is read at the press and handed over unparsed, together with the popup above the
    /// button.
    /// </summary>
    public override void Execute(IFriendPassRegistEventHandler controller) =>
        controller.OnFriendPassRegist(Node.FindUp<PopupView>(), friendPassInputField.Value);
}
