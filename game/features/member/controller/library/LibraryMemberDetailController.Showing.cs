/*
 * Puts one member on the page. InitialSequence is the way in, for the first showing and again for
 * each change of favourite; it works on qiraMemberMstId and userModel, which must be set before it
 * starts. Load writes the texts and fetches pictures, cards, love points and HP, while Finish adds
 * what depends on those answers. A failed request sets HasGivenUp through GiveUp, and the sequence
 * then ends before Finish. UiInAnimation has to be called with true before the first showing,
 * because that call stores the action that later brings the parts in.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Member;
using Duzoru.Model.Collection;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Common;
using Duzoru.Util;
using Duzoru.View.FavoriteMember;
using Duzoru.View.MemberLibrary;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.Controller.MemberLibrary;

public sealed partial class LibraryMemberDetailController
{
    /// <summary>
    /// Describe writes teamName in place of the team when a member's IsDeleted is set; SetTitleText
    /// chooses between the two titles.
    /// </summary>
    const string teamName = "卒業/移籍/兼任解除", memberTitle = "メンバープロフィール", favoriteTitle = "推しメンプロフィール";
    const string Unknown = "そのメンバーは見つかりませんでした";
    const int LessonCostume = 1;

    [Authored] MemberStatusParts memberStatusParts = null!;
    [Authored] MemberLovePointPartsView memberLovePointParts = null!;
    [Authored] FavoriteMemverTabParts favoriteMemberTabParts = null!;
    [Authored] Image MemberImage = null!;
    [Authored] Text titleText = null!;
    [Authored] ShowWebViewPopupButton webViewButton = null!;
    [Authored] Node ProfileParts = null!, AvaterSkeletonParts = null!;

    /// <summary>What takes the colour of the member's team.</summary>
    [Authored] Graphic[] teamColored = [];

    /// <summary>They lie over what a graduate doesn't have.</summary>
    [Authored] Node lovePointRewardListDisableButton = null!, tabAvatarDisable = null!, selfIntroductionDisableButton = null!;

    [Authored] Node memberDetailPartsRectTransform = null!, titlePartsRectTransform = null!;
    [Authored] Node favoriteMemberBadgesPartsRectTransform = null!, keyVisualImagePartsRectTransform = null!;

    /// <summary>
    /// Cards of the shown member. It's empty, not null, when the answer holds none, so Finish can
    /// count it and the album can be handed it without a check.
    /// </summary>
    List<CollectionDataModel> collectionDataList = [];
    /// <summary>
    /// Brings in the parts that Conceal put aside. It's null until UiInAnimation(true) has run, and
    /// a call with false then does nothing.
    /// </summary>
    Action? enter;

    /// <summary>Also while the next member comes in, when nothing covers the screen any more.</summary>
    bool isChanging;

    MemberChangeAnimationExtensition memberChangeAnimationExtensition => Get<MemberChangeAnimationExtensition>()!;

    /// <param name="isAnimation">The member takes another's place, instead of coming in with the page.</param>
    public IEnumerator InitialSequence(bool isAnimation)
    {
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId) is not { } member)
        {
            GiveUp([new() { reason = Unknown }]);
            yield break;
        }
        isChanging = true;
        // Each showing starts on the avatar tab. For a graduate, Finish turns to the profile
        // later, so this has to come first or it would undo that.
        ShowTab(DetailType.Avater);
        yield return Busy.While(Load(member, isAnimation));
        if (HasGivenUp) yield break;

        // Needs the finished Load, as it reads collectionDataList.
        Finish(member);
        if (isAnimation) yield return memberChangeAnimationExtensition.InAnimation(null);
        else InitAnimation(isOutAniamtion: false);
        // With isAnimation the flag holds until InAnimation has ended, so a tap can't start
        // another change in the middle of it. On the first showing InitAnimation only starts its
        // routine, and the flag drops without waiting for it.
        isChanging = false;
    }

    /// <summary>
    /// Depends on the member and not on the way here: a favourite who was opened from the list gets
    /// the favourite title too.
    /// </summary>
    public void SetTitleText() => titleText.Content = Favorites.Contains(qiraMemberMstId) ? favoriteTitle : memberTitle;

    /// <summary>
    /// Runs after ShowTab and overrides its choice: the profile is open, the avatar and the HP
    /// background are hidden, and the disabling covers are on. The favourite and list buttons
    /// appear even on a page that was opened from a list.
    /// </summary>
    public void GraduateMemberView()
    {
        changeFavoriteMemberButton.Active = memberListButton.Active = ProfileParts.Active = true;
        changeViewButton.Node.Active = AvaterSkeletonParts.Active = memberProfileHpBackgroundParts.Active = false;
        lovePointRewardListDisableButton.Active = tabAvatarDisable.Active = selfIntroductionDisableButton.Active = true;
        favoriteMemberTabParts.SetGraduateMode();
    }

    public void InitAnimation(bool isOutAniamtion) => Run(UiInAnimation(isOutAniamtion));

    /// <param name="isOutAniamtion">Puts the parts of the page aside, from where they come in later.</param>
    public IEnumerator UiInAnimation(bool isOutAniamtion)
    {
        // Conceal returns the action that brings its part back; + joins the four delegates, so a
        // single call of enter brings in all of them.
        if (!isOutAniamtion) enter?.Invoke();
        else enter = Conceal(memberDetailPartsRectTransform, isLeft: false) + Conceal(titlePartsRectTransform, isLeft: true)
            + Conceal(favoriteMemberBadgesPartsRectTransform, isLeft: true) + Conceal(keyVisualImagePartsRectTransform, isLeft: true);
        yield return null;
    }

    void Describe(QiraMemberMstModel member)
    {
        webViewButton.SetUrl($"/web/love_point/reward_list?qiraMemberMstId={member.QiraMemberMstId}");
        memberStatusParts.SetCardNameValueEnText(member.RomanizationName);
        memberStatusParts.SetNickNameValueText(member.NickName);
        memberStatusParts.SetBirthdayValueText(member.BirthdayText);
        memberStatusParts.SetBirthPlaceValueText(member.Birthplace);
        memberStatusParts.SetConstellationValueText(member.Constellation);
        memberStatusParts.SetBloodTypeValueText(member.BloodType);
        memberStatusParts.SetPeriodValueText(member.Period);
        memberStatusParts.SetQiraTeamNameValueText(member.IsDeleted ? teamName : member.Team);
        // Takes over the team's hue but keeps each part's own alpha, so a translucent part stays
        // translucent.
        foreach (var part in teamColored) part.Color = TeamColors.Of(member).WithAlpha(part.Color.A);
        SetTitleText();
    }

    IEnumerator Load(QiraMemberMstModel member, bool isAnimation)
    {
        // Awaited before Describe, so the texts change only after this animation has run.
        if (isAnimation) yield return memberChangeAnimationExtensition.OutInAnimation(null, null);
        Describe(member);
        SetupVoice(qiraMemberMstId);
        // The three requests run together, and each writes only its own targets, so the order of
        // their answers doesn't matter. HP comes after them because ShowLove must have set
        // lovePointHp before the total is written.
        yield return this.RunAll(this.Await(LoadPictures(member)),
            CollectionDataModelRepository.Instance.GetByQiraMemberMstId(qiraMemberMstId, cards => collectionDataList = cards ?? [], GiveUp),
            LovePointDataModelRepository.Instance.GetByQiraMemberMstIdMstIdFromCacheOrDownload(qiraMemberMstId, ShowLove, GiveUp));
        // TotalHp is read inside the callback, when jobRingHp has been set. The invariant format
        // groups thousands with commas: 12345 gives "HP12,345" and 0 gives "HP0".
        if (!HasGivenUp) yield return GetHpStatus(() => totalHpValueText.Content = FormattableString.Invariant($"HP{TotalHp:#,0}"));
    }

    /// <summary>The player may have gone on to another member when they come.</summary>
    IEnumerator LoadPictures(QiraMemberMstModel member)
    {
        var pictures = QiraMemberAssetLoader.Instance;
        // Together.Await turns the loader's callback into something that can be yielded on; it
        // ends when done is called.
        yield return Together.Await(done => pictures.LoadQiraMemberLSprite(member, portrait =>
        {
            if (IsShown())
            {
                portrait.SetImage(MemberImage);
                // Switches the image off when the portrait carries no sprite, and on again for a
                // later member who has one.
                MemberImage.Enabled = portrait.ImageSprite != null;
            }
            // Called for a member who is no longer shown as well; inside the check above, the wait
            // would then never end.
            done();
        }));
        yield return pictures.LoadQiraMemberNameSprite(member, name =>
        {
            if (IsShown()) memberStatusParts.SetCardNameValueJpImage(name);
        });

        // Compares the field as it is when the picture arrives with the member this load was
        // started for.
        bool IsShown() => qiraMemberMstId == member.QiraMemberMstId;
    }

    void ShowLove(LovePointDataModel love)
    {
        var levels = LovePointLevelUpMstModelRepository.Instance;
        // A level without a row gives null; the rank and the needed experience below then fall
        // back to 0.
        var level = levels.GetByLevel(love.Level);
        // Takes the last row as the highest level, so it relies on the rows being in ascending
        // order; an empty table gives 0.
        memberLovePointParts.MaxLevel = levels.GetAll().LastOrDefault()?.Level ?? 0;
        memberLovePointParts.SetLovePointText(love.Level,
            LovePointRankTitleMstModelRepository.Instance.GetByRank(level?.Rank ?? 0)?.RankTitle);
        memberLovePointParts.SetHp(love.lovePointDataRecord.exp, level?.LevelUpExp ?? 0, love.Level);
        // Kept for TotalHp and the HP popup, which add it to the coach's and the job's share.
        lovePointHp = love.lovePointDataRecord.hpBonus;
    }

    void Finish(QiraMemberMstModel member)
    {
        if (member.IsDeleted) GraduateMemberView();
        else memberStatusParts.SetAvatar(qiraMemberMstId, LessonCostume);
        memberStatusParts.SetFavoritMember(qiraMemberMstId, userModel);
        memberStatusParts.SetAlbumButtonCountValue(collectionDataList.Count);
        if (!isViewAlbumButton) memberStatusParts.SetAlbumButton(false);
    }
}
