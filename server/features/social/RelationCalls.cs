/*
 * Answers the friend screens: lists by kind of tie, recommendations, search by id and changes to
 * ties. The rules and the stored ties belong to Relations, which is made anew for a call. Lists go
 * out through List. Changes go through Change, which runs one method of Relations and then reports
 * the tie from both sides.
 */
using Duzoru.Net.Common;
using static Duzoru.Net.Http.RelationShip.RelationShipEnum;

namespace Server.Social;

/// The lists of friends, and the changes that both they and a profile ask for, each under its own path.
static class RelationCalls
{
    const int Recommended = 25, RecentDays = 3;

    /// How far chance may move a coach among those near the caller's level, so that each day brings other faces.
    const int LevelsOfChance = 30;

    sealed record Kinds(string[]? RelationShip);
    sealed record Target(int TargetUserId);
    sealed record Search(int PlayerId);

    [Answers("/api/relationship/get_all_relationship_data")]
    static object All(Call call) => OfKinds(call, new([nameof(FOLLOW), nameof(FOLLOWED), nameof(FRIEND), nameof(BLOCK)]));

    [Answers("/api/relationship/get_relationship_data")]
    static object OfKinds(Call call, Kinds kinds)
    {
        var relations = new Relations(call);
        // Union keeps one entry for a coach who stands in several lists, such as a friend, who
        // both follows and is followed. KindOf then gives her a single kind, compared by its enum
        // name. If the request names no kinds, nobody is returned.
        int[] ids =
        [
            .. relations.Followed.Union(relations.Followers).Union(relations.Blocked)
                .Where(id => kinds.RelationShip?.Contains(relations.KindOf(id).ToString()) == true),
        ];
        return List(relations, ids.Select(call.FindCoach).OfType<Coach>(), ids.Length);
    }

    [Answers("/api/relationship/get_recommendation_relationship_data")]
    static object Recommend(Call call)
    {
        var (relations, level) = (new Relations(call), call.User.level);
        // The score is the distance in levels plus luck times 30, lowest first: 4 levels away with
        // a luck of 0.5 gives 4 + 15 = 19. The check of the last access comes after the sort and
        // runs lazily, so Take ends it once 25 coaches have passed.
        var strangers = call.Everybody
            .Where(coach => coach.Id != call.UserId && relations.KindOf(coach.Id) == NONE && !relations.IsBlockedBy(coach.Id))
            .OrderBy(coach => Math.Abs(coach.Level - level)
                + call.Luck("recommended", coach.Id, call.Calendar.Today.Ticks) * LevelsOfChance)
            .Where(coach => coach.LastAccess > call.Now.DateTime.AddDays(-RecentDays));
        // The count is of those whom the caller follows, not of the coaches listed.
        return List(relations, strangers.Take(Recommended), relations.Followed.Count());
    }

    [Answers("/api/relationship/get_search_friend_data")]
    static object Find(Call call, Search search)
    {
        const int Failed = NetErrorCode.GET_SEARCH_FRIEND_FAILED;
        var coach = call.FindCoach(search.PlayerId).OrRefuse("このIDのコーチは見つかりません", Failed);
        Require.That(coach.Id != call.UserId, "自分のコーチIDです", Failed);
        return new { targetUserId = coach.Id };
    }

    [Answers("/api/relationship/register_new_friend_request", Changes = true)]
    [Answers("/api/relationship/accept_friend_request", Changes = true)]
    [Answers("/api/profile/register_new_friend_request", Changes = true)]
    [Answers("/api/profile/accept_friend_request", Changes = true)]
    static object Follow(Call call, Target target) => Change(call, target, "フォローしました", (relations, coach) => relations.Follow(coach));

    /// <summary>
    /// The message is chosen before Change runs, while the following that Part may remove is still
    /// there.
    /// </summary>
    [Answers("/api/relationship/delete_friend_request", Changes = true)]
    [Answers("/api/profile/delete_friend_request", Changes = true)]
    static object Part(Call call, Target target) => Change(call, target,
        new Relations(call).Follows(target.TargetUserId) ? "フォローを解除しました" : "フォロワーを削除しました",
        (relations, coach) => relations.Part(coach.Id));

    [Answers("/api/relationship/block_friend_request", Changes = true)]
    [Answers("/api/profile/block_friend_request", Changes = true)]
    static object Block(Call call, Target target) => Change(call, target, "ブロックしました", (relations, coach) => relations.Block(coach.Id));

    [Answers("/api/relationship/unblock_friend_request", Changes = true)]
    [Answers("/api/profile/unblock_friend_request", Changes = true)]
    static object Unblock(Call call, Target target) =>
        Change(call, target, "ブロックを解除しました", (relations, coach) => relations.Unblock(coach.Id));

    /// <summary>
    /// Select is lazy, so the records are made when the answer is read, not here.
    /// </summary>
    static object List(Relations relations, IEnumerable<Coach> coaches, int count) => new
    {
        friendRelationshipDataRecordList = coaches.Select(relations.Describe),
        relationshipConfig = new { maxFollowerNum = Relations.MostFollowers, maxBlockNum = Relations.MostBlocked },
        relationshipNum = count,
    };

    /// <summary>
    /// A refusal thrown by the change ends the call before a record is built. Both descriptions
    /// come after the change, since they must show the new tie.
    /// </summary>
    static object Change(Call call, Target target, string message, Action<Relations, Coach> change)
    {
        var (relations, coach) = (new Relations(call), call.Coach(target.TargetUserId));
        change(relations, coach);
        return new
        {
            success = true, message, relationshipData = relations.Describe(coach),
            targetRelationshipData = relations.DescribeTo(coach)
        };
    }
}
