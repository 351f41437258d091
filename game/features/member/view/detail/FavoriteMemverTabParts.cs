/*
 * Keeps the two tab buttons in step with the page that is open. Both public setters come down to
 * Show, which runs for each tab, so opening one always releases the other.
 */
using Duzoru.View.MemberLibrary;
using Engine;
using static Duzoru.Config.TextColorConfig;
using DetailType = Duzoru.Controller.MemberLibrary.LibraryMemberDetailController.DetailType;

namespace Duzoru.View.FavoriteMember;

/// <summary>The two tabs of a member's page. The one that is open can't be pressed, and is drawn lit for that.</summary>
public sealed class FavoriteMemverTabParts : Component
{
    public enum FavoriteMemberTabImage { Enable = 0, Disable = 1 }

    [Authored] Button tabAvaterButton = null!, tabProfileButton = null!;

    [Authored] public Sprite[] TabImages { get; private set; } = [];

    public void SetEnableTabButtonWithChangeTextColor(DetailType detailType)
    {
        Show(tabAvaterButton, DetailType.Avater, detailType);
        Show(tabProfileButton, DetailType.Profile, detailType);
    }

    public void SetGraduateMode() => SetEnableTabButtonWithChangeTextColor(DetailType.Profile);

    /// <summary>
    /// Expects a child node called "Text" that carries a Text; renaming it breaks the recolouring.
    /// </summary>
    public Text GetTabButtonText(Button tab) => tab.Node.Find("Text")!.Get<Text>()!;

    void Show(Button tab, DetailType own, DetailType open)
    {
        tab.Interactable = own != open;
        // Gives the button beside the tab its own page, not the open one, so that a tap tells the
        // scene where to go. The tab's node must therefore carry a MemberTabButton.
        tab.Get<MemberTabButton>()!.SetDetailType(own);
        GetTabButtonText(tab).Color = GetRgbColor(own == open ? TextColor.White : TextColor.MemberTabButtonBlue);
    }
}
