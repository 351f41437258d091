using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Card;

namespace Server.Quest;

/// The people around the caller, as far as quests care: whom she follows, who is in her guild, and all the others.
sealed class Company(Call call)
{
    readonly Guild? guild = new Guilds(call).Own;
    readonly Social.Relations relations = new(call);

    /// Fellows, like the two lists below, and never the blocked.
    public IReadOnlyList<Coach> Followed => field ??= [.. Fellows.Where(coach => Follows(coach.Id))];
    public IReadOnlyList<Coach> GuildMates => field ??= [.. Fellows.Where(coach => IsGuildMate(coach.Id))];
    public IReadOnlyList<Coach> Strangers => field ??= [.. Fellows.Where(coach => !Follows(coach.Id) && !IsGuildMate(coach.Id))];

    /// Those whom the caller can name as her helpers.
    public IEnumerable<Coach> Candidates => call.Everybody.Where(coach => coach.Id != call.UserId && !IsBlocked(coach.Id))
        .Where(coach => Follows(coach.Id) || IsFollower(coach.Id) || IsGuildMate(coach.Id));

    IReadOnlyList<Coach> Fellows => field ??= [.. call.Fellows.Where(coach => !IsBlocked(coach.Id))];

    public bool Follows(int id) => relations.Follows(id);
    public bool IsFollower(int id) => relations.IsFollowedBy(id);
    public bool IsBlocked(int id) => relations.Blocks(id) || relations.IsBlockedBy(id);

    public bool IsGuildMate(int id) => guild?.Member(id) != null;

    /// A coach as the lists of helpers and of partners show her.
    public FriendListRecord Describe(Coach coach)
    {
        var (user, deck) = (coach.User, coach.Deck);
        var attributes = deck.MainKinds.ToLookup(kind => (CardAttribute)kind.atr);
        return new()
        {
            userId = coach.Id,
            name = coach.Name,
            level = coach.Level,
            characterMstId = user.currentCharacterMstId,
            costumeMstId = user.currentCostumeMstId,
            favoriteQiraMemberMstId = user.favoriteQiraMember1,
            leaderCardMstId = coach.LeaderCardMstId,
            jobRoleType = user.currentJobRoleType,
            totalPower = coach.User.currentTotalPower,
            totalAttack = deck.Attack,
            totalDefence = deck.Defence,
            fireCardNum = attributes[CardAttribute.Fire].Count(),
            waterCardNum = attributes[CardAttribute.Water].Count(),
            windCardNum = attributes[CardAttribute.Wind].Count(),
            lastAccessTime = user.lastAccessTime,
            isGuild = IsGuildMate(coach.Id),
            relationship = IsBlocked(coach.Id) ? "BLOCK"
                : Follows(coach.Id) ? IsFollower(coach.Id) ? "FRIEND" : "FOLLOW"
                : IsFollower(coach.Id) ? "FOLLOWED" : "NONE",
        };
    }
}
