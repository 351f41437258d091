/*
 * Runs a screen that lists the coaches standing in one kind of relation to the player. Begin asks
 * the server for the records, writes the counter and hands the models to the
 * FriendListControllerExtension beside it, which sorts, pages and draws them. A choice in the
 * sorting popup comes back through OnClickSorting and goes the same way. Subclasses give the
 * list's type and limit and call AskToChange, which asks the player, sends the request and brings
 * the shown list into line with the answer.
 */
using System.Collections;
using Duzoru.Config.Friend;
using Duzoru.Controller.Profile;
using Duzoru.ControllerExtension.Friend;
using Duzoru.Data.RelationShip;
using Duzoru.EventHandler.Friend;
using Duzoru.Model.RelationShip;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Duzoru.View.Friend;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Friend;

/// <summary>A list of coaches. The five differ in whom they list, in their counter's limit, and in what their rows' button does.</summary>
public abstract class FriendListController(FriendListSettingType type, Func<RelationshipConfig?, int?> limit)
    : SocialController, IFriendSortingEventHandler
{
    protected delegate INubboAPI Change(int userId, Action<RelationShipApi.SetRelationDataRes> done,
        Errors refused);

    static readonly Popup<FriendSortingPopupParts.InitialData> SortingPopup = new(nameof(FriendSortingPopupParts));

    /// <summary>
    /// Begin starts the transition itself, once the answer is there.
    /// </summary>
    public override bool IsAutoTransition => false;

    FriendListControllerExtension controllerExtension => Get<FriendListControllerExtension>()!;

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == SortingPopup.Name) Open(SortingPopup, new(controllerExtension.GetFriendListSettingModel()), action);
    }

    public void OnClickSorting(FriendSortingType sortingType, FriendOrderType orderType, PopupView? popupView)
    {
        OnHidePopup(popupView, null);
        controllerExtension.SortingFriendList(sortingType, orderType);
    }

    public override void PreTransitionSceneAction() => controllerExtension.DisableAvatar();

    protected static int? MaxFriend(RelationshipConfig? config) => UserModelRepository.Instance.GetOwn()?.MaxFriend;

    protected override IEnumerator Begin() => FeatureApi.Ask<FriendListSettingType, RelationShipDataListRes>(type, Fetch, answer =>
    {
        StartTransitionInAnimation();
        // An unknown limit becomes 0. The extension later clamps the count to this limit, so it
        // then stays at 0 after a change too.
        controllerExtension.SetHeaderValues(answer.relationshipNum, limit(answer.relationshipConfig) ?? 0);
        controllerExtension.Initialize(type, FriendModelFactory.Instance.CreateModelList(answer.friendRelationshipDataRecordList ?? []));
    }, GiveUp);

    /// <summary>A follower stays in the list when the player follows her back; from every other list the coach is removed.</summary>
    protected void AskToChange(string question, Change change, int targetUserId) => Ask(question, null, () =>
        StartAsyncCoroutine(FeatureApi.Ask<int, RelationShipApi.SetRelationDataRes>(targetUserId, change.Invoke, answer =>
        {
            // Runs only on success, so a refused request leaves the row alone. A follower's row
            // also stays as it was when the answer carries no record.
            if (type != FriendListSettingType.Follower) controllerExtension.DeleteRelationShipDataModel(targetUserId);
            else if (answer.relationshipData is { } now) controllerExtension.UpdateRelationShipDataModel(now);
            Say(answer.message.Literal());
        }, OnError)));

    /// <summary>
    /// Recommendations have a request of their own: SetRelationShip knows no kinds for them and
    /// would log an error and return null. For the four other types it returns an array, which is
    /// what the null-forgiving mark rests on.
    /// </summary>
    static INubboAPI Fetch(FriendListSettingType list, Action<RelationShipDataListRes> done, Errors refused) =>
        list == FriendListSettingType.Recommend
            ? RelationShipApi.GetRecommendRelation(done, refused)
            : RelationShipApi.GetRelationDataList(FriendListControllerExtension.SetRelationShip(list)!, done, refused);
}
