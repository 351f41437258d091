using System.Collections;
using System.Numerics;
using Engine;
using Zephan;

namespace Duzoru.View.Common;

/// <summary>Takes the place of a picture that is on its way, unless it comes at once.</summary>
public sealed class MiniLoadingParts : Component
{
    const float WaitTime = 0.3f, Size = 68;

    bool isFinish;

    /// <summary>What turns.</summary>
    [Authored] Node indicator = null!;

    public void Init()
    {
        isFinish = false;
        indicator.Active = false;
    }

    public void StartLoading()
    {
        isFinish = false;
        // on a routine of the game's: the object may be hidden until its picture is there
        ZephanCoroutine.Process(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Seconds(WaitTime);
            if (!isFinish && indicator.IsAlive()) indicator.Active = true;
        }
    }

    public void EndLoading(Action? callback)
    {
        isFinish = true;
        indicator.Active = false;
        callback?.Invoke();
    }

    /// <param name="factor">Of its usual size.</param>
    public void SetSize(float factor) => indicator.Area!.Size = new Vector2(Size) * factor;

    protected override void OnDestroyed() => isFinish = true;
}
