using Duzoru.Manager.QuestBattle;
using Engine;

namespace Duzoru.View.QuestBattle;

// How a shadow appears, comes apart and turns to stone.
public sealed partial class SkeletonEnemy
{
    const string Shown = "_Disp", Stone = "_Value";

    Material? material;
    Tween? dissolving, stiffening;

    public void SetShaderTransparent() => Set(Shown, 0);

    public void PlayPopShaderEffect(float animationSec) => Dissolve(0, 1, animationSec);

    public void PlayDeadShaderEffect(float animationSec) => Dissolve(1, 0, animationSec);

    /// <param name="to">1 is stone, 0 is alive.</param>
    public Tween TurnToStone(float to, float seconds)
    {
        stiffening?.Stop();
        return stiffening = Tween.Value(material?.GetNumber(Stone) ?? 0, to, seconds, value => Set(Stone, value)).On(this);
    }

    void Dissolve(float from, float to, float seconds)
    {
        dissolving?.Stop();
        Set(Shown, from);
        dissolving = Tween.Value(from, to, seconds, value => Set(Shown, value)).On(this);
    }

    void Set(string number, float value)
    {
        material ??= MakeMaterial();
        material.SetNumber(number, value);
        // the look is worked out for every pixel of every frame: a whole, living shadow does without
        Figure.Material = material.GetNumber(Shown) < 1 || material.GetNumber(Stone) > 0 ? material : null;
    }

    /// <summary>How it comes apart and turns to stone.</summary>
    public static Material MakeMaterial()
    {
        var made = new Material(Look.Find("Dissolve")!);
        var resources = QuestBattleResourceManager.Instance!;
        made.SetTexture("_Noise", resources.EnemyDeadNoiseTexture);
        made.SetOffset("_Noise", new(0, 0.25f));
        made.SetTiling("_Noise", new(0.19f, 0.1f));
        made.SetTexture("_Ggradient", resources.EnemyDeadGradientTexture);
        return made;
    }
}
