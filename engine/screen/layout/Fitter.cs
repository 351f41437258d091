namespace Engine;

/// <summary>Gives its object the size that its contents ask for.</summary>
public sealed class Fitter : Layout
{
    bool width, height;

    [Authored(Optional = true)] public bool Width { get => width; set => Set(ref width, value); }
    [Authored(Optional = true)] public bool Height { get => height; set => Set(ref height, value); }

    internal override void Arrange(int axis)
    {
        if (axis == 0 ? width : height) Measuring.Resize(Node.Area!, axis, Measuring.Wish(Node, axis).Preferred);
    }
}
