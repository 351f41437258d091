/*
 * Fetches a guild's past event results and wraps each in a model. GetGuildHistoryList asks the
 * server and passes the answer's list through GetByRecord; nothing is stored on the way.
 */
using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Guild;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>A guild's place in a past event.</summary>
public sealed record GuildHistoryModel(GuildHistoryRecord? guildHistoryRecord);

public sealed class GuildHistoryModelFactory : ZephanSingleton<GuildHistoryModelFactory>
{
    public GuildHistoryModel Create(GuildHistoryRecord? guildHistoryRecord) => new(guildHistoryRecord);
}

public sealed class GuildHistoryModelRepository : ZephanSingleton<GuildHistoryModelRepository>
{
    /// <summary>
    /// A null list gives an empty result, so callers need no null check. The order of the records
    /// is kept.
    /// </summary>
    public List<GuildHistoryModel> GetByRecord(IEnumerable<GuildHistoryRecord>? guildHistoryList) =>
        [.. (guildHistoryList ?? []).Select(GuildHistoryModelFactory.Instance.Create)];

    /// <summary>
    /// The callback runs with the finished models, while errors go to onError.
    /// </summary>
    public IEnumerator GetGuildHistoryList(int guildDataId, Action<List<GuildHistoryModel>> callback,
        Errors? onError = null) =>
        FeatureApi.Await<GuildHistoryRes>(done => GuildSettingsApi.GuildHistory(guildDataId, done, onError),
            answer => callback(GetByRecord(answer.guildHistoryList)));
}
