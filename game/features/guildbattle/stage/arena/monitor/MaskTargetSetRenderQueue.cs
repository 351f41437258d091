using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>Gives all its children their turn in drawing: so a notice covers a group combo, whichever came first.</summary>
public sealed class MaskTargetSetRenderQueue : Component
{
    /// <summary>One for each renderer of a child.</summary>
    [Authored(Optional = true)] int[] queues = [1000];

    public void Validate() => SetQueues();

    public void SetQueues()
    {
        foreach (var child in Node.Children)
            foreach (var (renderer, queue) in child.GetAll<Renderer>().Zip(queues)) renderer.Order = queue;
    }

    protected override void OnCreated() => SetQueues();
}
