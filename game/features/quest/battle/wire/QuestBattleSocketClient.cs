/*
 * Receives the server's battle pushes and passes them as typed records to whoever has filled the
 * callback slots. The constructor claims the single live place, gets the connection and attaches a
 * handler per push. JSON pushes go straight through Raise; the two packed ones are unpacked and
 * have null influence entries removed first, and the schedule push also loads its situation into
 * QuestBattleDataManager. Close gives the place up.
 */
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Net.Socket.QuestBattle.Response.ResponseDeserializer;
using Engine;
using Zephan;
using Zephan.Reflector;
using static Duzoru.Net.Socket.QuestBattle.QuestBattleSocketServerResponse;

namespace Duzoru.Net.Socket.QuestBattle;

/// <summary>Hears the server's pushes, brings the snapshot up to date, and tells whoever listens.</summary>
public sealed class QuestBattleSocketClient
{
    /// <summary>While another client is live, the new one stays without a connection.</summary>
    public QuestBattleSocketClient(string nameSpace)
    {
        // Leaves Connection null; such a client attaches no handlers, so its slots stay silent.
        if (Instance != null) return;
        Live.Instance.Client = this;
        Connection = ReflectorConnector.Instance.GetConnection(nameSpace);
        Hear(QuestSystemScheduleInfo, OnQuestSystemScheduleInfo);
        // The slot is read inside the lambda, when a message comes, so a listener set after
        // construction is still heard.
        Hear(QuestSystemBattleOuttime, message => Raise(OnSystemBattleOuttime, message));
        Hear(QuestUserAct, OnQuestUserAct);
        Hear(QuestUserRetire, message => Raise(OnUserRetire, message));
        Hear(QuestContinue, message => Raise(OnQuestContinue, message));
        Hear(QuestPrepareTeamBurst, message =>
        {
            Log.Debug("OnQuestPrepareTeamBurst");
            Raise(OnPrepareTeamBurst, message);
        });
    }

    /// <summary>
    /// A client counts as live only while it has a connection; after Close this is null and a new
    /// client may take over.
    /// </summary>
    public static QuestBattleSocketClient? Instance => Live.Instance.Client is { Connection: not null } client ? client : null;

    public ReflectorConnection? Connection { get; private set; }

    /// <summary>
    /// Plain assignment replaces the listeners already there; += keeps them.
    /// </summary>
    public Action<QuestBattleSystemScheduleInfoRes>? OnSystemScheduleInfo { get; set; }
    public Action<QuestBattleSystemBattleOuttimeRes>? OnSystemBattleOuttime { get; set; }
    public Action<QuestBattleUserActRes>? OnUserAct { get; set; }
    public Action<QuestBattleUserRetireRes>? OnUserRetire { get; set; }
    public Action<QuestBattleQuestContinueRes>? OnQuestContinue { get; set; }
    public Action<QuestBattlePrepareTeamBurstRes>? OnPrepareTeamBurst { get; set; }

    public void Close()
    {
        Connection?.Close();
        Connection = null;
    }

    void Hear(QuestBattleSocketServerResponse push, Action<string?> handler) => Connection!.Attach(push.ToServerResponse(), handler);

    static void Raise<T>(Action<T>? slot, string? message) where T : class
    {
        if (BattlePush.Json<T>(message) is { } record) slot?.Invoke(record);
    }

    void OnQuestSystemScheduleInfo(string? message)
    {
        var push = BattlePush.Packed(message, DeserializerFactory.Instance.getQuestBattleSystemScheduleInfoResDeserializer());
        // Without a situation the whole push is dropped, its AI acts and team bursts included.
        if (push?.questSituationHistory is not { } situation) return;
        // Loaded before the listeners are called, so that what they read from the snapshot matches
        // the push.
        QuestBattleDataManager.Instance.LoadSituation(situation);
        CloseGaps(push.systemAiAct);
        push.teamBurstHistory.teamBurstInfluence = [.. push.teamBurstHistory.teamBurstInfluence.Where(record => record != null)];
        OnSystemScheduleInfo?.Invoke(push);
    }

    void OnQuestUserAct(string? message)
    {
        if (BattlePush.Packed(message, DeserializerFactory.Instance.getQuestBattleUserActResDeserializer()) is not { } push) return;
        CloseGaps(push);
        OnUserAct?.Invoke(push);
    }

    /// <summary>The wire allows absent entries in a list; no listener has a use for them.</summary>
    static void CloseGaps(QuestBattleUserActRes acts) => acts.influence = [.. acts.influence.Where(record => record != null)];

    sealed class Live : ZephanSingleton<Live>
    {
        public QuestBattleSocketClient? Client { get; set; }
    }
}
