/*
 * Turns taps on a member's page into calls on the scene's event handler. The buttons decide
 * nothing themselves: each hands over the value it holds, if it has one, and the controller acts
 * on it.
 */
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.MemberLibrary.LibraryMemberDetailController;

namespace Duzoru.View.MemberLibrary;

/// <summary>Steps to the next favourite. It knows which one is shown.</summary>
public sealed class MemberChangeButton : BaseButton<ILibraryMemberDetailEventHandler>
{
    /// <summary>
    /// Holds the enum's zero value until SetFavoriteType is called, so the page must set it
    /// whenever another favourite is shown.
    /// </summary>
    FavoriteType favoriteType;

    public void SetFavoriteType(FavoriteType type) => favoriteType = type;
    public FavoriteType GetFavoriteType() => favoriteType;

    public override void Execute(ILibraryMemberDetailEventHandler controller) => controller.OnChangeToFavoriteMember(favoriteType);
}

/// <summary>
/// FavoriteMemverTabParts sets the type anew each time it redraws the tabs, so the button always
/// names its own page.
/// </summary>
public sealed class MemberTabButton : BaseButton<ILibraryMemberDetailEventHandler>
{
    DetailType detailType;

    public void SetDetailType(DetailType type) => detailType = type;

    public override void Execute(ILibraryMemberDetailEventHandler controller) => controller.OnMemberDetailMenuTab(detailType);
}

/// <summary>
/// The voice is fixed on the component and has no setter, so each voice needs a button of its own.
/// </summary>
public sealed class MemberVoice : BaseButton<ILibraryMemberDetailEventHandler>
{
    [Authored] VoiceType voiceType;

    public override void Execute(ILibraryMemberDetailEventHandler controller) => controller.OnPlayVoice(voiceType);
}

public sealed class MemberHpStatusButton : BaseButton<ILibraryMemberDetailEventHandler>
{
    public override void Execute(ILibraryMemberDetailEventHandler controller) => controller.OnMemberHpStatusView();
}
