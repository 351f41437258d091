using System.Collections;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.View.MemberLibrary;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>A screen of members' tiles below the rows of the syllabary.</summary>
public abstract class MemberListController : MemberSceneController, IMemberConsonantEventHandler, IMemberViewEventHandler
{
    protected string consonant = QiraMemberMstModelRepository.AllConsonants;
    protected FooterButtonType footerButtonType;
    protected UserModel? userModel;

    [Authored] protected MemberHeaderParts memberHeaderParts = null!;
    [Authored] MemberViewList memberViewListParts = null!;
    [Authored] Node scrollContentRect = null!;

    Routine? listing;

    /// <summary>Everybody who can be listed, by the code points of their readings; nothing until they are known.</summary>
    protected List<QiraMemberMstModel>? qiraMemberMstList
    {
        get;
        set => field = value?.OrderBy(static member => member.KanaName, StringComparer.Ordinal).ToList();
    }

    /// <summary>The place that a member is chosen for.</summary>
    protected virtual MemberViewList.Favorite BaseFavorite => MemberViewList.Favorite.None;

    /// <summary>What opens this screen again as it is now.</summary>
    protected abstract BaseInitialData Bookmark { get; }

    public abstract void OnClickMember(int qiraMemberMstId);

    public void OnSampling(string consonant)
    {
        this.consonant = consonant;
        listing?.Stop();
        memberViewListParts.ClearMember();
        scrollContentRect.Area!.AnchoredPosition = default;
        listing = Run(List());
        UpdateCurrentInitialData(Bookmark);
    }

    IEnumerator List()
    {
        while (userModel == null || qiraMemberMstList == null)
        {
            if (HasGivenUp) yield break;
            yield return null;
        }
        var row = qiraMemberMstList.FindAll(member => consonant is "" or QiraMemberMstModelRepository.AllConsonants
            || member.ConsonantName == consonant);
        yield return memberViewListParts.SetMemberList(
            userModel, row, (member, show) =>
                Run(QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(member, show)), BaseFavorite, GiveUp);
    }
}
