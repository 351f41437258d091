using Zephan;

namespace Duzoru.Controller.Common;

/// <summary>What outlives every scene, for as long as the game runs.</summary>
sealed class SceneSession : ZephanSingleton<SceneSession>
{
    public BaseController? Controller { get; set; }
    public bool IsLoadCommonScene { get; set; }

    /// <summary>The scenes that lead here, oldest first.</summary>
    public List<BaseController.QueueData> History { get; } = [];
}
