/*
 * Shapes of the requests and answers that the tutorial's server calls exchange. Requests derive
 * from AppReqBase and answers from AppResBase; they hold data only, so checks and decisions are
 * left to the callers. Several answers carry the id of the step that follows, so a caller can
 * learn it from the same reply. The answers about the name, the favourite and the legal document
 * report a refusal through success and message.
 */
using Duzoru.Data.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Gacha;

namespace Duzoru.Net.Http.Tutorial;

public static partial class TutorialApi
{
    public sealed class GetNextTutorialMstIdReq : AppReqBase
    {
        public int currentTutorialMstId { get; set; }
    }

    public sealed class GetNextTutorialMstIdRes : AppResBase
    {
        public int nextTutorialMstId { get; set; }
    }

    public sealed class GetTutorialCardInfoRes : AppResBase
    {
        public int cardMstId { get; set; }
    }

    public sealed class GetMissionInfoRes : AppResBase
    {
        public int missionCardMstId { get; set; }
        public int loginBonusCardMstId { get; set; }
        public int targetButtonMissionMstId { get; set; }
    }

    public sealed class SetUserNameReq : AppReqBase
    {
        public string? userName { get; set; }
    }

    public sealed class SetUserNameRes : AppResBase
    {
        /// <summary>
        /// An unset bool is false too, so the naming screen goes on only when this is true and
        /// otherwise asks again.
        /// </summary>
        public bool success { get; set; }
        /// <summary>
        /// Shown to the player as the reason when a name is refused; null becomes an empty text
        /// there.
        /// </summary>
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        public int nextTutorialMstId { get; set; }
    }

    public sealed class SetFavoriteMemberReq : AppReqBase
    {
        public int qiraMemberMstId { get; set; }
    }

    public sealed class SetFavoriteMemberRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }

        /// <summary>The next step, under another name than everywhere else.</summary>
        public int tutorialMstId { get; set; }
    }

    /// <summary>
    /// The draw's answer is nested whole, and the next step stands beside it.
    /// </summary>
    public sealed class TutorialGachaExecRes : AppResBase
    {
        public GachaExecRes? gachaExecRes { get; set; }
        public int nextTutorialMstId { get; set; }
    }

    public sealed class TutorialGachaResultRes : AppResBase
    {
        public GetGachaTopRes? gachaTopRes { get; set; }
        public GachaExecRes? gachaExecRes { get; set; }
    }

    public sealed class AgreeLegalDocumentRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        public int nextTutorialMstId { get; set; }
    }
}
