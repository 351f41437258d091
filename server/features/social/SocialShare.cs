using Duzoru.Data.User;
using Server.User;

namespace Server.Social;

/// Whom the prepared accounts follow and block, and who follows them.
static class SocialShare
{
    /// Not the order of the ids, or of the levels: lists should have something to sort.
    const int Stride = 37;

    [Prepares(Stage.Company)]
    static void Befriend(Call call, Account account)
    {
        var (followed, followers, mutual, blocked) =
            account.Pick(regular: (12, 8, 5, 0), veteran: (90, 120, 45, 22), leader: (call.User.maxFriend, 60, 40, 0));
        var ties = call.World.Shared<Ties>();
        var me = call.UserId;
        var all = Town.Of(call.Master).Fellows;

        // guild mates come first, so that the coach blocks none of them
        var guild = new Guilds(call).Own;
        int[] ids = [.. all.Select((_, i) => all[i * Stride % all.Count].Id).Distinct().OrderBy(id => guild?.Member(id) == null)];
        var strangers = ids[(followed + followers - mutual)..];
        ties.Follows.AddRange(ids[..followed].Select((id, i) => new Ties.Tie(me, id, Some(i, followed))));
        ties.Follows.AddRange(ids.Skip(followed - mutual).Take(followers).Select((id, i) => new Ties.Tie(id, me, Some(i, followers))));
        foreach (var (i, id) in strangers[..blocked].Index()) new Relations(call.At(Some(i, blocked))).Block(id);
        if (account.IsRegular) ties.Blocks.Add(new(strangers[0], me, account.Began));
        foreach (var id in ids[..followed]) call.Announce(Deed.Followed, id);

        DateTime Some(int nth, int of) => account.Began + (account.Now.AddDays(-2) - account.Began) * nth / of;
    }

    [Prepares(Stage.Company)]
    static void Rename(Call call, Account account)
    {
        if (!account.IsVeteran) return;
        string[] names = ["コーチ", "ときわ見習い", "森のときわ", call.User.name!];
        call.Player.Get<NameChanges>().Log.AddRange(names.Zip(names.Skip(1)).Select((change, i) => new UserNameChangeLogRecord
        {
            userNameChangeLogId = i + 1,
            fromName = change.First,
            toName = change.Second,
            createdTime = account.Began.AddDays(30 + i * 200),
        }));
    }
}
