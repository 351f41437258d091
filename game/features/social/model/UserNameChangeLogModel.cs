/*
 * Wraps stored name changes in read-only models and hands them out as lists. The repository builds
 * its models through the factory's shared instance, both for its own rows and for rows passed to
 * GetByRecord. Its log query answers from the rows already held and turns to ProfileApi only when
 * there are none.
 */
using System.Collections;
using Duzoru.Data.User;
using Duzoru.Net.Http.Profile;
using LumoCommon.Core.Local;

namespace Duzoru.Model.User;

public sealed class UserNameChangeLogModel(UserNameChangeLogRecord userNameChangeLogRecord)
{
    public int UserNameChangeLogId => userNameChangeLogRecord.userNameChangeLogId;
    public string? FromName => userNameChangeLogRecord.fromName;
    public string? ToName => userNameChangeLogRecord.toName;
    public DateTime CreatedTime => userNameChangeLogRecord.createdTime;
}

public sealed class UserNameChangeLogModelFactory()
    : ModelFactory<UserNameChangeLogModelFactory, UserNameChangeLogRecord, UserNameChangeLogModel>(static row => new(row));

public sealed class UserNameChangeLogModelRepository()
    : ModelRepository<UserNameChangeLogModelRepository, UserNameChangeLogRecord, UserNameChangeLogModel>(
        static row => UserNameChangeLogModelFactory.Instance.Create(row))
{
    public List<UserNameChangeLogModel> GetByRecord(UserNameChangeLogRecord[] records) =>
        [.. records.Select(static row => UserNameChangeLogModelFactory.Instance.Create(row))];

    /// <summary>Asks the server when none is stored. A player who never changed their name has an empty list.</summary>
    [Spare]
    public IEnumerator GetAllUserNameChangeLog(Action<List<UserNameChangeLogModel>> callback, Errors? onError)
    {
        // Zero rows may mean no name changes or a log not fetched yet, so an empty result leads to
        // a request instead of an answer.
        var log = GetAll();
        var isKnown = log.Count > 0;
        // The answer handler reads the rows again and sets isKnown even if the list is still
        // empty, so the callback can receive an empty list. If that handler doesn't run, isKnown
        // stays false and the callback is skipped.
        if (!isKnown) yield return ProfileApi.GetUserNameChangeLogList(_ => (log, isKnown) = (GetAll(), true), onError);
        if (isKnown) callback(log);
    }
}
