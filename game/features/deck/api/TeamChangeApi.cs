using Duzoru.Data.PresentBox;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Deck;
using Zephan.Http;

namespace Duzoru.Net.Http.TeamChange;

/// <summary>Has the server fill the sub decks of every deck anew, for the teams as they are now.</summary>
public static class TeamChangeApi
{
    public const string UpdateAllSubDeckUrl = "/api/team_change/update_all_sub_deck";

    public sealed class UpdateAllSubDeckRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        public PresentBoxValue? presentBoxValue { get; set; }
    }

    public static INubboAPI UpdateAllSubDeck(Action<UpdateAllSubDeckRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(UpdateAllSubDeckUrl,
            DeckApi.AfterStoring([.. DeckApi.WithCards, typeof(UserDataRecord)], DeckApi.StoreAll, callback), onError);
}
