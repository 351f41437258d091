/*
 * Shows the name of the scene being played, looked up again each second while the component is
 * enabled. The lasting scene and Common are passed over; if no other is loaded, the last name
 * stays.
 */
using System.Collections;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Development.View;

public sealed class DebugSceneNameText : Component
{
    [Authored] Text sceneNameText = null!;

    protected override void OnEnabled() => Run(Watch());
    protected override void OnDisabled() => StopRoutines();

    IEnumerator Watch()
    {
        while (true)
        {
            var played = World.Scenes.FirstOrDefault(scene => scene != World.Lasting && scene.Name != nameof(SceneType.Common));
            if (played != null) sceneNameText.Content = played.Name;
            yield return Wait.Seconds(1);
        }
    }
}
