/*
 * Lists the members who haven't graduated and puts the tapped one in the place given by
 * InitialData. OnClickMember works out whether the tap sets, exchanges or empties, and asks; on a
 * yes, AsyncSetFavoriteMember sends it, reads the player's data again, redraws the list and calls
 * back for the end popup, whose OK leads on. The list waits in the base class until Begin has set
 * both qiraMemberMstList and userModel. The tutorial step, asked for in Begin, decides which API
 * is used and which way the screen is left.
 */
using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Net.Http.FavoriteMember;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Extension;
using Favorite = Duzoru.View.MemberLibrary.MemberViewList.Favorite;

namespace Duzoru.Controller.FavoriteMember;

/// <summary>Fills, changes or empties one of the three places. A new player chooses their first favourite here.</summary>
public sealed class ChangeFavoriteController : MemberListController
{
    public sealed record InitialData(string consonant, Favorite favorite, FooterButtonType type) : BaseInitialData;

    const int DefaultEmotion = 1;

    [Authored] Node backButton = null!;
    [Authored] Text titleText = null!;

    Favorite favorite = Favorite.God;
    TutorialManager.TutorialType tutorialType = TutorialManager.TutorialType.Undefined;
    bool isChangeFinished;

    protected override Favorite BaseFavorite => favorite;
    protected override BaseInitialData Bookmark => new InitialData(consonant, favorite, footerButtonType);

    bool isTutorial => tutorialType == TutorialManager.TutorialType.FavoriteSelect;

    public override void Initialize(BaseInitialData data)
    {
        if (data is not InitialData given)
        {
            Log.Debug("No such params");
            return;
        }
        (consonant, favorite, footerButtonType) = given;
        LightTab(footerButtonType);
    }

    public override void OnClickMember(int qiraMemberMstId)
    {
        // userModel is set by now, as tiles appear only after List has waited for it.
        int[] holders = [userModel!.FavoriteQiraMember1, userModel.FavoriteQiraMember2, userModel.FavoriteQiraMember3];
        // Places count from 1 and the array from 0, so favorite must not be None here.
        var baseMemberId = holders[(int)favorite - 1];
        // IndexOf gives -1 for a member who holds no place, which becomes 0, None. With holders
        // 12, 34 and 0, tapping 34 gives index 1, so she is held in place 2.
        var held = (Favorite)(Array.IndexOf(holders, qiraMemberMstId) + 1);
        var (baseName, nextName) = (NameOf(baseMemberId), NameOf(qiraMemberMstId) ?? "");
        var change = new FavoriteChange(favorite, baseName, nextName, held);
        if (change.Refusal(userModel.IsSetThirdFavoriteMember) is { } refusal) OnShowOkPopup(refusal, null, null);
        else OnShowConfirmPopup(change.Question(isTutorial), Change, null, null);

        void Change()
        {
            if (!change.IsReset) Greet(qiraMemberMstId, CommonVoiceConfig.ChangeFavoriteConfirm.Random());
            Run(AsyncSetFavoriteMember(qiraMemberMstId, favorite, baseMemberId, Done, OnShowErrorPopup));
        }

        void Done() => OnShowEndPopup(nextName, FavoriteChange.Label(favorite), change.IsReset, change.Exchanged, baseName ?? "");
    }

    public IEnumerator AsyncSetFavoriteMember(
        int memberId, Favorite favorite, int baseMemberId, Action onSuccess, Errors onError)
    {
        EventMask.Instance?.Show(MaskType.Transition);
        // Choosing the one who already holds the place empties it; outside the tutorial the server
        // is told so by a 1.
        var (isMade, isReset) = (false, memberId == baseMemberId);
        yield return isTutorial
            ? TutorialApi.SetFavoriteMember(memberId, answer => Hear(answer?.success, answer?.message), onError)
            : FavoriteMemberApi.SetFavoriteMember(memberId, (int)favorite, isReset ? 1 : 0,
                answer => Hear(answer?.result, answer?.message), onError);
        // One success counts for good: a later failed change must not undo it, as
        // OnTransitionSceneBackStart lets the player go by it.
        isChangeFinished |= isMade;

        // the change has dropped the player's data, and this list and the next screen go by them
        if (isMade) yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUp);
        if (isMade && favorite == Favorite.God) yield return EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(memberId,
            DefaultEmotion, null);
        // Comes before the check below, so that a failed change also gives the screen back.
        EventMask.Instance?.Hide(MaskType.Transition);
        if (!isMade || HasGivenUp) yield break;
        OnSampling(consonant);
        onSuccess();

        void Hear(bool? success, string? message)
        {
            // A missing answer counts as a failure, with no reason to show.
            isMade = success == true;
            if (!isMade) onError([new() { reason = message }]);
        }
    }

    /// <param name="exchangeFavoriteStr">"" unless two have changed places.</param>
    public void OnShowEndPopup(string nextName, string favoriteStr, bool isReset, string exchangeFavoriteStr, string baseName)
    {
        isChangeFinished = true;
        var message = isReset ? $"{favoriteStr}の{nextName}を\n解除しました"
            : exchangeFavoriteStr != "" ? $"{favoriteStr}を{nextName}に\n{exchangeFavoriteStr}を{baseName}に\n入れ替えました"
            : $"{nextName}を{favoriteStr}に\nしました";
        OnShowOkPopup(message, OnTransitionSceneBackStart, null);
    }

    /// <summary>A new player can't leave without a favourite, and leaves forwards.</summary>
    public override void OnTransitionSceneBackStart()
    {
        // Outside the tutorial's choice the player goes back once the tutorial is finished, a
        // change is made or loading has failed. Within it, only a change or a failure opens the
        // way, and it leads on. While the step is still Undefined and neither has happened, both
        // conditions are false and the tap does nothing.
        if (!isTutorial
            && (tutorialType == TutorialManager.TutorialType.Finish || isChangeFinished || HasGivenUp)) base.OnTransitionSceneBackStart();
        else if (isChangeFinished || HasGivenUp) TutorialManager.Instance?.TutorialTransition();
    }

    public override void OnPressAndroidBackKey()
    {
        // An open popup takes the key, so that the scene isn't left beneath it.
        if (popupParts?.Popup is { } popup) popup.OnClickAndroidBackKey();
        else OnTransitionSceneBackStart();
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        titleText.Content = $"{FavoriteChange.Label(favorite)}を選ぶ";
        Run(ShowBackground());
        yield return Wait.Until(static () => IsLoadCommonScene);
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step => tutorialType = step, () => GiveUp([]));
        if (isTutorial) ShowMaskHeaderAndFooter();
        backButton.Active = !isTutorial;
        qiraMemberMstList = QiraMemberMstModelRepository.Instance.GetWithoutGraduated();
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUp);
        memberHeaderParts.SetMemberTypeButton(consonant);
    }

    /// <summary>Also of a favourite who has graduated meanwhile.</summary>
    static string? NameOf(int qiraMemberMstId) =>
        qiraMemberMstId == 0 ? null : QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId)?.Name ?? "";
}
