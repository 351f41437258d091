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
        ("こたえが くる", "echo"),
        ("ことわられる", "13010"),
        ("まってと いわれる", "20500"),
        ("どうにも ならない", "30000"),
        ("あたらしい版がある", "2000"),
        ("メンテナンス", "2001"),
        ("アカウント停止", "ban:3600"),
        ("ログインが きれた", "401"),
        ("とりつぎが ない", "502"),
        ("せんが きれる", "cut"),
    ];

    [Authored] Text outcome = null!;

    public override void Initialize(BaseInitialData data) => outcome.Content = (data as Message)?.Text ?? "";

    /// <summary>Whoever is sent to the title comes back here.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName != nameof(AppDefine.SceneType.Login))
        {
            base.OnTransitionSceneStart(sceneName);
            return;
        }
        AppConfig.ErrorHandler.Abandon();
        OnTransitionSceneStart<CallGalleryController>(Scene!.Name, new Message("タイトルへ もどされた"), null, TransitionTime);
    }

    protected override void OnStarted()
    {
        foreach (var (title, call) in calls) Add(title, () => Post(call));
        Add("でんぱが ない", () =>
        {
            var known = Reachability.Ask;
            Reachability.Ask = static () => false;
            ZephanCoroutine.Process(Wait.Seconds(SecondsOffline), () => Reachability.Ask = known);
            Post("echo");
        });
    }

    void Post(string call)
    {
        outcome.Content = "…";
        AppMsgPackDataApi.Post<Question, Answer>("/api/test/" + call, new Question { text = "こだま", number = -7 },
            answer => outcome.Content = string.Create(CultureInfo.InvariantCulture, $"こたえ: {answer!.text} {answer.number}"),
            errors => outcome.Content = string.Create(CultureInfo.InvariantCulture, $"ことわり: {errors.First().code}"));
    }
}
