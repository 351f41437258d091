/*
 * Plays ties between the visitor and the town's fellows, by web calls and by Relations itself. One
 * test walks a tie through a chain of wishes, one fills the follow and block lists to the brim,
 * and one counts the lists of ready-made players. Each enters the town before it uses Visitor or
 * Do.
 */
using Duzoru.Net.Http.RelationShip;
using Server;
using Server.Social;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class RelationTests : InTown
{
    /// A fellow who follows back after half a minute.
    const int Eager = 101;

    /// <summary>
    /// The steps share one tie, so their order is part of the test: a step starts from the kind
    /// that the one before it has left.
    /// </summary>
    [Fact]
    public async Task A_tie_goes_through_all_its_kinds_and_who_was_sent_away_stays_away()
    {
        await Enter();
        (string Wish, int Code, string Then)[] steps =
        [
            ("register_new", 0, "FRIEND"), ("accept", RELATIONSHIP_ALREADY_FRIEND, "FRIEND"),
            ("block", RELATIONSHIP_BLOCK_FAILED_ALREADY_FOLLOW, "FRIEND"), ("delete", 0, "FOLLOWED"), ("block", 0, "BLOCK"),
            ("register_new", NOT_FOLLOW_RELATIONSHIP_BLOCKED, "BLOCK"), ("unblock", 0, "NONE"), ("register_new", 0, "FOLLOW"),
        ];
        foreach (var step in steps)
        {
            var reply = await Visitor.Call($"/api/relationship/{step.Wish}_friend_request", new { targetUserId = Eager });
            // The wait lets Eager follow back before the profile is read, so the first wish
            // already shows FRIEND. After the block the same wait leaves the last wish at FOLLOW.
            Clock.Advance(TimeSpan.FromSeconds(30));
            var profile = (await Visitor.Call("/api/profile/get_target_profile_data", new { targetUserId = Eager })).Payload!;
            Assert.Equal(step, (step.Wish, reply.Code, (string)profile["relationshipData"]!["relationship"]!));
            Assert.Equal(0, (int)profile["userData"]!["money"]!);
        }
    }

    [Fact]
    public async Task The_last_place_can_be_taken_and_none_beyond_it()
    {
        await Enter(AccountKind.Veteran);
        Do(call =>
        {
            var relations = new Relations(call);
            // Fixed as an array before the first follow, because IsStranger reads the live
            // relations and would drop a coach once followed.
            var strangers = call.Fellows.Where(IsStranger).ToArray();
            var places = call.User.maxFriend - relations.Followed.Count();
            foreach (var coach in strangers[..places]) relations.Follow(coach);
            Assert.Equal(RELATIONSHIP_FRIEND_MAX, Assert.Throws<Refusal>(() => relations.Follow(strangers[places])).Code);

            places = Relations.MostBlocked - relations.Blocked.Count();
            // Taken from the far end, away from those just followed, who could not be blocked.
            // With 3 places the last three go in and the fourth from the end is refused.
            foreach (var coach in strangers[^places..]) relations.Block(coach.Id);
            Assert.Equal(RELATIONSHIP_BLOCK_MAX, Assert.Throws<Refusal>(() => relations.Block(strangers[^(places + 1)].Id)).Code);

            bool IsStranger(Coach coach) => relations.KindOf(coach.Id) == RelationShipEnum.NONE && !relations.IsBlockedBy(coach.Id);
        });
    }

    [Theory]
    [InlineData(AccountKind.Regular, 12, 8, 5, 0)]
    [InlineData(AccountKind.Veteran, 90, 120, 45, 22)]
    public async Task The_lists_hold_the_kinds_that_are_asked_for(AccountKind player, int followed, int followers, int mutual, int blocked)
    {
        await Enter(player);
        // Friends count on both sides: the regular's 12 followed are 7 one-sided ties and 5
        // friends.
        Assert.Equal((followed, followers, mutual, blocked),
            (await Count("FOLLOW", "FRIEND"), await Count("FOLLOWED", "FRIEND"), await Count("FRIEND"), await Count("BLOCK")));

        var strangers = (await Visitor.Call("/api/relationship/get_recommendation_relationship_data")).Payload!;
        var rows = strangers["friendRelationshipDataRecordList"]!.AsArray();
        Assert.Equal(25, rows.Count(row => (string?)row!["relationship"] == "NONE"));
        Assert.DoesNotContain(rows, row => Do(call => new Relations(call).IsBlockedBy((int)row!["targetUserId"]!)));

        async Task<int> Count(params string[] relationShip) =>
            (int)(await Visitor.Call("/api/relationship/get_relationship_data", new { relationShip })).Payload!["relationshipNum"]!;
    }
}
