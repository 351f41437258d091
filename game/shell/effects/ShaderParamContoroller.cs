using System.Numerics;
using Engine;

namespace SPC;

/// <summary>
/// Changes the look of its object over time: scrolls a picture or steps through the cells of a sheet, runs through colours,
/// and moves a number of the look. All of it starts anew each time the object is shown.
/// </summary>
public sealed partial class ShaderParamContoroller : Component
{
    [Authored(Optional = true)] SourceEditType sourceEdit;

    [Authored(Optional = true)] ShaderUVLabelType UVLabel;
    [Authored(Optional = true)] ShaderUVAnimeType UVAnime;
    [Authored(Optional = true)] ShaderUVLabelAddType UVLabelAdd;

    /// <summary>Parts of the picture in a second.</summary>
    [Authored(Optional = true)] Vector2 offset, scale;

    [Authored(Optional = true)] Curve offsetXAnimation = new((0, 0)), offsetYAnimation = new((0, 0));
    [Authored(Optional = true)] Curve scaleXAnimation = new((0, 1)), scaleYAnimation = new((0, 1));

    /// <summary>Columns and rows of the sheet.</summary>
    [Authored(Optional = true)] int xTile = 1, yTile = 1;

    /// <summary>The number of the cell, counted from 0 at the upper left.</summary>
    [Authored(Optional = true)] Curve atlusAnimation = new((0, 0));
    [Authored(Optional = true)] bool randomAtlusStart;

    /// <summary>Its own, so that others with the same look keep it.</summary>
    Material? mat;

    double startTime;
    float totalTime, atlusRandomTime;
    int nowIndex = -1;

    protected override void OnEnabled()
    {
        nowIndex = -1;
        startTime = World.Now;
        totalTime = 0;
        colorTime = 0;
    }

    protected override void OnStarted()
    {
        if (sourceEdit is SourceEditType.MeshFilter or SourceEditType.SkinnedMesh) return;
        var shown = Get<Renderer>() ?? throw new InvalidOperationException($"{Path} needs something beside it that shows a picture");
        shown.Material = mat = new Material(shown.Material?.Look ?? Look.Find("Mix")!, shown.Material);
        if (sourceEdit == SourceEditType.TrailRender) UVLabel = ShaderUVLabelType._MainTex;
        defultParamNum = mat.GetNumber(ParamLabel.ToString());
        if (UVAnime != ShaderUVAnimeType.Atlus) return;
        if (randomAtlusStart) atlusRandomTime = World.Dice.NextSingle() * atlusAnimation.Keys[^1].Time;
        mat.SetTiling(Material.MainPicture, new Vector2(1f / xTile, 1f / yTile));
    }

    protected override void OnFrame()
    {
        totalTime = (float)(World.Now - startTime);
        if (mat != null && UVLabel != ShaderUVLabelType.None) AnimateTexture(mat, UVLabel.ToString());
        if (ColorLabel != ShaderColorLabelType.None) AnimateColor();
        if (mat != null && ParamLabel != ShaderParamLabelType.None) AnimateParam(mat, ParamLabel.ToString());
    }

    void AnimateTexture(Material material, string name)
    {
        if (UVAnime == ShaderUVAnimeType.Atlus) ShowCell(material);
        else if (UVLabelAdd == ShaderUVLabelAddType.Curve)
        {
            material.SetOffset(name, new Vector2(offsetXAnimation.At(totalTime), offsetYAnimation.At(totalTime)));
            material.SetTiling(name, new Vector2(scaleXAnimation.At(totalTime), scaleYAnimation.At(totalTime)));
        }
        else
        {
            material.SetOffset(name, material.GetOffset(name) - offset * World.Delta);
            material.SetTiling(name, material.GetTiling(name) - scale * World.Delta);
        }
    }

    void ShowCell(Material material)
    {
        var index = (int)MathF.Floor(atlusAnimation.At(totalTime + atlusRandomTime));
        if (index == nowIndex) return;
        nowIndex = index;
        material.SetOffset(Material.MainPicture, new Vector2((float)(index % xTile) / xTile, (yTile - 1f - index / xTile) / yTile));
    }
}
