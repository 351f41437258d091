using Duzoru.Data.User;
using Duzoru.Manager.Tutorial;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Tutorial;

public static class TutorialApi
{
    public sealed class GetNextTutorialMstIdRes : AppResBase
    {
        public int nextTutorialMstId { get; set; }
    }

    public sealed class AgreeLegalDocumentRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        public int nextTutorialMstId { get; set; }
    }

    /// <summary>Where the player stands.</summary>
    public static INubboAPI GetNextTutorialMstId(Action<GetNextTutorialMstIdRes?> callback, Action<IEnumerable<NubboResError>>? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_next_tutorial_mst_id", callback, onError, isWithoutMask: true);

    /// <summary>A refused agreement changes nothing here.</summary>
    public static INubboAPI AgreeLegalDocument(Action<AgreeLegalDocumentRes?> callback, Action<IEnumerable<NubboResError>>? onError) =>
        AppMsgPackDataApi.Post<AgreeLegalDocumentRes>("/api/tutorial/agree_legal_document", answer =>
        {
            if (answer is { success: true, userData: not null })
            {
                Rdb.Instance.DeleteAll<UserDataRecord>();
                Rdb.Instance.RegistrationDataAtLocalDB(answer);
                TutorialManager.Instance?.AgreeLegalDocument((TutorialManager.TutorialType)answer.nextTutorialMstId);
            }
            callback(answer);
        }, onError);
}
