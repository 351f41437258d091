/*
 * Fills guild parts and popups with fixed sample data. On start it dresses the vacant place, has
 * the role group and the card group copy their templates, and then searches below both nodes to
 * fill the rows and cards found there. The copying must come before the searches, which are the
 * only way this code reaches the copies. When a popup is shown, its type decides which sample it
 * gets.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>The guilds' parts and popups that no screen opens, with sample data.</summary>
public sealed class GuildGalleryController : BaseController
{
    const string Coach = "のりたま", Guild = "ひよこ組", Role = "サブマスター", Card = "BaseCardImage";

    [Authored] MemberAbsence absence = null!;
    [Authored] RoleSettingContentGroup roles = null!;
    [Authored] FavoriteQiraMemberGroupParts cards = null!;

    /// <summary>These popups take no data: whoever opens one fills it.</summary>
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        base.OnShowPopup(pagePopupName, action);
        // A popup that is null or of a type not listed here matches no case and is left as it is.
        switch (popupParts?.Popup)
        {
            // With isJoin false the popup shows its request button and hides its join button.
            case GuildJoinConfirmPopupParts join: join.SetGuildJoinConfirm(Guild, isJoin: false); break;
            case GuildJoinResultPopupParts joined: joined.SetGuildJoinResult($"{Guild}に加入しました"); break;
            case GuildMemberListRemoveConfirmPopupParts expel: expel.SetGuildMemberListRemoveConfirmValueText($"{Coach}さんを除名しますか？"); break;
            case GuildMemberListWithdrawaConfirmPopupParts leave: leave.SetGuildMemberListWithdrawaConfirmValueText("脱退しますか？"); break;
            case RoleAppointmentConfirmPopUp appoint: appoint.SetRoleAppointmentConfirmValueText(Coach, Role); break;
            case RoleReleaseConfirmPopUp release: release.SetRoleAppointmentConfirmValueText(Coach, Role); break;
            case GuildFavoriteQiraMemberSetConfirmPopupParts choose:
                choose.SetGuildFavoriteQiraMemberSetConfirmValueText("霧原しずくにしますか？");
                break;
        }
    }

    protected override void OnStarted()
    {
        absence.SetMobCharaImage(Card);
        absence.SetMobCharaValueValueText("空席");
        roles.SetGuildRoleSelect(1);
        roles.SetGuildMemberSelect(2);
        // Index counts from 0, so only the first row found holds an office and offers release; the
        // later ones offer appointment.
        foreach (var (place, row) in roles.Node.FindAllDown<GuildMemberParts>().Index()) Fill(row, holdsOffice: place == 0);
        cards.SetFavoriteQiraMemberCard(3);
        foreach (var (place, card) in cards.Node.FindAllDown<GuildManagementFavoriteQiraMemberCard>().Index())
        {
            // Ids and counts start at 1 though places start at 0: the first card gets 1, the
            // second 2.
            card.Init(place + 1, "霧原しずく", "か");
            card.SetCardSelectCountValueText(place + 1);
            card.SetDeckBadgeImage(place == 0);
            // Both calls write the same label, so a card gets one or the other: the first reads
            // 2/4, the rest 12/40.
            if (place == 0) card.SetLimitBreakCountValueText("2", "4");
            else card.SetLevelValueText("12", "40");
        }
    }

    static void Fill(GuildMemberParts row, bool holdsOffice)
    {
        row.SetRoleSettingIcon(holdsOffice);
        row.SetFavoriteQiraMemberCardImage(Card);
        row.SetJoinUserActionTypeIconImage("action/attack");
        row.SetJoinUserRoleTypeIconImage("role/sub");
        row.SetJoinUserNameValueText(Coach, "42");
        row.SetJoinUserRoleValueText(Role);
        row.SetJoinUserPowerValueText("38,200");
        row.SetJoinUserLoginDaysValueText("3");
        row.SetRoleTypeSetButton(holdsOffice);
    }
}
