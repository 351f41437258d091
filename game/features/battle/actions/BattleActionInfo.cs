using System.Reflection;

namespace Duzoru.View.Battle;

/// <summary>Stands at a kind of action: the owner's routine that plays it, and the seconds after which that is cut off.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BattleActionInfo(string processName, float limitTime) : Attribute
{
    public string ProcessName { get; } = processName;
    public float LimitTime { get; } = limitTime;

    [Spare] public static string ToProcessName(Enum id) => Of(id)?.ProcessName ?? "";

    internal static BattleActionInfo? Of(Enum id) => id.GetType().GetField(id.ToString())?.GetCustomAttribute<BattleActionInfo>();
}

/// <summary>An action that waits for its turn.</summary>
public sealed record BattleActionEntryParam(Enum ActionIdent, int TargetUserSideId, int TargetUserId, object[] Args, Action? Callback);

/// <summary>What the routine of an action is given.</summary>
public sealed record BattleActionExecParam(Enum ActionIdent, int TargetUserSideId, int TargetUserId, object[] Args);
