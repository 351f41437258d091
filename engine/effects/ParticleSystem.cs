using System.Numerics;

namespace Engine;

public enum ParticleShape { Point, Circle, Ring, Box }

/// <summary>So many particles at once, at a time after the start.</summary>
public sealed class ParticleBurst
{
    [Authored(Optional = true)] public float At;
    [Authored] public int Count;
}

/// <summary>
/// Many small pictures that are born, fly and fade. Lengths are in the object's own units, and so are the pictures: effects
/// are made in the units of canvases and rigs, and stand in the world at a hundredth of that. Directions are degrees, 0 to
/// the right and 90 upwards.
/// </summary>
public sealed partial class ParticleSystem : Renderer, IColored
{
    struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Size, Turn, Spin, Phase;
    }

    static readonly Random random = new(19);

    Particle[] particles = [];
    int count;
    float time, owed;
    int nextBurst;
    Matrix4x4 lastWorld;
    Color color = Color.White;

    [Authored(Optional = true)] public Sprite? Sprite { get; set; }

    /// <summary>Seconds during which new ones are born; again and again when it loops.</summary>
    [Authored(Optional = true)] public float Duration { get; set; } = 1;
    [Authored(Optional = true)] public bool Loop { get; set; }
    [Authored(Optional = true)] public bool PlayOnEnable { get; set; } = true;
    [Authored(Optional = true)] public float StartDelay { get; set; }
    [Authored(Optional = true)] public float PlaybackSpeed { get; set; } = 1;

    /// <summary>A system that loops begins as if it had run for so long.</summary>
    [Authored(Optional = true)] public float Warm { get; set; }

    /// <summary>How many are born in a second, beside the bursts.</summary>
    [Authored(Optional = true)] public float Rate { get; set; }
    [Authored(Optional = true)] public List<ParticleBurst> Bursts { get; private set; } = [];
    [Authored(Optional = true)] public int Most { get; set; } = 300;

    [Authored(Optional = true)] public ParticleShape Shape { get; set; }
    [Authored(Optional = true)] public Vector2 Extent { get; set; }

    [Authored(Optional = true)] public Between Life { get; set; } = new(1);
    [Authored(Optional = true)] public Between Direction { get; set; } = new(0, 360);

    /// <summary>They fly away from the middle instead of in the direction.</summary>
    [Authored(Optional = true)] public bool Outwards { get; set; }
    [Authored(Optional = true)] public Between Speed { get; set; }
    [Authored(Optional = true)] public Vector2 Gravity { get; set; }

    /// <summary>The part of their speed that they lose in a second.</summary>
    [Authored(Optional = true)] public float Drag { get; set; }

    /// <summary>How far they swing from side to side, as petals do.</summary>
    [Authored(Optional = true)] public float Sway { get; set; }

    /// <summary>Of the picture's own size.</summary>
    [Authored(Optional = true)] public Between Size { get; set; } = new(1);
    [Authored(Optional = true)] public Curve SizeOverLife { get; set; } = Curve.One;
    [Authored(Optional = true)] public Gradient ColorOverLife { get; set; } = Gradient.White;
    [Authored(Optional = true)] public Between Turn { get; set; }
    [Authored(Optional = true)] public Between Spin { get; set; }

    /// <summary>How each picture is moved, turned or stretched around its particle's place.</summary>
    public Matrix3x2 Form { get; set; } = Matrix3x2.Identity;

    /// <summary>They point to where they fly.</summary>
    [Authored(Optional = true)] public bool Aligned { get; set; }

    /// <summary>Adds its light to what lies behind.</summary>
    [Authored(Optional = true)] public bool Additive { get; set; }

    /// <summary>Once born, they stay behind when the object moves.</summary>
    [Authored(Optional = true)] public bool LeavesTrail { get; set; }

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { if (color != value) { color = value; Node?.Touch(); } }
    }

    public int Count => count;

    internal Vector2 PlaceOf(int index) => particles[index].Place;

    public bool IsPlaying { get; private set; }

    /// <summary>There are particles, or will be; those of the systems below it count too.</summary>
    public bool IsAliveWithChildren => IsPlaying || count > 0 ||
        Node.Children.Any(static child =>
            child.Active && child.FindAllDown<ParticleSystem>().Any(static system => system.IsPlaying || system.count > 0));

    protected internal override Rect? Bounds => null;

    protected internal override void OnEnabled()
    {
        lastWorld = Node.World3D;
        if (!PlayOnEnable) return;
        Clear();
        Play();
    }

    protected internal override void OnDisabled() => Clear();

    /// <summary>Begins anew; what flies already goes on.</summary>
    public void Play()
    {
        IsPlaying = true;
        time = -StartDelay;
        owed = 0;
        nextBurst = 0;
        if (!Loop) return;
        for (var done = 0f; done < Warm; done += 0.05f) Advance(0.05f);
    }

    /// <summary>No new ones; what flies goes on to its end.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear()
    {
        (IsPlaying, count) = (false, 0);
        Node.Touch();
    }

    public void Emit(int number)
    {
        for (var i = 0; i < number && count < Most; i++)
        {
            if (count == particles.Length) Array.Resize(ref particles, Math.Min(Most, Math.Max(16, count * 2)));
            particles[count++] = Born();
        }
    }

    Particle Born()
    {
        var place = Shape switch
        {
            ParticleShape.Circle => OnCircle(MathF.Sqrt(random.NextSingle())),
            ParticleShape.Ring => OnCircle(1),
            ParticleShape.Box => (new Vector2(random.NextSingle(), random.NextSingle()) - new Vector2(0.5f)) * Extent,
            _ => Vector2.Zero,
        };
        var angle = Outwards && place != Vector2.Zero ? MathF.Atan2(place.Y, place.X) : Direction.Pick(random) * MathF.PI / 180;
        return new Particle
        {
            Place = place,
            Speed = Speed.Pick(random) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)),
            Life = MathF.Max(Life.Pick(random), 0.001f),
            Size = Size.Pick(random),
            Turn = Turn.Pick(random),
            Spin = Spin.Pick(random),
            Phase = random.NextSingle() * MathF.Tau,
        };
    }

    Vector2 OnCircle(float part)
    {
        var angle = random.NextSingle() * MathF.Tau;
        return new Vector2(MathF.Cos(angle) * Extent.X, MathF.Sin(angle) * (Extent.Y == 0 ? Extent.X : Extent.Y)) / 2 * part;
    }
}
