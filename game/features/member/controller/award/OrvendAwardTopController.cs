/*
 * Loads the awards and shows how the player stands in the running one, with the ways to its rank
 * detail, the earlier medals and the explanation. Begin gets the user first, since the favourite
 * decides the picture and the voice, then loads background, awards and picture together before it
 * fills the view. Keep sorts the answer into orvendTopModelList and picks currentOrvendTopModel,
 * which the title and the rank popups go by. A null there means that no award is running, and the
 * page still opens.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.OrvendAward;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OrvendAward;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.OrvendAward;
using Duzoru.Model.User;
using Duzoru.Net.Http.OrvendAward;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.OrvendAward;
using Engine;

namespace Duzoru.Controller.OrvendAward;

/// <summary>How the player stands in the running award, and the medals of those before.</summary>
public sealed class OrvendAwardTopController : MemberSceneController, IOrvendAwardTopEventHandler
{
    const int Glad = 2;
    const MiniTutorialManager.MiniTutorialType Explanation = MiniTutorialManager.MiniTutorialType.Orvend;

    static readonly Popup<OrvendAwardMedalListPopupView.InitData> MedalList = new("OrvendAwardMedalListPopup");
    static readonly Popup<OrvendAwardMedalListDetailPopupView.InitData> MedalDetail = new("OrvendAwardMedalListDetailPopup");
    static readonly Popup<OrvendAwardRankDetailPopupView.InitData> RankDetail = new("OrvendAwardRankDetailPopup");
    static readonly Popup<OrvendAwardRankDetailNotJoinedPopupView.InitData> NotJoined = new("OrvendAwardRankDetailNotJoinedPopup");

    [Authored] OrvendAwardTopView orvendAwardTopView = null!;
    [Authored] Node miniTutorialButton = null!;
    [Authored(Optional = true)] float waitingTime = 0.3f, speed = 0.3f;

    /// <summary>The latest first.</summary>
    List<OrvendTopModel> orvendTopModelList = [];

    OrvendTopModel? currentOrvendTopModel;

    /// <summary>Today's first favourite, whoever the entry names.</summary>
    int favorite;

    /// <summary>
    /// Begin starts the transition itself, once the view has been filled.
    /// </summary>
    public override bool IsAutoTransition => false;

    string orvendAwardName => currentOrvendTopModel?.Award.FullName ?? OrvendAwardConfig.OrvendAwardNameClosed;

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // Leaves the running award out; with none running, the whole list is in. Grouping keeps
        // the order of the list, so within a year the medals stay latest first.
        var earlier = orvendTopModelList.Where(award => award != currentOrvendTopModel).GroupBy(static award => award.Award.Year);
        if (pagePopupName == MedalList.Name) Open(MedalList, new(earlier.ToDictionary(static year => year.Key, Enumerable.ToList)), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    public void OnClickRankDetailButton()
    {
        // Points are text, so "0" is compared as a string: a player without points gets the popup
        // for those who haven't joined. With no award running, neither branch applies and the tap
        // does nothing.
        if (currentOrvendTopModel is { UserPoint: "0" }) Open(NotJoined, new(orvendAwardName));
        else if (currentOrvendTopModel != null) Open(RankDetail, new(orvendAwardName, currentOrvendTopModel));
    }

    public void OnClickMedalListDetailButton(OrvendTopModel orvendTopModel) =>
        Open(MedalDetail, new(orvendTopModel.Award.FullName, orvendTopModel));

    public void OnClickTweetButton(string? url)
    {
        if (!string.IsNullOrEmpty(url)) World.Device.OpenLink(url);
    }

    public void OnClickMiniTutorialButton() => MiniTutorialManager.Instance?.ShowPopup(Explanation, null);

    public void PlayQiraMemberVoice(int qiraMemberId, int voiceComment)
    {
        // Stops what is still being said, so that two voices don't overlap.
        MemberVoices.StopAll();
        Greet(qiraMemberId, voiceComment);
    }

    public void PlayFavoriteQiraMemberVoice() => PlayQiraMemberVoice(favorite, OrvendAwardConfig.FavoriteQiraMemberVoiceComment);

    public void ShowMiniTutorialButton() => miniTutorialButton.ScaleTo(Vector3.One, speed).Delay(waitingTime).Ease(Ease.OutExpo);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        // Waited for on its own, because ShowFavorite reads favorite and would take 0 for nobody
        // chosen.
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => favorite = user.FavoriteQiraMember1, GiveUp);
        yield return this.RunAll(ShowBackground(), OrvendApi.GetOrvendTop(Keep, GiveUp), this.Await(ShowFavorite()));
        // A failed request ends it here, before the view is filled from missing data.
        if (HasGivenUp) yield break;

        orvendAwardTopView.SetView(currentOrvendTopModel, orvendAwardName, orvendTopModelList.Exists(static award => award.IsNewBadge));
        StartTransitionInAnimation();
        ShowMiniTutorialButton();
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(Explanation, PlayFavoriteQiraMemberVoice);
    }

    void Keep(OrvendApi.GetOrvendTopRes answer)
    {
        var awards = (answer.orvendDataList ?? []).Select(static row => OrvendTopModelFactory.Instance.Create(row));
        orvendTopModelList = [.. awards.OrderByDescending(static award => award.StartTime)];
        // An id of 0 means that no award is running. An id that isn't in the list gives null too,
        // and the name becomes OrvendAwardNameClosed.
        currentOrvendTopModel = answer.orvendMstId == 0 ? null : orvendTopModelList.Find(award => award.OrvendMstId == answer.orvendMstId);
    }

    IEnumerator ShowFavorite()
    {
        if (favorite == 0) yield break;
        var image = orvendAwardTopView.GetMemberImage();
        yield return EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(favorite, Glad, picture => picture.SetImage(image));
        // The load may bring no picture; the image is then switched off rather than left empty.
        image.Enabled = image.Sprite != null;
        yield return QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(favorite, orvendAwardTopView.SetMemberNameSprite);
    }
}
