using System.Collections;
using Duzoru.Net.Http.Tutorial;
using Engine;
using Zephan;

namespace Duzoru.Model.Tutorial;

// Asked for each time: a newcomer hears these lines once.

public sealed class TutorialStoryMstModelRepository : ZephanSingleton<TutorialStoryMstModelRepository>
{
    public Routine GetByTutorialMstId(int tutorialMstId, Action<List<TutorialStoryMstModel>> callback) =>
        ZephanCoroutine.Process(AsyncGetByTutorialMstId(tutorialMstId, callback));

    public IEnumerator AsyncGetByTutorialMstId(int tutorialMstId, Action<List<TutorialStoryMstModel>> callback)
    {
        yield return null;
        TutorialStoryApi.GetTutorialStoryMstList(tutorialMstId, answer => callback([.. (answer?.tutorialStoryMstList ?? []).Select(static row => new TutorialStoryMstModel(row))]), onError: null);
    }
}

public sealed class TutorialMiniStoryMstModelRepository : ZephanSingleton<TutorialMiniStoryMstModelRepository>
{
    public Routine GetByTutorialMstId(int tutorialMstId, Action<List<TutorialMiniStoryMstModel>> callback) =>
        ZephanCoroutine.Process(AsyncGetByTutorialMstId(tutorialMstId, callback));

    public IEnumerator AsyncGetByTutorialMstId(int tutorialMstId, Action<List<TutorialMiniStoryMstModel>> callback)
    {
        yield return null;
        TutorialStoryApi.GetTutorialMiniStoryMstList(tutorialMstId, answer => callback([.. (answer?.tutorialMiniStoryMstList ?? []).Select(static row => new TutorialMiniStoryMstModel(row))]), onError: null);
    }
}
