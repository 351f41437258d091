using Duzoru.Controller.Common;
using Duzoru.Controller.MemberLibrary;
using LumoCommon.Core.Local;

namespace Duzoru.Data.MemberLibrary;

// What the library's page of one member opens with.
public class LibraryMemberDetailBaseValue : StoredValueBase
{
    public int currentFavoriteMemberId { get; set; }
    public string? sceneName { get; set; } // where the back button leads
    public LibraryMemberDetailController.FavoriteType currentType { get; set; }
    public bool isShowBackButton { get; set; }
    public bool isMyPage { get; set; }
    public BaseController.FooterButtonType footerType { get; set; }
}
