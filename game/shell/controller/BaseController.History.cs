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

    /// <summary>The scenes that led here, the current one last. Scenes with ways back of their own change it.</summary>
    public static List<QueueData> queueDatas => SceneSession.Instance.History;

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
