/*
 * Shows a coach's profile: her texts, role, three favourite members and the buttons below.
 * OnCreated blocks touches, and SetView lifts the block as its last step, so nothing can be
 * pressed before the first set of data is in. SetView takes no sprites and no colour; the card,
 * the members' pictures and the team colour come through setters of their own. Effects and member
 * pictures are handed on to the slot they belong to.
 */
using Duzoru.Config.Job;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Profile;

/// <summary>The backstage pass, and the buttons below it.</summary>
public sealed class ProfileParts : Component
{
    /// <summary>
    /// SetView casts these numbers to int to pick a state of bottomButtonsViewChanger, so they must
    /// go on matching the states authored there.
    /// </summary>
    public enum BottomButtonsMode { None = 0, Self = 1, Other = 2 }

    /// <summary>
    /// One slot's worth of data; SetView unpacks it into the slot's three arguments, and the
    /// member's picture follows separately.
    /// </summary>
    public sealed record FavoriteMemberData(string team, string? name, bool hasMember);

    [Authored] Text playerIdValueText = null!, userNameValueText = null!, userLevelValueText = null!, currentTotalPowerValueText = null!;
    [Authored] Text jobNameValueText = null!, guildNameValueText = null!, commentText = null!;
    [Authored] Node cardParts = null!, guildNotJoinedText = null!, guildButton = null!, touchDisableImage = null!;
    [Authored] Image cardLImage = null!, roleTypeImage = null!;
    [Authored] ProfileFavoriteMemberView favoriteMemberGodParts = null!;
    [Authored] ProfileFavoriteMemberView favoriteMemberSecondParts = null!, favoriteMemberThirdParts = null!;
    [Authored, ForEach(typeof(BottomButtonsMode))] ViewChanger bottomButtonsViewChanger = null!;
    [Authored] ViewChanger followButtonViewChanger = null!;
    /// <summary>The lanyard, and whatever else is in the team colour of the coach's first favourite.</summary>
    [Authored] Image[] dyed = [];
    [Authored] TweenView swing = null!;

    /// <summary>
    /// Overwrites the whole text side of the pass, so it can be called again for another coach. It
    /// ends the touch block itself; a caller that needs the block for longer must call
    /// SetTouchDisable afterwards.
    /// </summary>
    public void SetView(bool isSelfProfile, int playerId, string? userName, JobConfig.JobRoleType roleType, int userLevel,
        int currentTotalPower, string? jobName, bool isGuildJoined, string guildName, FavoriteMemberData favoriteMemberGodData,
        FavoriteMemberData favoriteMemberSecondData, FavoriteMemberData favoriteMemberThirdData, string? comment, bool isFollow)
    {
        // Pads to nine digits in groups of three, so 1234567 reads "001 234 567".
        playerIdValueText.Content = "{0:000 000 000}".Filled(playerId);
        userNameValueText.SetLine(userName);
        // No role, or no image provider at hand, both end as a null sprite.
        roleTypeImage.Fit(roleType == JobConfig.JobRoleType.None ? null : LocalImageAssetProvider.Provided?.GetRoleTypeImage(roleType));
        userLevelValueText.Content = "Lv.{0}".Filled(userLevel);
        currentTotalPowerValueText.Content = currentTotalPower.Grouped();
        jobNameValueText.SetLine(jobName);
        guildNotJoinedText.Active = !isGuildJoined;
        guildButton.Active = isGuildJoined;
        guildNameValueText.SetLine(guildName);
        commentText.Content = comment.Literal();
        Show(favoriteMemberGodParts, favoriteMemberGodData);
        Show(favoriteMemberSecondParts, favoriteMemberSecondData);
        Show(favoriteMemberThirdParts, favoriteMemberThirdData);
        // Only Self and Other come from here; None is left to the authored layout.
        bottomButtonsViewChanger.Current = (int)(isSelfProfile ? BottomButtonsMode.Self : BottomButtonsMode.Other);
        followButtonViewChanger.Current = isFollow ? 1 : 0;
        SetTouchAble();

        static void Show(ProfileFavoriteMemberView slot, FavoriteMemberData data) => slot.SetView(data.team, data.name, data.hasMember);
    }

    /// <summary>
    /// Colours each image in dyed alike; with none authored it does nothing.
    /// </summary>
    public void SetTeamColor(Color color) => Array.ForEach(dyed, part => part.Color = color);

    /// <summary>As if the pass had just been hung around the coach's neck.</summary>
    public void Swing() => swing.Play("Swing");

    public void SetTouchDisable() => touchDisableImage.Active = true;
    public void SetTouchAble() => touchDisableImage.Active = false;

    /// <summary>
    /// Turns cardParts on even when the sprite is null. It doesn't touch the active state of the
    /// image's own node, so after HideCardLImage the picture needs ShowCardLImage as well.
    /// </summary>
    public void SetCardLImage(Sprite? sprite, Material? material)
    {
        cardParts.Active = true;
        cardLImage.Sprite = sprite;
        cardLImage.Material = material;
    }

    public void ShowCardLImage() => cardLImage.Node.Active = true;
    public void HideCardLImage() => cardLImage.Node.Active = false;

    public void SetFavoriteMemberGodImage(Sprite? sprite) => favoriteMemberGodParts.SetMemberImage(sprite);
    public void SetFavoriteMemberSecondImage(Sprite? sprite) => favoriteMemberSecondParts.SetMemberImage(sprite);
    public void SetFavoriteMemberThirdImage(Sprite? sprite) => favoriteMemberThirdParts.SetMemberImage(sprite);

    public void ShowFavoriteMemberGodEffect() => favoriteMemberGodParts.ShowEffect();
    public void ShowFavoriteMemberSecondEffect() => favoriteMemberSecondParts.ShowEffect();
    public void ShowFavoriteMemberThirdEffect() => favoriteMemberThirdParts.ShowEffect();
    public void HideFavoriteMemberGodEffect() => favoriteMemberGodParts.HideEffect();
    public void HideFavoriteMemberSecondEffect() => favoriteMemberSecondParts.HideEffect();
    public void HideFavoriteMemberThirdEffect() => favoriteMemberThirdParts.HideEffect();

    /// <summary>
    /// Blocks touches from the start, until SetView or SetTouchAble is called.
    /// </summary>
    protected override void OnCreated() => SetTouchDisable();
}
