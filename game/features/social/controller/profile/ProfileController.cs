/*
 * Shows the profile of one coach and leads on to her guild, favourites and contact page. The model
 * comes from Initialize or, without data, from Begin, and the server's answer fills it. SetView
 * then writes the texts, and AsyncGetSprites loads the pictures, opens the page and brings in the
 * avatar. A changed relation or an edited text runs only SetView again, so the pictures aren't
 * reloaded.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Config;
using Duzoru.Config.Member;
using Duzoru.Controller.FavoriteMember;
using Duzoru.Controller.Guild;
using Duzoru.EventHandler.Profile;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Profile;
using Duzoru.Net.Http.Profile;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Profile;
using Engine;
using Zephan.Http;
using Zephan.NativeInterfaces;
using static Duzoru.Config.Profile.ProfileConfig;

namespace Duzoru.Controller.Profile;

/// <summary>A coach's backstage pass: the player's own, which she can edit, or another's, whom she can follow.</summary>
public sealed partial class ProfileController : SocialController, ICopyEventHandler, IProfileAppealCardFocusEventHandler,
    IProfileAppealCardBlurEventHandler, IProfileFriendFollowEventHandler, IProfileFriendDeleteEventHandler
{
    /// <param name="isSelfProfile">Lists of coaches say false, also for the player's own row.</param>
    public sealed record InitialData(bool isSelfProfile, int userId) : BaseInitialData;

    /// <summary>Pictures that take longer arrive on the open screen.</summary>
    const float PatienceWithPictures = 0.25f;
    const int StandingLayer = 2;

    static readonly Favorite[] Slots = [Favorite.God, Favorite.Second, Favorite.Third];

    /// <summary>
    /// Null until Initialize has received InitialData or Begin has run. Its profile is filled only
    /// by the answer in Begin.
    /// </summary>
    ProfileModel profileModel = null!;

    [Authored] ProfileParts profileParts = null!;
    [Authored] ProfileCardImageParts profileCardImageParts = null!;
    [Authored] SkeletonAvatar testSkeletonUnit = null!;
    /// <summary>The avatar with her shadow. She doesn't fade with the page, so she comes and goes at once.</summary>
    [Authored] Node profileSkeletonAvatarParts = null!;

    /// <summary>
    /// AsyncGetSprites starts the transition, after giving the pictures a moment to arrive.
    /// </summary>
    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData given) profileModel = new(given.userId, given.isSelfProfile);
    }

    /// <summary>
    /// Reads everything from the model, so changes have to be stored there before the call.
    /// Pictures are not its business.
    /// </summary>
    public void SetView()
    {
        var model = profileModel;
        profileParts.SetView(model.IsSelfProfile, model.PlayerId, model.UserName, model.RoleType, model.UserLevel, model.CurrentTotalPower,
            model.JobName, model.IsGuildJoined, model.GuildName, CreateFavoriteMemberData(Favorite.God),
            CreateFavoriteMemberData(Favorite.Second), CreateFavoriteMemberData(Favorite.Third), model.Comment,
            IsFollowing(model.Relationship));
        // The team colour follows the first favourite; without one the present colour stays.
        if (model.GetFavoriteQiraMemberMstModel(Favorite.God) is { } first) profileParts.SetTeamColor(TeamColors.Of(first));
    }

    /// <summary>
    /// An empty slot gets the placeholder text, no team and false, so the view can tell it from a
    /// chosen member.
    /// </summary>
    public ProfileParts.FavoriteMemberData CreateFavoriteMemberData(Favorite favorite) =>
        profileModel.GetFavoriteQiraMemberMstModel(favorite) is { } member
            ? new(member.Team, member.Name, true)
            : new("", NoMemberText, false);

    public IEnumerator AsyncGetSprites()
    {
        // The loads run side by side, so the wait is as long as the slowest of them and not their
        // sum.
        List<Routine> loads = [Run(profileModel.AsyncGetCardLSprite(ShowCard, null))];
        foreach (var slot in Slots)
        {
            // Id 0 is an empty slot and loads nothing. With only the first and third favourite
            // chosen, three loads run, counting the card.
            if (profileModel.GetFavoriteQiraMemberId(slot) is not 0 and var memberId)
                loads.Add(Run(profileModel.AsyncGetQiraMemberSSprite(slot, memberId, ShowMember, null)));
        }
        var end = World.Now + PatienceWithPictures;
        // Ends with whichever comes first: loads done after 0.1 seconds open the page then, while
        // one that needs 2 seconds holds it for 0.25. The loads are not stopped, and their
        // callbacks still set the pictures later.
        yield return Wait.Until(() => loads.TrueForAll(static load => load.Ended) || World.Now >= end);

        StartTransitionInAnimation();
        profileParts.Swing();
        ShowAvatar();
        if (profileModel.IsSelfProfile)
            MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.Profile, static () => { });
    }

    public void HideAvatar() => profileSkeletonAvatarParts.Active = false;

    public void OnCopyButton()
    {
        // Zeros on the left fill the id up to PlayerIdLength: were that 9, 12345 would be copied
        // as 000012345. A longer id is not cut.
        var digits = profileModel.PlayerId.ToString(CultureInfo.InvariantCulture);
        NativeUtilitiesPluginInterface.SetClipBoard(digits.PadLeft(PlayerIdLength, '0'));
        Say(CopyIdMessage);
    }

    public void OnFocusAppealCard()
    {
        // The effects of the favourites are put out while the large card is up; OnBlurAppealCard
        // brings them back.
        profileParts.HideCardLImage();
        profileCardImageParts.Show();
        HideEffects();
    }

    public void OnBlurAppealCard()
    {
        profileCardImageParts.Hide();
        profileParts.ShowFavoriteMemberGodEffect();
        profileParts.ShowFavoriteMemberSecondEffect();
        profileParts.ShowFavoriteMemberThirdEffect();
    }

    public void OnFriendFollow() => AskToFollow(profileModel.Relationship, profileModel.UserName,
        accept: () => StartAsyncCoroutine(profileModel.AsyncAcceptFriendRelation(OnSuccessSetFriendRelation, OnError)),
        register: () => StartAsyncCoroutine(profileModel.AsyncRegistFriendRelation(OnSuccessSetFriendRelation, OnError)));

    public void OnFriendDelete() => Ask(FollowDeleteConfirmMessage, profileModel.UserName,
        () => StartAsyncCoroutine(profileModel.AsyncSetDeleteRelation(OnSuccessSetFriendRelation, OnError)));

    public override void OnPressAndroidBackKey()
    {
        // With the large card open, the back key closes only the card; the next press goes to the
        // base class.
        if (profileCardImageParts.Node.Active) OnBlurAppealCard();
        else base.OnPressAndroidBackKey();
    }

    /// <summary>
    /// Avatar and effects are switched off by hand before the page changes.
    /// </summary>
    public override void PreTransitionSceneAction()
    {
        HideAvatar();
        HideEffects();
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // The scenes named here need data from this profile and are opened with it; others are
        // left to the base class. The contact page gets the relation as the model holds it now,
        // including a follow made on this page.
        var model = profileModel;
        if (sceneName == nameof(AppDefine.SceneType.GuildTop))
            GoTo(AppDefine.SceneType.GuildTop, new GuildTopController.InitialData(model.GuildDataId));
        else if (sceneName == nameof(AppDefine.SceneType.FavoriteMemberTop))
            GoTo(AppDefine.SceneType.FavoriteMemberTop, new FavoriteMemberController.InitialData(FooterButtonType.Menu));
        else if (sceneName == nameof(AppDefine.SceneType.ProfileContact))
        {
            GoTo(AppDefine.SceneType.ProfileContact,
                new ProfileContactController.InitialData(model.UserId, model.Relationship, model.UserName,
                    model.IsBlocked, model.GetUserNameChangeLogModelList(), model.IsGuildInvitation));
        }
        else base.OnTransitionSceneStart(sceneName);
    }

    protected override IEnumerator Begin()
    {
        // Keeps the model that Initialize made. Opened without data, the page shows the player's
        // own profile.
        profileModel ??= new((int)NubboUserInfo.UserId, isSelfProfile: true);
        return profileModel.AsyncGetTargetProfileData(answer =>
        {
            // The model has to be filled first, since the texts and the ids of the pictures are
            // read from it.
            profileModel.Initialize(answer);
            SetView();
            StartAsyncCoroutine(AsyncGetSprites());
        }, GiveUp);
    }

    void ShowCard(MixImageHolder card)
    {
        // Without a picture both places stay as they are. Otherwise the page and the large view
        // get the same sprite and material, so focusing loads nothing.
        if (card.ImageSprite == null) return;
        profileParts.SetCardLImage(card.ImageSprite, card.ImageMaterial);
        profileCardImageParts.SetCardLImage(card.ImageSprite, card.ImageMaterial);
    }

    /// <summary>
    /// What is neither God nor Second lands in the third place; Slots holds no fourth.
    /// </summary>
    void ShowMember(Favorite slot, Sprite? sprite)
    {
        if (slot == Favorite.God) profileParts.SetFavoriteMemberGodImage(sprite);
        else if (slot == Favorite.Second) profileParts.SetFavoriteMemberSecondImage(sprite);
        else profileParts.SetFavoriteMemberThirdImage(sprite);
    }

    void ShowAvatar()
    {
        // The avatar is the first favourite. Without one her node isn't switched on.
        if (profileModel.GetFavoriteQiraMemberId(Favorite.God) is not (> 0 and var memberId)) return;
        profileSkeletonAvatarParts.Active = true;
        // The layer weight is set in the callback, when Setup reports that it is done, and not
        // right after the call.
        testSkeletonUnit.Setup(memberId, profileModel.CurrentCostumeMstId, () => testSkeletonUnit.SetAnimatorLayerWeight(StandingLayer, 1));
    }

    void HideEffects()
    {
        profileParts.HideFavoriteMemberGodEffect();
        profileParts.HideFavoriteMemberSecondEffect();
        profileParts.HideFavoriteMemberThirdEffect();
    }

    void OnSuccessSetFriendRelation(ProfileApi.SetRelationDataRes answer)
    {
        Say(answer.message.Literal());
        // Comes before SetView, which reads the relation to tell whether the coach is followed. An
        // answer without a record passes null on to the model.
        profileModel.SetRelationship(answer.relationshipData?.relationship);
        SetView();
    }
}
