using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Duzoru.Net.Common;
using LumoCommon.Util;
using Zephan.Reflector;

namespace Duzoru.Net.Socket.Battle;

/// <summary>A battle's room on the relay: it sends what the player wants to do, and shares with the others whom she aims at.</summary>
public abstract class BattleReflectorRoom : LumoReflectorRoom
{
    readonly string sharedTarget;

    /// <param name="sharedTarget">The relay's name for the event that tells of a target.</param>
    protected BattleReflectorRoom(string ns, string id, ReflectorConnection con, string sharedTarget) : base(ns, id, con)
    {
        this.sharedTarget = sharedTarget;
        con.Attach(sharedTarget, OnTargetShared);
    }

    /// <summary>The answer comes like a change.</summary>
    public void GetSharedFromUser(int userId) => GetSharedStorage(sharedTarget, Key(userId));

    public override void Dispose()
    {
        Connection.Detach(sharedTarget, OnTargetShared);
        base.Dispose();
    }

    protected abstract void OnTargetShared(string? message);

    protected void ShareTarget<T>(int userId, T target) => SetSharedStorage(sharedTarget, Key(userId), JsonSerializer.Serialize(target));

    /// <param name="query">Names and values in turn.</param>
    protected void Emit(string url, object[] query) =>
        EmitServer(url + (query.Length > 0 ? "?" + StringUtil.GetUrlParam(query) : ""), JsonValue.Create(""));

    static string Key(int userId) => userId.ToString(CultureInfo.InvariantCulture);
}
