using Engine;

namespace App;

/// <summary>Puts one template into a world, with a camera, and with a canvas if it brings none.</summary>
static class Exhibit
{
    public static void Put(World world, string name)
    {
        var template = world.Files.Template(name);
        var scene = world.NewScene("Show");
        scene.Add("Camera").Add<Camera>().Mask = uint.MaxValue;
        template.Copy(template.Area != null && template.Get<Canvas>() == null ? AddCanvas(scene) : null);
    }

    static Node AddCanvas(Scene scene)
    {
        var canvas = scene.Add("Canvas");
        canvas.Add<Canvas>();
        var ground = canvas.AddChild("Ground");
        ground.Area!.AnchorMin = default;
        ground.Area.AnchorMax = System.Numerics.Vector2.One;
        ground.Add<Image>().Color = Color.Parse("#e9dff2");
        return canvas;
    }
}
