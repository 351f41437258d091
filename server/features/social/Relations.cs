/*
 * Keeps the ties between coaches and the rules for changing them. Ties holds lists shared by the
 * whole world, and Relations reads and writes them from the calling player's side. Its changes
 * check their rules before they touch a list. Following a fellow may appoint a FollowBack, which
 * later goes through Attract, as NewFollower does.
 */
using Duzoru.Data.RelationShip;
using Duzoru.Net.Http.RelationShip;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Social;

/// Who follows whom and who blocks whom. A player is at one end of each: fellows have no ties among themselves.
sealed class Ties
{
    public sealed record Tie(int From, int To, DateTime Since);

    public List<Tie> Follows { get; set; } = [];
    public List<Tie> Blocks { get; set; } = [];

    /// Whom a player has sent away. They don't come back by themselves.
    public List<Tie> Dismissals { get; set; } = [];
}

/// How the caller stands to other coaches.
sealed class Relations(Call call)
{
    public const int MostFollowers = 150, MostBlocked = 30;

    readonly Ties ties = call.World.Shared<Ties>();
    readonly int me = call.UserId;

    /// Ids, the oldest tie first.
    public IEnumerable<int> Followed => ties.Follows.Where(tie => tie.From == me).Select(tie => tie.To);
    public IEnumerable<int> Followers => ties.Follows.Where(tie => tie.To == me).Select(tie => tie.From);
    public IEnumerable<int> Blocked => ties.Blocks.Where(tie => tie.From == me).Select(tie => tie.To);

    public bool Follows(int id) => Find(ties.Follows, me, id) != null;
    public bool IsFollowedBy(int id) => Find(ties.Follows, id, me) != null;
    public bool Blocks(int id) => Find(ties.Blocks, me, id) != null;
    public bool IsBlockedBy(int id) => Find(ties.Blocks, id, me) != null;

    public RelationShipEnum KindOf(int id) => Kind(me, id);

    /// A fellow may follow back later.
    public void Follow(Coach coach)
    {
        // The refusals have to come before the tie is added, as nothing here takes it back. The
        // last two guard different ends: how many the caller follows, and how many follow the
        // other coach.
        Require.That(coach.Id != me, "自分はフォローできません");
        Require.That(!Follows(coach.Id), "すでにフォローしています", RELATIONSHIP_ALREADY_FRIEND);
        Require.That(!Blocks(coach.Id), "ブロック中のためフォローできません", NOT_FOLLOW_RELATIONSHIP_BLOCKED);
        Require.That(!IsBlockedBy(coach.Id), "このコーチはフォローできません", RELATIONSHIP_BLOCKED_BY_TARGET);
        Require.That(Followed.Count() < call.User.maxFriend, "これ以上フォローできません", RELATIONSHIP_FRIEND_MAX);
        Require.That(FollowersOf(coach.Id) < MostFollowers, "相手のフォロワーがいっぱいです", RELATIONSHIP_FOLLOWED_MAX);
        ties.Follows.Add(new(me, coach.Id, call.Now.DateTime));
        call.Announce(Deed.Followed, coach.Id);
        // An eager fellow answers after 30 seconds and a steady one after 600, which is ten
        // minutes. A silent one gives null and so no appointment, and the same goes for a player,
        // who has no Fellow.
        if (!IsFollowedBy(coach.Id) && coach.Fellow?.ByTemper<int?>(eager: 30, steady: 600, silent: null) is { } seconds)
            call.Appoint(TimeSpan.FromSeconds(seconds), new FollowBack(coach.Id));
    }

    /// A fellow begins to follow the caller, unless something stands against it.
    public bool Attract(int fellowId)
    {
        // A dismissal outlives the following that it ended, so a fellow once sent away is turned
        // down here.
        var isWelcome = !IsFollowedBy(fellowId) && !IsBlockedBy(fellowId) && Find(ties.Dismissals, me, fellowId) == null;
        if (!isWelcome || FollowersOf(me) >= MostFollowers) return false;
        ties.Follows.Add(new(fellowId, me, call.Now.DateTime));
        return true;
    }

    /// Ends the caller's own following; where she has none, the other one's.
    public void Part(int id)
    {
        // Between friends the first call ends just the caller's side and leaves the other as a
        // follower; a second call then dismisses her.
        if (Follows(id)) Remove(ties.Follows, me, id);
        else
        {
            Require.That(IsFollowedBy(id), "そのコーチとはつながっていません");
            Dismiss(id);
        }
    }

    public void Block(int id)
    {
        Require.That(id != me, "自分はブロックできません");
        // With this check and the Dismiss below, no following is left between the two once the
        // block stands.
        Require.That(!Follows(id), "フォロー中の相手はブロックできません", RELATIONSHIP_BLOCK_FAILED_ALREADY_FOLLOW);
        Require.That(!Blocks(id), "すでにブロックしています", RELATIONSHIP_FAILED_ALREADY_BLOCK);
        Require.That(Blocked.Count() < MostBlocked, "これ以上ブロックできません", RELATIONSHIP_BLOCK_MAX);
        ties.Blocks.Add(new(me, id, call.Now.DateTime));
        Dismiss(id);
    }

    public void Unblock(int id)
    {
        Require.That(Blocks(id), "そのコーチはブロックしていません");
        // Only the block goes. The dismissal made by Block stays, so Attract still turns the coach
        // down.
        Remove(ties.Blocks, me, id);
    }

    /// A coach as the caller's lists show her, also without any tie.
    public RelationShipDataRecord Describe(Coach coach) => Describe(me, coach);

    /// The caller, as that coach's lists would show her.
    public RelationShipDataRecord DescribeTo(Coach coach) => Describe(coach.Id, call.Me);

    RelationShipDataRecord Describe(int viewer, Coach coach)
    {
        var (user, deck) = (coach.User, coach.Deck);
        // The date shown is that of the block if there is one, then of the viewer's own following,
        // then of the other's. Without a tie both times are the default.
        var tie = Find(ties.Blocks, viewer, coach.Id) ?? Find(ties.Follows, viewer, coach.Id) ?? Find(ties.Follows, coach.Id, viewer);
        return new()
        {
            relationshipDataId = coach.Id,
            userId = viewer,
            targetUserId = coach.Id,
            relationship = Kind(viewer, coach.Id).ToString(),
            name = user.name,
            level = user.level,
            currentJobRoleType = user.currentJobRoleType,
            currentCostumeMstId = user.currentCostumeMstId,
            favoriteQiraMember1 = user.favoriteQiraMember1,
            leaderCardMstId = user.leaderCardMstId,
            totalPower = user.currentTotalPower,
            totalAttack = deck.Attack,
            totalDefence = deck.Defence,
            loginTime = user.lastAccessTime,
            createdTime = tie?.Since ?? default,
            updatedTime = tie?.Since ?? default,
        };
    }

    /// <summary>
    /// The block arm comes first and ignores the tuple, so it wins over a following. It looks one
    /// way: to the blocked side the kind isn't BLOCK, which is why callers also ask IsBlockedBy.
    /// </summary>
    RelationShipEnum Kind(int from, int to) => (Find(ties.Follows, from, to), Find(ties.Follows, to, from)) switch
    {
        _ when Find(ties.Blocks, from, to) != null => RelationShipEnum.BLOCK,
        (not null, not null) => RelationShipEnum.FRIEND,
        (not null, null) => RelationShipEnum.FOLLOW,
        (null, not null) => RelationShipEnum.FOLLOWED,
        _ => RelationShipEnum.NONE,
    };

    int FollowersOf(int id) => ties.Follows.Count(tie => tie.To == id);

    /// <summary>
    /// The directions differ: the following ran from the coach to the caller, but the dismissal
    /// runs from the caller to the coach. It is noted even where there was no following to remove.
    /// </summary>
    void Dismiss(int id)
    {
        Remove(ties.Follows, id, me);
        if (Find(ties.Dismissals, me, id) == null) ties.Dismissals.Add(new(me, id, call.Now.DateTime));
    }

    static Ties.Tie? Find(List<Ties.Tie> all, int from, int to) => all.Find(tie => tie.From == from && tie.To == to);
    static void Remove(List<Ties.Tie> all, int from, int to) => all.RemoveAll(tie => tie.From == from && tie.To == to);

    sealed record FollowBack(int FellowId) : Appointment
    {
        public override void Keep(Call call)
        {
            // Things may have changed since the appointment: if the caller no longer follows,
            // nothing happens, and Attract tests the other conditions afresh.
            var relations = new Relations(call);
            if (relations.Follows(FellowId)) relations.Attract(FellowId);
        }
    }
}
