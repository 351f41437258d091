/*
 * Fetches the story lines and the guide's short lines for one tutorial id and hands them over as
 * models. GetByTutorialMstId starts the matching Async method as a routine; that one asks
 * TutorialStoryApi, has the factory wrap each record of the answer, and passes the finished list
 * to the callback. Nothing is kept here, so each call sends a new request.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Tutorial;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Tutorial;

// Asked for each time: a newcomer hears these lines once.

public sealed class TutorialStoryMstModelFactory()
    : ModelFactory<TutorialStoryMstModelFactory, TutorialStoryMstRecord, TutorialStoryMstModel>(static row => new(row));

public sealed class TutorialStoryMstModelRepository : ZephanSingleton<TutorialStoryMstModelRepository>
{
    public Routine GetByTutorialMstId(int tutorialMstId, Action<List<TutorialStoryMstModel>> callback) =>
        ZephanCoroutine.Process(AsyncGetByTutorialMstId(tutorialMstId, callback));

    public IEnumerator AsyncGetByTutorialMstId(int tutorialMstId, Action<List<TutorialStoryMstModel>> callback)
    {
        yield return null;
        TutorialStoryApi.GetTutorialStoryMstList(tutorialMstId, answer =>
        {
            // An answer without a list, or no answer at all, becomes an empty list, so the
            // callback never has to deal with null.
            var rows = answer?.tutorialStoryMstList ?? [];
            callback([.. rows.Select(static row => TutorialStoryMstModelFactory.Instance.Create(row))]);
        }, onError: null);
    }
}

public sealed class TutorialMiniStoryMstModelFactory()
    : ModelFactory<TutorialMiniStoryMstModelFactory, TutorialMiniStoryMstRecord, TutorialMiniStoryMstModel>(static row => new(row));

public sealed class TutorialMiniStoryMstModelRepository : ZephanSingleton<TutorialMiniStoryMstModelRepository>
{
    public Routine GetByTutorialMstId(int tutorialMstId, Action<List<TutorialMiniStoryMstModel>> callback) =>
        ZephanCoroutine.Process(AsyncGetByTutorialMstId(tutorialMstId, callback));

    public IEnumerator AsyncGetByTutorialMstId(int tutorialMstId, Action<List<TutorialMiniStoryMstModel>> callback)
    {
        yield return null;
        // The request is yielded, so whoever waits for this routine also waits for the request.
        yield return TutorialStoryApi.GetTutorialMiniStoryMstList(tutorialMstId, answer =>
        {
            var rows = answer?.tutorialMiniStoryMstList ?? [];
            callback([.. rows.Select(static row => TutorialMiniStoryMstModelFactory.Instance.Create(row))]);
        }, onError: null);
    }
}
