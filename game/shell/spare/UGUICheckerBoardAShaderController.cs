using Engine;

/// <summary>Hands a clip's value on to the look of an image, which shows so much of it.</summary>
public sealed class UGUICheckerBoardAShaderController : Component
{
    [Authored(Optional = true)] public float disp;

    Image image = null!;

    protected override void OnCreated() => image = Get<Image>() ?? throw new InvalidOperationException($"{Path} needs an Image beside it");

    protected override void OnFrame() => image.Material?.SetNumber("_Disp", disp);
}
