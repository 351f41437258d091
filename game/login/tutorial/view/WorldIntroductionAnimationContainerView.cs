using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;

namespace Duzoru.View.Tutorial;

/// <summary>Tells the scene that the animation on its object has come to its end.</summary>
public sealed class WorldIntroductionAnimationContainerView : Component
{
    protected override void OnCreated() =>
        Get<Animator>()?.Exited.Add(static _ => BaseController.Tell<ISkipEventHandler>(static scene => scene.OnSkip()));
}
