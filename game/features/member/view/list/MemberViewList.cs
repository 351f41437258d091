/*
 * Fills a grid with a tile for each member and works out who is a favourite, selected or locked.
 * SetMemberList waits for the love levels first, while SetMemberListForGuild starts at once and
 * compares with the guild's single favourite. Both keep their model in a field for the look-ups
 * and create tiles through Add, which lists them for ClearMember. Neither empties the grid, so a
 * caller that refills it has to call ClearMember before.
 */
using System.Collections;
using Duzoru.Model.Guild;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Engine;
using LoadPicture = System.Action<Duzoru.Model.QiraMember.QiraMemberMstModel, System.Action<Engine.Sprite?>>;

namespace Duzoru.View.MemberLibrary;

/// <summary>A grid of members' tiles: to look at, or to choose a favourite of the player or of a guild from.</summary>
public sealed class MemberViewList : Component
{
    public enum Favorite { None = 0, God = 1, Second = 2, Third = 3, GuildSelect = 4 }

    /// <summary>
    /// For a member without a love record.
    /// </summary>
    const int DefaultLovePointLevel = 1;

    readonly List<MemberView> memberViewList = [];
    /// <summary>
    /// While this is null, GetFavorite answers None, because an id never equals null.
    /// </summary>
    UserModel? userModel;
    GuildDataModel? guildDataModel;

    [Authored] Node memberViewParentObj = null!, memberViewPrefab = null!;

    /// <param name="setImage">Loads a member's picture and hands it on.</param>
    /// <param name="baseFavorite">The place that a member is chosen for.</param>
    /// <param name="onError">Without the love levels no tile is shown.</param>
    public IEnumerator SetMemberList(UserModel userModel, List<QiraMemberMstModel> members, LoadPicture setImage,
        Favorite baseFavorite = Favorite.None, Errors? onError = null)
    {
        List<LovePointDataModel>? loves = null;
        yield return LovePointDataModelRepository.Instance.GetDataFromCacheOrDownload(found => loves = found, onError);
        if (loves == null) yield break;

        // Has to be set before the loop, as GetFavorite and IsLocked read the field and not the
        // parameter.
        this.userModel = userModel;
        foreach (var member in members)
        {
            var held = GetFavorite(member.QiraMemberMstId);
            // Say 5 is first, 8 is second, the third place is empty and is the one to fill: 5 and
            // 8 are locked, and a member without a place is free. Once the third place is set,
            // nobody is locked for it, and favourites can be picked too.
            var tile = Add(member, held, IsLocked(held, baseFavorite), setImage);
            // In a list that is only looked at, baseFavorite is None. Without the first test each
            // member who is no favourite would be shown as selected.
            tile.SetSelect(held != Favorite.None && held == baseFavorite);
            tile.SetLovePoint(loves.Find(love => love.QiraMemberMstId == member.QiraMemberMstId)?.Level ?? DefaultLovePointLevel);
        }
        yield return null;
    }

    /// <summary>Without graduates and love levels.</summary>
    public IEnumerator SetMemberListForGuild(GuildDataModel guildDataModel, List<QiraMemberMstModel> members, LoadPicture setImage)
    {
        this.guildDataModel = guildDataModel;
        foreach (var member in members.Where(static member => !member.IsDeleted))
        {
            // The guild's present favourite is both locked and selected.
            var isChosen = GetFavoriteForGuild(member.QiraMemberMstId) == Favorite.GuildSelect;
            Add(member, Favorite.None, isChosen, setImage).SetSelect(isChosen);
        }
        yield return null;
    }

    /// <summary>
    /// The places are checked in order, so an id that stood in two of them would count for the
    /// earlier one.
    /// </summary>
    public Favorite GetFavorite(int qiraMemberMstId) =>
        qiraMemberMstId == userModel?.FavoriteQiraMember1 ? Favorite.God
        : qiraMemberMstId == userModel?.FavoriteQiraMember2 ? Favorite.Second
        : qiraMemberMstId == userModel?.FavoriteQiraMember3 ? Favorite.Third
        : Favorite.None;

    public Favorite GetFavoriteForGuild(int qiraMemberMstId) =>
        qiraMemberMstId == guildDataModel?.FavoriteQiraMember ? Favorite.GuildSelect : Favorite.None;

    public void ClearMember()
    {
        // The list is emptied afterwards, so that a second call doesn't meet tiles that are gone.
        foreach (var tile in memberViewList) tile.Node.DestroyNow();
        memberViewList.Clear();
    }

    /// <summary>The first place can't be emptied, and no favourite moves into an empty one.</summary>
    bool IsLocked(Favorite held, Favorite wanted) => wanted switch
    {
        Favorite.God => held == Favorite.God,
        Favorite.Second => held != Favorite.None && !userModel!.IsSetSecondFavoriteMember,
        Favorite.Third => held != Favorite.None && !userModel!.IsSetThirdFavoriteMember,
        _ => false,
    };

    MemberView Add(QiraMemberMstModel member, Favorite held, bool isLock, LoadPicture setImage)
    {
        var tile = memberViewPrefab.Copy(memberViewParentObj).Get<MemberView>()!;
        memberViewList.Add(tile);
        tile.Init(member, held, isLock);
        tile.StartSetImage(show => setImage(member, show));
        return tile;
    }
}
