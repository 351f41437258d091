/*
 * Opens the library list on a given row of the syllabary and leads from a tapped member to the
 * detail page. Initialize takes the row and the footer tab, and Bookmark packs the same two values
 * in the form that Initialize reads. Begin then fetches the members and the player's data.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.MemberLibrary;

/// <summary>The library: every member, graduates too, by the rows of the syllabary.</summary>
public sealed class MemberController : MemberListController
{
    public sealed record InitialData(string consonant, FooterButtonType type) : BaseInitialData;

    protected override BaseInitialData Bookmark => new InitialData(consonant, footerButtonType);

    public override void Initialize(BaseInitialData data)
    {
        // Other data is only logged; consonant and footerButtonType keep the values they had.
        if (data is not InitialData given)
        {
            Log.Debug("No such params");
            return;
        }
        (consonant, footerButtonType) = given;
        LightTab(footerButtonType);
    }

    public override void OnClickMember(int qiraMemberMstId) => GoTo(SceneType.LibraryMemberDetail,
        new LibraryMemberDetailController.InitialData(qiraMemberMstId, isViewAlbumButton: true, isShowBackButton: true, footerButtonType));

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        Run(ShowBackground());
        // Started without waiting, beside the user's download, so the list may arrive before or
        // after the header is set.
        Run(QiraMemberMstModelRepository.Instance.GetCollectionMemberList(members => qiraMemberMstList = [.. members], GiveUp));
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUp);
        // Without the player's data neither the row's button is set nor a greeting played.
        if (userModel == null) yield break;
        memberHeaderParts.SetMemberTypeButton(consonant);
        Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.MemberTransition);
    }
}
