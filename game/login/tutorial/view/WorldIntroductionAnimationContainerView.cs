using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;

namespace Duzoru.View.Tutorial;

/// <summary>Tells the scene that the animation on its object has come to its end.</summary>
public sealed class WorldIntroductionAnimationContainerView : Component
{
    public void OnStateExit(StateInfo state, int layer) => BaseController.Tell<ISkipEventHandler>(static scene => scene.OnSkip());

    protected override void OnCreated() => Get<Animator>()?.Exited.Add(state => OnStateExit(state, 0));
}
