/*
 * Holds the state of one list of coaches and draws the page of it that is showing. Initialize
 * takes the models in, the stored setting sorts them into friendModelList, and SetFollowList cuts
 * the current page from that and fills the rows. A change of relation takes a shorter way: the
 * models are altered or removed in place and the page is drawn again without sorting. Page numbers
 * count from 1.
 */
using Duzoru.Config.Friend;
using Duzoru.Controller.Profile;
using Duzoru.Data.RelationShip;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Friend;
using Duzoru.Model.RelationShip;
using Duzoru.View.Common;
using Duzoru.View.Friend;
using Engine;
using static Duzoru.Net.Http.RelationShip.RelationShipEnum;

namespace Duzoru.ControllerExtension.Friend;

/// <summary>Stands beside the controller of each list of friends, and keeps its order, page, face and counter.</summary>
public sealed class FriendListControllerExtension : Component, IPagingEventHandler, IFriendViewChangeEventHandler,
    IFriendViewPressEventHandler
{
    const int PerPage = FriendConfig.MaxViewCount;

    /// <summary>As the server gave them: equals keep that order, however often they are sorted.</summary>
    List<FriendModel> received = [];
    /// <summary>
    /// The models of received in the chosen order. Both lists hold the same objects, so a change to
    /// a model shows in either, but a removal has to be made in both.
    /// </summary>
    List<FriendModel> friendModelList = [];
    FriendListSettingModel friendListSettingModel = null!;
    FriendListSettingType friendListSettingType;
    int currentPageNo = 1, relationshipNum, maxRelationshipNum;
    /// <summary>
    /// True from the filling of the rows until they have slid in. ChangePage ignores taps in that
    /// time.
    /// </summary>
    bool isCreatingList;

    /// <summary>True for the list face, false for the one with the avatar.</summary>
    bool changeViewFlg = true;

    [Authored] FriendHeaderParts friendHeaderParts = null!;
    [Authored] PagingPartsView pagingPartsView = null!;
    [Authored] RowList FollowList = null!;
    [Authored] Node viewChangeButton = null!;

    /// <summary>
    /// Rounds up, and an empty list still has one page. Were PerPage 10, 21 friends would give (21
    /// + 9) / 10 = 3 pages and 20 would give 2.
    /// </summary>
    int Pages => Math.Max((friendModelList.Count + PerPage - 1) / PerPage, 1);
    List<FriendFollowParts> Rows => FollowList.Node.FindAllDown<FriendFollowParts>();

    /// <summary>The kinds of relation that a list is made of.</summary>
    public static string[]? SetRelationShip(FriendListSettingType type)
    {
        // FRIEND is mutual and so belongs to Follow and Follower alike. FollowerDeleted asks for
        // FOLLOWED alone, which leaves out coaches whom the player follows too.
        string[]? kinds = type switch
        {
            FriendListSettingType.Follow => [nameof(FOLLOW), nameof(FRIEND)],
            FriendListSettingType.Follower => [nameof(FOLLOWED), nameof(FRIEND)],
            FriendListSettingType.FollowerDeleted => [nameof(FOLLOWED)],
            FriendListSettingType.Block => [nameof(BLOCK)],
            _ => null,
        };
        if (kinds == null) Log.Error("不明な関係性 " + type);
        return kinds;
    }

    /// <summary>
    /// The numbers are kept as well as shown, because DeleteRelationShipDataModel counts on from
    /// them without asking the server.
    /// </summary>
    public void SetHeaderValues(int relationshipNum, int maxRelationshipNum)
    {
        (this.relationshipNum, this.maxRelationshipNum) = (relationshipNum, maxRelationshipNum);
        friendHeaderParts.SetListCount(relationshipNum, maxRelationshipNum);
    }

    public void Initialize(FriendListSettingType type, IEnumerable<FriendModel> models)
    {
        (friendListSettingType, received) = (type, [.. models]);
        FollowList.EmptyText = FriendConfig.FriendModalText;
        friendHeaderParts.SetFriendCountHeaderText(type);
        SortingRelationShipDataModelList();
    }

    public FriendListSettingModel GetFriendListSettingModel() => friendListSettingModel;

    public void SortingFriendList(FriendSortingType sortingType, FriendOrderType orderType)
    {
        // A page number of the old order means nothing in the new one.
        currentPageNo = 1;
        // Has to come before the sorting, which reads its setting back from the repository.
        FriendListSettingModelRepository.Instance.SetFriendListSetting(friendListSettingType, sortingType, orderType);
        SortingRelationShipDataModelList();
    }

    public void UpdateRelationShipDataModel(RelationShipDataRecord record)
    {
        // The order isn't worked out again, so the row stays where the player pressed it.
        foreach (var model in received.Where(model => model.TargetUserId == record.targetUserId))
        {
            model.Relationship = record.relationship;
            model.UpdatedTime = record.updatedTime;
        }
        SetFollowList(FollowList.Place);
    }

    public void DeleteRelationShipDataModel(int targetUserId)
    {
        // Left in received, the coach would return with the next sorting, which builds
        // friendModelList from there.
        foreach (var list in (List<FriendModel>[])[received, friendModelList]) list.RemoveAll(model => model.TargetUserId == targetUserId);
        // a coach who leaves the recommendations is followed now
        var change = friendListSettingType == FriendListSettingType.Recommend ? 1 : -1;
        // The count stays between 0 and the limit: at 30 of 30 a further follow leaves 30, and at
        // 0 a removal leaves 0.
        SetHeaderValues(Math.Clamp(relationshipNum + change, 0, maxRelationshipNum), maxRelationshipNum);
        // Pages already counts without the removed coach. If she was alone on page 3, Pages is now
        // 2, so page 2 is shown from its top; otherwise the scroll place is kept. The test needs
        // the old page number and so precedes the next line.
        var place = currentPageNo > Pages ? null : FollowList.Place;
        currentPageNo = Math.Min(currentPageNo, Pages);
        SetFollowList(place);
    }

    public void DisableAvatar() => Rows.ForEach(static row => row.DisableAvatar());

    public void ChangePage(int page)
    {
        if (isCreatingList) return;
        currentPageNo = page;
        SetFollowList();
    }

    public void OnChangeView()
    {
        changeViewFlg = !changeViewFlg;
        // Turns the rows that exist now; those filled later get the flag from SetFollowList.
        Rows.ForEach(row => row.SetUiChagne(changeViewFlg));
    }

    public void OnPressFriend(int targetUserId) => Get<SocialController>()!.VisitProfile(targetUserId);

    void SortingRelationShipDataModelList()
    {
        var setting = friendListSettingModel = FriendListSettingModelRepository.Instance.GetByFriendListSettingType(friendListSettingType);
        // OrderBy is stable, so friends with equal keys stay in the order of received.
        friendModelList = [.. received.OrderBy(friend => KeyOf(friend, setting.SortingType))];
        // Equals are turned round as well: levels A5, B5, C3 sort to C, A, B and reverse to B, A,
        // C.
        if (setting.SortingOrderType == FriendOrderType.Descending) friendModelList.Reverse();
        friendHeaderParts.SetSortingView(setting);
        SetFollowList();
    }

    /// <summary>
    /// Dates become ticks so that they share one number type with levels and powers. A type without
    /// a case sorts by RelationshipDataId.
    /// </summary>
    static long KeyOf(FriendModel friend, FriendSortingType by) => by switch
    {
        FriendSortingType.AddTime => friend.CreatedTime.Ticks,
        FriendSortingType.LoginTime => friend.LoginTime.Ticks,
        FriendSortingType.Level => friend.UserLevel,
        FriendSortingType.TotalPower => friend.TotalPower,
        FriendSortingType.AttackPower => friend.TotalAttack,
        FriendSortingType.DefencePower => friend.TotalDefence,
        _ => friend.RelationshipDataId,
    };

    /// <param name="place">From the top without one.</param>
    void SetFollowList(ListPlace? place = null)
    {
        viewChangeButton.Active = friendModelList.Count > 0;
        pagingPartsView.SetData(Pages, isSkipButton: false, currentPageNo, isInputText: false);
        FollowList.Show([.. friendModelList.Skip((currentPageNo - 1) * PerPage).Take(PerPage)],
            (FriendFollowParts row, FriendModel friend) => row.SetUi(friend, friendListSettingType, changeViewFlg), place);
        // Raised before SlideIn, so that the callback is the last to write it even if it comes at
        // once.
        isCreatingList = true;
        FollowList.SlideIn(() => isCreatingList = false);
    }
}
