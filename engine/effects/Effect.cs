using System.Collections;

namespace Engine;

/// <summary>
/// The root of an effect: particle systems, pictures and clips that play together. Whoever started it asks
/// <see cref="IsOver"/>, which also holds for one that has gone or never came.
/// </summary>
public sealed class Effect : Component
{
    readonly List<ParticleSystem> systems = [];

    /// <summary>Objects of which a number shows one: 1 the first. Without numbers all are shown.</summary>
    [Authored(Optional = true)] List<Node?> variants = [];

    /// <summary>Seconds it lasts; 0 until its last particle has gone.</summary>
    [Authored(Optional = true)] public float Length { get; set; }

    [Authored(Optional = true)] public bool PlayOnEnable { get; set; } = true;

    /// <summary>Goes away by itself at its end.</summary>
    [Authored(Optional = true)] public bool AutoDestroy { get; set; } = true;

    Routine? playing;

    public bool IsPlaying => playing is { Ended: false };

    public static bool IsOver(Effect? effect) => !effect.IsAlive() || !effect.IsPlaying;

    protected internal override void OnEnabled()
    {
        if (PlayOnEnable) Play();
    }

    /// <param name="variant">0 for none in particular.</param>
    public void Play(int variant = 0)
    {
        playing?.Stop();
        if (variant > 0)
            for (var i = 0; i < variants.Count; i++)
                if (variants[i] is { } node) node.Active = i == variant - 1;
        systems.Clear();
        systems.AddRange(Node.FindAllDown<ParticleSystem>());
        foreach (var system in systems)
            if (!system.IsPlaying) system.Play();
        playing = Run(Playing());
    }

    IEnumerator Playing()
    {
        if (Length > 0) yield return Wait.Seconds(Length);
        else
            do yield return null;
            while (systems.Exists(static system => system.IsAlive() && (system.IsPlaying || system.Count > 0)));
        if (AutoDestroy) Node.Destroy();
    }
}
