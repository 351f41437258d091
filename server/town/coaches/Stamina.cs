using Duzoru.Data.User;
using Duzoru.Net.Common;
using Server.Config;

namespace Server;

/// The caller's stamina. The record holds what she had at `staminaUpdatedTime`; what has come back since is reckoned, as on her screen.
sealed class Stamina(Call call)
{
    static readonly TimeSpan OnePoint = TimeSpan.FromSeconds(GameRules.User.staminaRecoverSec);

    readonly UserDataRecord user = call.User;
    readonly DateTime now = call.Now.DateTime;

    public int Left => user.stamina + Regained;
    public bool IsFull => Left >= user.staminaMax;

    /// A clock that was set back brings none and takes none.
    int Regained => (int)Math.Clamp((now - user.staminaUpdatedTime) / OnePoint, 0, Math.Max(user.staminaMax - user.stamina, 0));

    public void Spend(int points)
    {
        if (points > Left) throw new Refusal(NetErrorCode.QUEST_NOT_POSSESS_STAMINA, "体力が足りません");
        Add(-points);
    }

    /// Also above the maximum. The time towards the next point is kept; at a full gauge it begins now.
    public void Add(int points)
    {
        var regained = Regained;
        var reached = user.staminaUpdatedTime + regained * OnePoint;
        user.staminaUpdatedTime = IsFull && now > reached ? now : reached;
        user.stamina += regained + points;
    }

    public void Fill() => Add(Math.Max(user.staminaMax - Left, 0));
}
