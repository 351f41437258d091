/*
 * Fetches what is said in a tutorial step, as full conversations or as short words. Both calls
 * wrap the step's id in the same request type and hand it to AppMsgPackDataApi together with the
 * caller's callback and error handler.
 */
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Tutorial;

/// <summary>What is said in a step of the tutorial.</summary>
public static class TutorialStoryApi
{
    /// <summary>
    /// Serves the short words too, so a field added here is sent to both addresses.
    /// </summary>
    public sealed class GetTutorialStoryMstListReq : AppReqBase
    {
        public int tutorialMstId { get; set; }
    }

    public sealed class GetTutorialStoryMstListRes : AppResBase
    {
        /// <summary>
        /// Can be null, and so can the answer around it; a callback has to check both before it
        /// reads a row.
        /// </summary>
        public TutorialStoryMstRecord[]? tutorialStoryMstList { get; set; }
    }

    public sealed class GetTutorialMiniStoryMstListRes : AppResBase
    {
        public TutorialMiniStoryMstRecord[]? tutorialMiniStoryMstList { get; set; }
    }

    public static INubboAPI GetTutorialStoryMstList(int tutorialMstId, Action<GetTutorialStoryMstListRes?>? callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_tutorial_story_mst_list",
            new GetTutorialStoryMstListReq { tutorialMstId = tutorialMstId }, callback, onError);

    /// <summary>The guide's short words over other screens.</summary>
    public static INubboAPI GetTutorialMiniStoryMstList(int tutorialMstId, Action<GetTutorialMiniStoryMstListRes?>? callback,
        Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_tutorial_mini_story_mst_list",
            new GetTutorialStoryMstListReq { tutorialMstId = tutorialMstId }, callback, onError);
}
