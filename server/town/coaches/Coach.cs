using Duzoru.Data.User;
using Server.Rings;

namespace Server;

/// A coach as others see her, whether a player or a fellow. It is a view for one call: keep her id, not this.
abstract class Coach(Call call, int id)
{
    public int Id => id;

    /// Null for a player. Ask only to make a fellow act.
    public virtual Fellow? Fellow => null;

    /// A record of its own, without purse, stamina and settings; her power, appeal card and last access are those of the moment.
    public UserDataRecord User => field ??= Describe();

    /// The number that she gives to others.
    public int PlayerId => Own.playerId;

    public abstract string Name { get; }
    public abstract int Level { get; }
    public abstract int LeaderCardMstId { get; }
    public abstract DateTime LastAccess { get; }
    public abstract bool IsOnline { get; }

    /// The deck that she takes into guild battles, which is also the one on her profile.
    public abstract Lineup Deck { get; }
    public abstract Lineup QuestDeck { get; }

    /// What rules go by. Lists show her record's figure, which adds what her rings have taught her, as her profile does.
    public virtual int Power => Deck.Power;

    public Guild? Guild => new Guilds(call).Of(id);

    /// Her own record, which nobody else may see or change.
    protected abstract UserDataRecord Own { get; }

    int RingPower()
    {
        var bonus = this.RingBonus(call);
        return bonus.attackBonus + bonus.defenceBonus;
    }

    UserDataRecord Describe() => new()
    {
        userId = id,
        playerId = Own.playerId,
        name = Name,
        comment = Own.comment,
        level = Level,
        gameStatus = Own.gameStatus,
        currentCharacterMstId = Own.currentCharacterMstId,
        currentJobMstId = Own.currentJobMstId,
        currentJobRoleType = Own.currentJobRoleType,
        currentCostumeMstId = Own.currentCostumeMstId,
        currentUserTitleMstId = Own.currentUserTitleMstId,
        currentTotalPower = Power + RingPower(),
        leaderCardMstId = LeaderCardMstId,
        favoriteQiraMember1 = Own.favoriteQiraMember1,
        favoriteQiraMember2 = Own.favoriteQiraMember2,
        favoriteQiraMember3 = Own.favoriteQiraMember3,
        deckCost = Own.deckCost,
        maxFriend = Own.maxFriend,
        maxDeckCardNum = Own.maxDeckCardNum,
        maxSubDeckCardNum = Own.maxSubDeckCardNum,
        gvgWin = Own.gvgWin,
        gvgLose = Own.gvgLose,
        gvgDraw = Own.gvgDraw,
        gvgWinning = Own.gvgWinning,
        gvgMaxWinning = Own.gvgMaxWinning,
        isFrontRowChange = Own.isFrontRowChange,
        lastAccessTime = LastAccess,
    };
}
