/*
 * Shows one member in the list for changing places, with a button that is either usable or greyed
 * by its counterpart. Init fills the texts and hides the avatar until its mesh is set up, when
 * ShowAvatar is called back.
 */
using System.Numerics;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A member with whom the player may change places.</summary>
public sealed class GvgBattleMemberInfoWindowView : Component
{
    [Authored] SkeletonMeshGraphic avatarMeshGraphic = null!;
    [Authored] Image roleIcon = null!;
    [Authored] Sprite[] roleIcons = [];
    [Authored] Node cpuMark = null!, changeOffButton = null!;
    [Authored] Text nameText = null!, totalPowerValueText = null!, hpValueText = null!, levelText = null!;
    [Authored] GvgBattleChangeButtonView changeOnButton = null!;

    /// <param name="isFront">The player stands in front. A member who has chosen the rear guard doesn't change with her then.</param>
    public void Init(GvgBattleChangeMemberData data, bool isFront)
    {
        // Role types count from 1, the icons from 0.
        roleIcon.ShowOneOf(roleIcons, data.roleType - 1);
        cpuMark.Active = data.isAi == 1;
        nameText.SetLine(data.name);
        levelText.Content = $" Lv.{data.level}";
        totalPowerValueText.Content = $"{data.totalPower}";
        hpValueText.Content = $"{data.maxHp}";
        changeOnButton.userId = data.userId;
        // The member's flag counts only while the player stands in front: with 0 the change is
        // off. From the rear the change is on whatever the flag says.
        changeOffButton.Active = isFront && data.isFrontRowChange == 0;
        changeOnButton.Node.Active = !changeOffButton.Active;
        // Scaled to zero before Setup, which shows it again when done. A member who isn't found
        // keeps an empty place.
        HideAvatar();
        if (GvgBattleNow.Members.FindByUserId(data.userId) is { } member)
            avatarMeshGraphic.Setup(member.FavoriteQiraMember, member.CurrentCostumeMstId, ShowAvatar);
    }

    public void HideAvatar() => avatarMeshGraphic.Node.Scale = Vector3.Zero;
    public void ShowAvatar() => avatarMeshGraphic.Node.Scale = Vector3.One;
    /// <summary>
    /// Switches the graphic off instead of scaling it; the popup does this to its rows before it
    /// hides.
    /// </summary>
    public void DisableAvatar() => avatarMeshGraphic.SetActive(false);
    [Spare] public void DestroyWindow() => Node.Destroy();
}
