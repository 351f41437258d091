using Duzoru.Development.View;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    public void ViewDebugTool() => Scene!.Find<DebugParts>()?.SetView();

    /// <summary>Enters this scene anew, with what it began with; the way back stays the same.</summary>
    public void ReloadScene()
    {
        var data = queueDatas.LastOrDefault() is { } last && last.scene == SceneName ? last.initial : null;
        Leave(SceneName, _ => TransitionSequence(new(SceneName, data), 0, isRecorded: false, () => HandOver<BaseController>(data)));
    }
}
