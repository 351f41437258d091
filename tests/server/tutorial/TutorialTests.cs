/*
 * Leads a newcomer through the whole tutorial with the client's own classes, against a running
 * server. Newcomer logs a new player in and hands her session to the client. The local functions
 * at the end of the test each send one request, and Heard turns its callback into a plain result.
 * The assertions build on each other: each expects the step that the ones before it have reached,
 * so their order can't be changed.
 */
using Duzoru.Data.Card;
using Duzoru.Data.User;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.Card;
using Duzoru.Net.Http.Tutorial;
using LumoCommon.Core.Local;
using Server;
using Server.Tutorial;
using Zephan.Http;
using static Duzoru.Manager.Tutorial.TutorialManager.TutorialType;
using Step = Duzoru.Manager.Tutorial.TutorialManager.TutorialType;

namespace Tests;

/// <summary>
/// The client keeps its user, session and tutorial step in static state. Tests of one collection
/// don't run at the same time, so they can't overwrite each other's.
/// </summary>
[Collection("client")]
public class TutorialTests : Running
{
    [Fact]
    public async Task A_newcomer_is_led_home_and_takes_no_step_twice()
    {
        using var client = await Newcomer();
        var manager = client.Scene.Add("Tutorial").Add<TutorialManager>();
        // The step is static and could still be there from an earlier test in the same process.
        TutorialManager.ResetCurrentTutorialType();
        Step? now = null;

        // The user's data has to be there before the step is asked for, so the second request
        // waits in the callback of the first.
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(_ => manager.GetNowTutorial(step => now = step), null);
        client.Until(() => now != null);
        Assert.Equal(BeforeTutorial, now);

        var agreed = false;
        TutorialApi.AgreeLegalDocument(answer => agreed = answer!.success, null);
        client.Until(() => agreed);
        Assert.Equal((DataDownload, 1), (Now(), UserModelRepository.Instance.GetOwn()!.GameStatus));

        Assert.Equal(WorldStory, Report(DataDownload));
        // A report that arrives twice gets the same answer and doesn't skip a step.
        Assert.Equal(WorldStory, Report(DataDownload));
        // the next start asks the server
        TutorialManager.ResetCurrentTutorialType();
        Assert.Equal(Undefined, TutorialManager.CheckUserDataStatus());
        Assert.Equal(WorldStory, Now());
        Assert.Equal((Gacha, GachaResult, FavoriteSelect), (Report(WorldStory), Report(Gacha), Report(GachaResult)));
        // A tuple is evaluated from left to right: member 31 is refused, 14 is accepted, and only
        // then is the step read.
        Assert.Equal((false, true, ChangeName), (Chosen(member: 31), Chosen(member: 14), Now()));

        // Only blanks, eleven characters, a line break, and a bad word with a tag in it. After all
        // of them the step and the name are unchanged.
        foreach (var wrong in new[] { "　", new('あ', 11), "り\nん", "ばか<b>やろう" }) Assert.False(Named(wrong));
        Assert.Equal((ChangeName, "コーチ"), (Now(), UserModelRepository.Instance.GetOwn()!.Name));
        // who asks for the gift before it is due only sees it
        Assert.DoesNotContain(Gift(), Cards().Select(static card => card.cardMstId));
        Assert.True(Named("りん"));
        Assert.Equal((GetFavoriteCard, "りん"), (Now(), UserModelRepository.Instance.GetOwn()!.Name));
        // what comes twice changes nothing: from now on a new name has its price
        Assert.True(Named("べつの人"));
        // The second name was answered with success, yet the first one stays.
        Assert.Equal("りん", UserModelRepository.Instance.GetOwn()!.Name);

        var gift = Gift();
        // Asking again names the same card, and the line below finds it just once among her cards,
        // already protected.
        Assert.Equal(gift, Gift());
        Assert.True(Assert.Single(Cards(), card => card.cardMstId == gift).isProtect);
        // The member is read from the card's id by dropping the last digit and keeping the two
        // before it: an id that ends in 145 gives 14.
        Assert.Equal((14, 14), (UserModelRepository.Instance.GetOwn()!.FavoriteQiraMember1, gift / 10 % 100));
        Step[] rest = [GetFavoriteCard, MypageSend, QuestPlay1, QuestPlay2, QuestPlay3, QuestFinish, BeginnerMission];
        // Each report must be answered with the step after it in the list, so the answers equal
        // the list without its first entry. ToArray sends the reports in that order.
        Assert.Equal(rest[1..], rest[..^1].Select(Report).ToArray());
        Assert.Equal(MissionClear, Report(BeginnerMission));
        Assert.Equal(NaviConversation, Report(MissionClear));
        Assert.Equal(Finish, Report(NaviConversation));
        // The end of the tutorial must also have reached the client's local database.
        Assert.Equal(10, Rdb.Instance.GetDataSync<UserDataRecord>().Single().gameStatus);

        // whoever agreed to earlier terms is asked again
        Assert.True(Agrees());
        var newcomer = new Call(Server, "/test", null, null).As((int)NubboUserInfo.UserId);
        // One less than she agreed to stands for terms that have changed since. The change is
        // saved, so the client's next question sees it.
        Server.World.Run(() => newcomer.Player.Get<Progress>().AgreedTerms--, true);
        Assert.False(Agrees());

        bool Agrees() => Heard<bool>(heard => LegalDocumentApi.IsAgreeLegalDocument(answer => heard(answer!.isAgree), null));
        Step Now() => Heard<Step>(heard => manager.GetNowTutorial(heard));
        Step Report(Step done) => Heard<Step>(heard => manager.UpdateTutorialStep(done, heard));
        bool Named(string name) => Heard<bool>(heard => TutorialApi.SetUserName(name, answer => heard(answer!.success), null));
        bool Chosen(int member) => Heard<bool>(heard => TutorialApi.SetFavoriteMember(member, answer => heard(answer!.success), null));
        CardDataRecord[] Cards() => Heard<CardDataRecord[]>(heard => CardApi.GetCardDataList(answer => heard(answer!.cardDataList!), null));
        int Gift() => Heard<int>(heard => TutorialApi.GetTutorialCardMstId(answer => heard(answer!.cardMstId), null));

        // Sends the request and keeps the client running until the callback has come. The separate
        // flag is needed because false or 0 may be the answer itself and can't show whether one
        // has arrived.
        T Heard<T>(Action<Action<T>> ask)
        {
            T? told = default;
            var heard = false;
            ask(answer => (told, heard) = (answer, true));
            client.Until(() => heard);
            return told!;
        }
    }

    /// <summary>
    /// The visitor logs in over the wire, and its user and session are then put into the client's
    /// static fields, so the client speaks as the same player. The visitor is disposed on return,
    /// while its session goes on being used.
    /// </summary>
    async Task<ApiClient> Newcomer()
    {
        TakeTables("card", "forbidden_word", "item", "qira_member");
        using var visitor = await new Visitor(Server, "new").Login();
        var client = new ApiClient(Server);
        (NubboUserInfo.UUID, NubboUserInfo.UserId, NubboUserInfo.SessionId) = ("new", (uint)visitor.UserId, visitor.SessionId);
        return client;
    }
}
