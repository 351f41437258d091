using Engine;

namespace Duzoru.View.Guild;

/// <summary>The lanterns along a hall's eaves: one for each place in the guild, lit where a member has it.</summary>
public sealed class GuildLanterns : Component
{
    const float Gap = 0.05f, Kindling = 0.3f;

    readonly List<Group> flames = [];
    List<Tween> kindling = [];

    [Authored] Node lantern = null!;

    /// <summary>One after the other, as if somebody walked along with a taper.</summary>
    public void Light(int members, int places)
    {
        while (flames.Count < places) flames.Add(lantern.Copy(Node).FindDown<Group>()!);
        kindling.ForEach(static tween => tween.Stop());
        flames.ForEach(static flame => flame.Alpha = 0);
        kindling = [.. flames.Take(members).Select(static (flame, place) => flame.FadeTo(1, Kindling).Delay(place * Gap))];
    }
}
