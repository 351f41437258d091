/*
 * Lists the ways a server call can end. A tap posts to a test address whose last part picks the
 * ending, and the answer or the refusal goes to one text. One more row makes the network seem
 * absent before it posts. A move to the login scene is turned back to this gallery, with a message
 * that Initialize writes into the same text.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Net.Common;
using Engine;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Controller.Common;

/// <summary>Makes a call for each way in which calls end, to see what the player sees.</summary>
public sealed class CallGalleryController : ListGalleryController
{
    const float SecondsOffline = 11;

    sealed class Question : AppReqBase
    {
        public string? text { get; set; }
        public int number { get; set; }
    }

    sealed class Answer : AppResBase
    {
        public string? text { get; set; }
        public int number { get; set; }
    }

    sealed record Message(string Text) : BaseInitialData;

    static readonly (string Title, string Call)[] calls =
    [
        ("答えが来る", "echo"),
        ("断られる", "13010"),
        ("待たされる", "20500"),
        ("どうにもならない", "30000"),
        ("新しい版がある", "2000"),
        ("メンテナンス", "2001"),
        ("アカウント停止", "ban:3600"),
        ("ログインが切れた", "401"),
        ("取り次ぎがない", "502"),
        ("線が切れる", "cut"),
    ];

    [Authored] Text outcome = null!;

    /// <summary>
    /// Null or data of another kind clears the text.
    /// </summary>
    public override void Initialize(BaseInitialData data) => outcome.Content = (data as Message)?.Text ?? "";

    /// <summary>Whoever is sent to the title comes back here.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName != nameof(AppDefine.SceneType.Login))
        {
            base.OnTransitionSceneStart(sceneName);
            return;
        }
        Busy.EndSession();
        GoTo(Scene!.Name, new Message("タイトルへ戻された"));
    }

    protected override void OnStarted()
    {
        foreach (var (title, call) in calls) Add(title, () => Post(call));
        Add("電波がない", () =>
        {
            var known = Reachability.Ask;
            // Replaced before the post, so that this very call finds no network. The earlier check
            // returns after 11 seconds.
            Reachability.Ask = static () => false;
            ZephanCoroutine.Process(Wait.Seconds(SecondsOffline), () => Reachability.Ask = known);
            Post("echo");
        });
    }

    void Post(string call)
    {
        // Wipes the outcome of the call before, so that it can't be taken for this one's.
        outcome.Content = "…";
        // First() throws on an empty list, so a refusal has to bring at least one error.
        AppMsgPackDataApi.Post<Question, Answer>("/api/test/" + call, new Question { text = "こだま", number = -7 },
            answer => outcome.Content = string.Create(CultureInfo.InvariantCulture, $"答え: {answer!.text} {answer.number}"),
            errors => outcome.Content = string.Create(CultureInfo.InvariantCulture, $"断り: {errors.First().code}"));
    }
}
