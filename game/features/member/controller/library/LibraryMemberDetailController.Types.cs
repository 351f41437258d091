namespace Duzoru.Controller.MemberLibrary;

public sealed partial class LibraryMemberDetailController
{
    public enum VoiceType { Introduce = 0, Other = 1 }

    /// <summary>Which of the player's three favourites a member is.</summary>
    public enum FavoriteType { None = 0, God = 1, Second = 2, Third = 3 }

    /// <summary>The two tabs.</summary>
    public enum DetailType { Avater = 0, Profile = 1 }

    /// <summary>Without it the page shows the player's favourites.</summary>
    public sealed record InitialData(int qiraMemberMstId, bool isViewAlbumButton, bool isShowBackButton, FooterButtonType footerType)
        : BaseInitialData;
}
