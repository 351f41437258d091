using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    const int queueMaxNum = 10;

    /// <summary>Nobody comes back to these.</summary>
    protected static readonly string[] noBackSceneList =
        ["test", "TestTransitionBack", "ChangeFavoriteMember", "GachaAnimation", "GachaOnceResult", "GachaTimesResult"];

    /// <summary>What a scene can be entered with; scenes that take something derive their own.</summary>
    public record BaseInitialData;

    /// <param name="initial">What the scene gets when the player comes back to it.</param>
    public sealed record QueueData(string scene, BaseInitialData? initial);

    /// <summary>The scenes that led here, the current one last. Those with a way back of their own change it below.</summary>
    public static List<QueueData> queueDatas => SceneSession.Instance.History;

    static int PlaceBefore => queueDatas.SkipLast(1).ToList().FindLastIndex(static entry => !noBackSceneList.Contains(entry.scene));

    /// <summary>Where the way back leads. Nothing when the game began here.</summary>
    protected static string? SceneBefore => PlaceBefore is >= 0 and var place ? queueDatas[place].scene : null;

    /// <summary>The way back leads past that scene.</summary>
    protected static void ForgetSceneBefore()
    {
        if (PlaceBefore is >= 0 and var place) queueDatas.RemoveRange(place, queueDatas.Count - 1 - place);
    }

    /// <summary>The way back leads to another scene first, which begins anew.</summary>
    protected static void PutSceneBefore(SceneType scene) =>
        queueDatas.Insert(Math.Max(queueDatas.Count - 1, 0), new(scene.ToString(), new()));

    /// <summary>Remembers what this scene shall begin with when the player comes back.</summary>
    public void UpdateQueueData(BaseInitialData data)
    {
        if (queueDatas.LastOrDefault()?.scene == SceneName) UpdateCurrentInitialData(data);
        else queueDatas.Add(new(SceneName, data));
    }

    /// <summary>The same for what may also happen while the player is leaving: it is no place of the next scene's then.</summary>
    protected void KeepPlace(BaseInitialData place)
    {
        if (queueDatas.LastOrDefault()?.scene == SceneName) UpdateCurrentInitialData(place);
    }

    public void UpdateCurrentInitialData(BaseInitialData data)
    {
        if (queueDatas.Count > 0) queueDatas[^1] = queueDatas[^1] with { initial = data };
    }

    public void RemoveLastInitialData()
    {
        if (queueDatas.Count > 0) queueDatas.RemoveAt(queueDatas.Count - 1);
    }

    static void Remember(QueueData entry)
    {
        queueDatas.Add(entry);
        if (queueDatas.Count > queueMaxNum) queueDatas.RemoveRange(0, queueDatas.Count - queueMaxNum);
    }
}
