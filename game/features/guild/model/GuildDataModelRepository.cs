/*
 * Turns guild records from the server or from Kvs into models through the factory. The getters
 * without a callback read the store at once: one pair of entries for the guild looked at last,
 * another entry for the player's own guild with its time. The others return a routine that waits
 * for one request and then calls back, mostly by way of Await. Lists pass through GetByRecord,
 * while creating and setting hand on the server's answer as it is. Fetching the player's own guild
 * has a second wait, for the player.
 */
using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Model.User;
using Duzoru.Net.Http.Guild;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Model.Guild;

/// <summary>
/// Guilds from the server and from the store. Whatever asks the server is a routine for the caller to run: it ends in its
/// callback or in its error handler, and a caller who has gone meanwhile hears nothing of a success.
/// </summary>
public sealed class GuildDataModelRepository : ZephanSingleton<GuildDataModelRepository>
{
    static GuildDataModelFactory Factory => GuildDataModelFactory.Instance;

    /// <summary>The guild that was looked at last, which needn't be the player's.</summary>
    public GuildDataModel? GetGuildDataModelFromKvs() =>
        Factory.Create(Kvs.Instance.GetDataSync<GuildDataValue>(), Kvs.Instance.GetDataSync<GuildOwnDataValue>());

    /// <summary>
    /// Leaves out the time, but the model was still built with it. If the entry was cached
    /// yesterday, GvgTimeTypeToday therefore no longer takes the battle time from before a change.
    /// </summary>
    public GuildDataModel? GetOwnGuildDataModelFromCache() => GetOwnFromCache().Guild;

    /// <summary>The player's guild as it was told last, and when that was.</summary>
    public (GuildDataModel? Guild, DateTime Since) GetOwnFromCache() => Kvs.Instance.GetDataSync<OwnGuildDataValue>() is { } kept
        ? (Factory.Create(kept.guildData, kept.guildOwnData, kept.cachedTime), kept.cachedTime)
        : (null, DateTime.MinValue);

    /// <summary>
    /// A null list gives an empty one. The factory returns null for a null record and OfType drops
    /// it, so a guild, a null and a guild give two models in the same order. No own data is passed,
    /// so IsOwnGuild and IsFirstJoin are false on these models, whoever the player is.
    /// </summary>
    public List<GuildDataModel> GetByRecord(IEnumerable<GuildDataValue?>? guildDataList) =>
        [.. (guildDataList ?? []).Select(static guild => Factory.Create(guild, null)).OfType<GuildDataModel>()];

    /// <summary>Asks the server for the player's guild; the player comes with it.</summary>
    public IEnumerator GetGuildDataModel(Action<GuildDataModel?> callback, Action<UserModel>? userCallback, Errors? onError,
        bool isSetKvs = true, bool isBackgroundConnection = false)
    {
        // Set by the request's callback while the routine waits. If it is still null afterwards,
        // there was no answer to work with, and the routine ends without calling either callback.
        GuildDataRes? answer = null;
        yield return GuildApi.GetGuildData(res => answer = res, onError, isSetKvs, isBackgroundConnection);
        if (answer == null) yield break;

        // Fetched before any callback runs, so the guild's callback also waits for a possible
        // download of the player. Where the answer has no own data, the comparisons with true turn
        // the missing flags into false.
        UserModel? player = null;
        yield return UserModelRepository.Instance.GetOwnWithGuildDataFromCacheOrDownload(answer.guildOwnData?.isInvitationRequest == true,
            answer.guildOwnData?.isJoinRequest == true, answer.myGuildUserConfigData, user => player = user);
        // The guild comes first, and is null for a player without one.
        callback(Factory.Create(answer.guildData, answer.guildOwnData));
        // Skipped when no player came, so a caller mustn't count on the second callback following
        // the first.
        if (player != null) userCallback?.Invoke(player);
    }

    /// <summary>
    /// Fetches a guild by its id. Unlike the overload above, it doesn't wait for the player:
    /// GetOwnWithGuildData supplies one in the same step, and userCallback gets the result even if
    /// it is null.
    /// </summary>
    public IEnumerator GetGuildDataModel(int guildDataId, Action<GuildDataModel?> guildCallback, Action<UserModel?>? userCallback,
        Errors? onError, bool isSetKvs = true, bool isBackgroundConnection = false) =>
        Await<GuildDataRes>(done => GuildApi.GetGuildData(guildDataId, done, onError, isSetKvs, isBackgroundConnection), answer =>
        {
            var own = answer.guildOwnData;
            guildCallback(Factory.Create(answer.guildData, own));
            // Without own data both flags count as false.
            var (isInvited, hasApplied) = (own?.isInvitationRequest == true, own?.isJoinRequest == true);
            userCallback?.Invoke(UserModelRepository.Instance.GetOwnWithGuildData(isInvited, hasApplied, answer.myGuildUserConfigData));
        });

    [Spare]
    public IEnumerator GetUserJoinRequestList(Action<List<GuildDataModel>> callback, Errors? onError = null) =>
        Await<UserJoinRequestListRes>(done => GuildApi.UserJoinRequestList(done, onError),
            answer => callback(GetByRecord(answer.guildDataList)));

    /// <summary>
    /// The answer's type is spelled out because it can't be inferred from the two lambdas; the
    /// searches below get it from what Found returns.
    /// </summary>
    public IEnumerator GetInvitationGuildList(Action<List<GuildDataModel>> callback, Errors? onError) =>
        Await<InvitationGuildListRes>(done => GuildInvitationApi.InvitationGuildList(done, onError),
            answer => callback(GetByRecord(answer.invitationGuildList)));

    /// <summary>
    /// Await supplies done, which the request calls with its answer; that answer then goes to the
    /// function Found has built.
    /// </summary>
    public IEnumerator GetGuildSearch(string guildName, Action<List<GuildDataModel>> callback, Errors? onError) =>
        Await(done => GuildSearchApi.GuildSearch(guildName, done, onError), Found(callback));

    /// <summary>
    /// Searches by conditions instead of by name. The numbers go to the server's call as they are,
    /// with no check or conversion here.
    /// </summary>
    public IEnumerator GetGuildSearch(int[] gvgTimeType, int subscriptionStyleType, int subscriptionGvgJoinType, int favoriteQiraMember,
        Action<List<GuildDataModel>> callback, Errors? onError = null) =>
        Await(done => GuildSearchApi.GuildSearch(gvgTimeType, subscriptionStyleType, subscriptionGvgJoinType, favoriteQiraMember,
            done, onError), Found(callback));

    public IEnumerator GetGuildRecommendSearch(Action<List<GuildDataModel>> callback, Errors? onError = null) =>
        Await(done => GuildSearchApi.GuildRecommendSearch(done, onError), Found(callback));

    /// <summary>
    /// The caller gets the server's answer and not a model, and nothing is stored by this method
    /// itself.
    /// </summary>
    public IEnumerator CreateGuild(string guildName, string guildDescription, Action<CreateGuildRes> callback, Errors? onError) =>
        Await(done => GuildApi.CreateGuild(guildName, guildDescription, done, onError), callback);

    public IEnumerator SettingGuildTactics(string tacticsDescription, Action<SetGuildTacticsRes> callback, Errors? onError) =>
        Await(done => GuildSettingsApi.SetGuildTactics(tacticsDescription, done, onError), callback);

    /// <summary>
    /// The battle times and action types are arrays here, while GuildConfigDataModel gives each as
    /// a single number, so its values can't be passed straight in.
    /// </summary>
    public IEnumerator SetGuildUserConfig(int[] rearguardGvgTimeType, int invitationGvgJoinType, int invitationGuildRankType,
        int[] invitationActionType, bool isInvitationSearch, bool isFrontRowChange,
        Action<SetGuildUserConfigRes> callback, Errors? onError) =>
        Await(done => GuildSettingsApi.SetGuildUserConfig(rearguardGvgTimeType, invitationGvgJoinType, invitationGuildRankType,
            invitationActionType, isInvitationSearch, isFrontRowChange, done, onError), callback);

    /// <summary>
    /// Shared by the three searches, which get the same type of answer. Calling it only builds the
    /// function; the list is made when the answer arrives.
    /// </summary>
    Action<GuildSearchRes> Found(Action<List<GuildDataModel>> callback) => answer => callback(GetByRecord(answer.guildDataList));
}
