/*
 * Attaches one handler to each of six server pushes on a reflector connection, and routes what
 * arrives in two steps: first into the battle data held by GvgBattleDataManager and the guild
 * member repository, then to the matching On... callback. A listener therefore finds the held data
 * already up to date when it is called. Sequence changes and user acts touch no held data here and
 * are only passed on. The constructor opens the connection and registers the client as the live
 * one; Close drops the connection, after which Instance is null and a new client can take over.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.Net.Socket.GvgBattle.Response.ResponseDeserializer;
using Engine;
using Zephan;
using Zephan.Reflector;
using static Duzoru.Net.Socket.GvgBattle.GvgBattleSocketServerResponse;

namespace Duzoru.Net.Socket.GvgBattle;

/// <summary>Hears the server's pushes, brings the held battle up to date, and tells whoever listens.</summary>
public sealed class GvgBattleSocketClient
{
    /// <summary>While another client is live, the new one stays without a connection.</summary>
    public GvgBattleSocketClient(string nameSpace)
    {
        // Instance is null for a client whose connection is closed, so only a client that still
        // holds a connection keeps the new one out.
        if (Instance != null) return;
        live = this;
        Open(nameSpace);
    }

    /// <summary>
    /// Worked out at each call from the kept client and its connection, so callers must expect null
    /// before the first client opens and again after Close.
    /// </summary>
    public static GvgBattleSocketClient? Instance => live is { Connection: not null } client ? client : null;

    public ReflectorConnection? Connection { get; private set; }

    public Action<GvgBattleSequenceChangeRes>? OnSequenceChange { get; set; }
    public Action<GvgBattleSystemScheduleInfoRes>? OnSystemScheduleInfo { get; set; }
    public Action<GvgBattleUserActRes>? OnUserAct { get; set; }
    public Action<GvgBattleArtPrepareRes>? OnArtPrepare { get; set; }
    public Action<GvgBattleExitRoomMeRes>? OnExitRoom { get; set; }
    public Action<GvgBattleSystemBattleOuttimeRes>? OnSystemBattleOuttime { get; set; }

    /// <summary>
    /// Returns a reference to the slot that RunningGame keeps, not a copy, which is why the
    /// constructor's assignment to it is seen by every later read.
    /// </summary>
    static ref GvgBattleSocketClient? live => ref RunningGame.Keeps<GvgBattleSocketClient?>();
    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;
    static GvgBattleGuildMemberModelRepository Members => GvgBattleGuildMemberModelRepository.Instance;

    /// <summary>
    /// Does nothing while a connection is held, so the handlers are attached once per connection
    /// and no push is handled twice.
    /// </summary>
    public void Open(string nameSpace)
    {
        if (Connection != null) return;
        Connection = ReflectorConnector.Instance.GetConnection(nameSpace);
        InitCallback();
    }

    public void Close()
    {
        Connection?.Close();
        Connection = null;
        ReflectorConnector.Instance.Close();
    }

    /// <summary>The payload of a packed push, still packed; nothing if it has none.</summary>
    [Spare] public static string? ResponseToString(string text, out string? fromUuid) => BattlePush.PackedPayload(text, out fromUuid);

    /// <summary>
    /// Needs Connection to be set first, as Hear attaches to it without a check. The lambdas read
    /// the On... properties when a push arrives, so listeners may be set or swapped after the
    /// connection is open.
    /// </summary>
    void InitCallback()
    {
        var readers = DeserializerFactory.Instance;
        Hear<GvgBattleSequenceChangeRes>(GvgSequenceChange, push => OnSequenceChange?.Invoke(push));
        Hear(GvgSystemScheduleInfo, OnGvgSystemScheduleInfo, readers.getGvgBattleSystemScheduleInfoResDeserializer());
        Hear<GvgBattleSystemBattleOuttimeRes>(GvgSystemBattleOuttime, OnGvgSystemBattleOuttime);
        Hear(GvgUserAct, push => OnUserAct?.Invoke(push), readers.getGvgBattleUserActResDeserializer());
        Hear(GvgArtPrepare, OnGvgArtPrepare, readers.getGvgBattleArtPrepareResDeserializer());
        Hear<GvgBattleExitRoomMeRes>(GvgExitRoom, push =>
        {
            // A user the repository doesn't know is skipped, but the listener still hears of the
            // exit.
            Members.FindByUserId(push.userId)?.ExitRoom();
            OnExitRoom?.Invoke(push);
        });
    }

    /// <param name="packed">Nothing for a push that travels as JSON.</param>
    void Hear<T>(GvgBattleSocketServerResponse name, Action<T> handler, Deserializer<T>? packed = null) where T : class =>
        Connection!.Attach(name.ToServerResponse(), message =>
        {
            // Picks the reader by whether a deserializer was given. A message that yields no
            // object is dropped here, so handlers never see null.
            if ((packed == null ? BattlePush.Json<T>(message) : BattlePush.Packed(message, packed)) is { } push) handler(push);
        });

    /// <summary>
    /// A push without a situation leaves the held battle as it is, yet the listener is still
    /// called.
    /// </summary>
    void OnGvgSystemScheduleInfo(GvgBattleSystemScheduleInfoRes push)
    {
        if (push.gvgSituationHistory is { } situation)
        {
            // Walks the held arts, not the told ones: an art the situation leaves out gets null,
            // and one that isn't held yet is not added. Only OnGvgArtPrepare adds arts.
            foreach (var art in Held.gvgBattleArt)
                art.LoadSituation(situation.art?.FirstOrDefault(told => told?.guildDataId == art.guildDataId));
            // Replaced outright, so a situation without a siege sets the held one to null, unlike
            // the members and guilds below, which keep their values when nothing is told.
            Held.gvgBattleSiege = situation.siege;
            UpdateGvg(situation.gvgData);
            UpdateGeneral(situation.general);
            UpdateGuildMember(situation.member);
            UpdateGuild(situation.guild);
        }
        OnSystemScheduleInfo?.Invoke(push);
    }

    static void UpdateGvg(GvgBattleSituationGvgData? told) => Held.gvgBattle?.LoadSituation(told);

    static void UpdateGeneral(GvgBattleSituationGeneralData? told) => Held.gvgBattleGeneral?.LoadSituation(told);

    /// <summary>
    /// Matches by userId. Without an array nothing changes; a held member missing from it keeps the
    /// old values and leaves a warning, and told members that aren't held are ignored.
    /// </summary>
    static void UpdateGuildMember(GvgBattleSituationGuildMemberData[]? all)
    {
        if (all == null) return;
        foreach (var member in Held.gvgBattleGuildMember ?? [])
        {
            if (Array.Find(all, told => told?.userId == member.userId) is { } told) member.LoadSituation(told);
            else Log.Warning("situation guildmember data was wrong");
        }
    }

    static void UpdateGuild(GvgBattleSituationGuildData[]? all)
    {
        if (all == null) return;
        foreach (var guild in Held.gvgBattleGuild ?? [])
        {
            if (Array.Find(all, told => told?.guildDataId == guild.guildDataId) is { } told) guild.LoadSituation(told);
            else Log.Warning("situation guild data was wrong");
        }
    }

    /// <summary>
    /// Only the Close status changes held data: the clock is set to its limit and the battle is
    /// marked finished, before the listener hears of it. Other statuses are just passed on.
    /// </summary>
    void OnGvgSystemBattleOuttime(GvgBattleSystemBattleOuttimeRes push)
    {
        if (push.status == (int)GvgBattleSystemBattleOuttimeStatus.Close)
        {
            if (Held.gvgBattleGeneral is { } general) general.time = general.timeLimit;
            Held.gvgBattle?.isGvgFinished = true;
        }
        OnSystemBattleOuttime?.Invoke(push);
    }

    void OnGvgArtPrepare(GvgBattleArtPrepareRes push)
    {
        foreach (var influence in push.artInfluence)
        {
            // Looked up afresh for each influence, so a second influence on the same guildDataId
            // in one push finds the art that the first one added.
            var art = Held.gvgBattleArt.Find(art => art.guildDataId == influence.guildDataId);
            if (art == null) Held.gvgBattleArt.Add(art = new() { guildDataId = influence.guildDataId });
            art.LoadInfluence(influence);
            // An actor who isn't among the members is skipped, but the art has taken the influence
            // by then.
            Members.FindByUserId(influence.actionUserId)?.Affect(influence.receivedUserId, influence.actionFlag, influence.actionValue);
        }
        OnArtPrepare?.Invoke(push);
    }
}
