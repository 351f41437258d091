using Duzoru.Data.Mst;
using Server.Config;

namespace Server.Tutorial;

static class TutorialCalls
{
    sealed record Report(int CurrentTutorialMstId);
    sealed record Wanted(int TutorialMstId);
    sealed record Choice(int QiraMemberMstId);
    sealed record Named(string? UserName);

    /// Without a step, it only tells where the player stands.
    [Answers("/api/tutorial/get_next_tutorial_mst_id", Changes = true)]
    static object Next(Call call, Report? report)
    {
        var way = new Way(call);
        return new { nextTutorialMstId = report == null ? way.Step : way.Pass((Step)report.CurrentTutorialMstId) };
    }

    [Answers("/api/tutorial/get_tutorial_story_mst_list")]
    static object Story(Call call, Wanted wanted) =>
        new { tutorialStoryMstList = call.Master.Rows<TutorialStoryMstRecord>().Where(line => line.tutorialMstId == wanted.TutorialMstId) };

    [Answers("/api/tutorial/get_tutorial_mini_story_mst_list")]
    static object MiniStory(Call call, Wanted wanted) => new
    {
        tutorialMiniStoryMstList = call.Master.Rows<TutorialMiniStoryMstRecord>().Where(line => line.tutorialMstId == wanted.TutorialMstId),
    };

    [Answers("/api/tutorial/set_favorite_member", Changes = true)]
    static object SetFavorite(Call call, Choice choice)
    {
        var way = new Way(call);
        if (!call.Master.Rows<QiraMemberMstRecord>().Any(member => member.qiraMemberMstId == choice.QiraMemberMstId && !member.isDeleted))
            return new { success = false, message = "そのメンバーは選べません" };
        // later the player could be in another place already
        if (way.Step == Step.Favorite) way.User.favoriteQiraMember1 = choice.QiraMemberMstId;
        return new { success = true, message = "", tutorialMstId = way.Pass(Step.Favorite), userData = way.User };
    }

    [Answers("/api/tutorial/set_user_name", Changes = true)]
    static object SetName(Call call, Named wish)
    {
        var way = new Way(call);
        var fault = call.FaultOf(wish.UserName, GameRules.User.userNameNum);
        if (fault == TextFault.Forbidden) return new { success = false, message = TypedText.Unfit };
        if (fault != TextFault.None)
            return new { success = false, message = $"名前は1〜{GameRules.User.userNameNum}文字の1行で入力してください" };
        // later a new name has its price and its hours
        if (way.Step == Step.Name) way.User.name = wish.UserName!;
        return new { success = true, message = "", nextTutorialMstId = way.Pass(Step.Name), userData = way.User };
    }

    /// The newest of the favourite's own cards; in its next form if the first draw has brought it, as it always does for しずく. It joins
    /// the player's deck, and so do the best of her first draw, before her first battle. Asked again, it's the same one, and no second.
    [Answers("/api/tutorial/get_tutorial_card_info", Changes = true)]
    static object Gift(Call call)
    {
        var way = new Way(call);
        if (way.Progress.Gift == 0)
        {
            var decks = new Decks.Decks(call);
            var cards = call.Master.Rows<CardMstRecord>().Where(card => card.qira == way.User.favoriteQiraMember1).ToList();
            var gift = cards.Last(card => card.evoLv == 0);
            if (decks.Cards.Box.Cards.Exists(card => card.CardMstId == gift.id)) gift = cards.Last();
            // whoever isn't there yet, or has skipped the tutorial, only sees it
            if (way.Step != Step.Gift) return new { cardMstId = gift.id };
            var card = decks.Cards.Give(gift.id);
            card.IsProtected = true;
            Home.HomeCardCalls.Welcome(call, card.Id);
            decks.FillMain(decks.ForQuests, first: card);
            way.Progress.Gift = gift.id;
        }
        return new { cardMstId = way.Progress.Gift };
    }
}
