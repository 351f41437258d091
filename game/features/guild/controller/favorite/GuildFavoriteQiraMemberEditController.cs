/*
 * Lists the members, sorted by their kana names and narrowed by consonant, and makes the tapped
 * one the guild's favourite. Begin loads the members; OnSampling starts a listing that fetches the
 * guild, clears the view and fills it. OnClickMember asks, sends the choice and, once the player
 * has closed the message, goes back to the basics tab of the management screen.
 */
using System.Collections;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Data.Guild;
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Guild;
using Duzoru.View.MemberLibrary;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>Chooses the member whom the guild sings for.</summary>
public sealed class GuildFavoriteQiraMemberEditController : GuildSceneController, IMemberConsonantEventHandler, IMemberViewEventHandler
{
    const string All = QiraMemberMstModelRepository.AllConsonants;

    List<QiraMemberMstModel> qiraMemberMstList = [];
    Routine? listing;

    [Authored] GuildFavoriteQiraMemberHeaderParts guildFavoriteQiraMemberHeaderParts = null!;
    [Authored] MemberViewList memberViewListParts = null!;
    [Authored] Node scrollContentRect = null!;

    public void OnSampling(string consonant)
    {
        // Only one listing may fill the view; one still running for an earlier consonant would add
        // its members to this one's.
        listing?.Stop();
        listing = Run(SettingQiraMemberListView(consonant));
    }

    /// <summary>Asks for the guild each time: another of its officers may have chosen meanwhile.</summary>
    public IEnumerator SettingQiraMemberListView(string consonant)
    {
        // Cleared so that null after the call means that no guild came; the view is then emptied
        // and left so.
        guildDataModel = null;
        yield return Guilds.GetGuildDataModel(guild => guildDataModel = guild, null, OnShowErrorPopup, isSetKvs: false);
        memberViewListParts.ClearMember();
        scrollContentRect.Area!.AnchoredPosition = default;
        if (guildDataModel == null) yield break;
        var row = qiraMemberMstList.FindAll(member => consonant is "" or All || member.ConsonantName == consonant);
        yield return memberViewListParts.SetMemberListForGuild(guildDataModel, row,
            (member, show) => Run(QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(member, show)));
    }

    public void OnClickMember(int qiraMemberMstId)
    {
        if (qiraMemberMstId == guildDataModel?.FavoriteQiraMember) return;
        var name = qiraMemberMstList.Find(member => member.QiraMemberMstId == qiraMemberMstId)?.Name ?? "";
        Ask($"ギルド推しを{name}\nに変更しますか？", () =>
            GuildSettingsApi.SetFavoriteMember(qiraMemberMstId, _ => OnShowEndPopup(name), OnShowErrorPopup));
    }

    public void OnShowEndPopup(string favoriteMemberName) =>
        Say(favoriteMemberName + "に設定しました", () => ReturnToManagement(GuildManagementMenu.BaseSetting));

    protected override IEnumerator Begin()
    {
        body.Active = true;
        // Sorted once here, as FindAll keeps the order, and before the button is set, so that a
        // listing finds the members loaded.
        qiraMemberMstList = [.. QiraMemberMstModelRepository.Instance.GetAll().OrderBy(static m => m.KanaName, StringComparer.Ordinal)];
        guildFavoriteQiraMemberHeaderParts.SetMemberTypeButton(All);
        yield break;
    }
}
