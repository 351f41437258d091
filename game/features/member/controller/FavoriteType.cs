namespace Duzoru.Controller.MemberLibrary;

public partial class LibraryMemberDetailController
{
    // which of the player's three favourites a member is
    public enum FavoriteType
    {
        None = 0,
        God = 1,
        Second = 2,
        Third = 3,
    }
}
