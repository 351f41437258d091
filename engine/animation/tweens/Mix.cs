using System.Numerics;

namespace Engine;

/// <summary>What a tween has to know of the values it runs between.</summary>
abstract class Mix<T>
{
    /// <summary>The value at a part of the way, which may lie before or beyond both.</summary>
    public abstract T At(T from, T to, float part);

    public abstract T Add(T a, T b);

    /// <summary>Rounded to whole units.</summary>
    public abstract T Whole(T value);
}

static class Mix
{
    public static readonly Mix<float> Float = new Floats();
    public static readonly Mix<int> Int = new Ints();
    public static readonly Mix<Vector2> Vector2 = new Vectors2();
    public static readonly Mix<Vector3> Vector3 = new Vectors3();
    public static readonly Mix<Color> Color = new Colors();

    /// <summary>Nothing for types that have no values in between.</summary>
    public static Mix<T>? Of<T>() => (object)default(T)! switch
    {
        float => (Mix<T>)(object)Float,
        int => (Mix<T>)(object)Int,
        System.Numerics.Vector2 => (Mix<T>)(object)Vector2,
        System.Numerics.Vector3 => (Mix<T>)(object)Vector3,
        Engine.Color => (Mix<T>)(object)Color,
        _ => null,
    };

    sealed class Floats : Mix<float>
    {
        // not from + (to - from) * part: a whole way has to end exactly at its end
        public override float At(float from, float to, float part) => from * (1 - part) + to * part;
        public override float Add(float a, float b) => a + b;
        public override float Whole(float value) => MathF.Round(value);
    }

    sealed class Ints : Mix<int>
    {
        public override int At(int from, int to, float part) => from + (int)Math.Round(((double)to - from) * part);
        public override int Add(int a, int b) => a + b;
        public override int Whole(int value) => value;
    }

    sealed class Vectors2 : Mix<Vector2>
    {
        public override Vector2 At(Vector2 from, Vector2 to, float part) => from * (1 - part) + to * part;
        public override Vector2 Add(Vector2 a, Vector2 b) => a + b;
        public override Vector2 Whole(Vector2 value) => new(MathF.Round(value.X), MathF.Round(value.Y));
    }

    sealed class Vectors3 : Mix<Vector3>
    {
        public override Vector3 At(Vector3 from, Vector3 to, float part) => from * (1 - part) + to * part;
        public override Vector3 Add(Vector3 a, Vector3 b) => a + b;
        public override Vector3 Whole(Vector3 value) => new(MathF.Round(value.X), MathF.Round(value.Y), MathF.Round(value.Z));
    }

    sealed class Colors : Mix<Color>
    {
        public override Color At(Color from, Color to, float part) => Engine.Color.Lerp(from, to, part);
        public override Color Add(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
        public override Color Whole(Color value) => value;
    }
}
