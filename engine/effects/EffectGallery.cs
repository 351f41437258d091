using System.Collections;

namespace Engine;

/// <summary>Plays the effect that each of its cells is named after, over and over, to look at while drawing them.</summary>
public sealed class EffectGallery : Component
{
    [Authored] Node cells = null!;
    [Authored] Node front = null!;

    protected internal override void OnStarted() => Run(Playing());

    IEnumerator Playing()
    {
        while (true)
        {
            foreach (var cell in cells.Children) World.Files.Template(cell.Name + "Effect").Copy(cell.Find("Place"));
            World.Files.Template("ConfettiEffect").Copy(front);
            yield return Wait.Seconds(3);
        }
    }
}
