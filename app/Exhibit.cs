using Engine;

namespace App;

/// <summary>Puts one scene or template into a world, with a camera and a canvas if it brings none.</summary>
static class Exhibit
{
    public static void Put(World world, string name)
    {
        if (world.Files.HasScene(name))
        {
            world.Load(name);
            // a scene wakes in the frame after it was asked for
            world.Step(0);
            if (world.Find<Camera>() == null) AddCamera(world.MainOrNew());
            return;
        }

        var template = world.Files.Template(name);
        var scene = world.MainOrNew();
        AddCamera(scene);
        template.Copy(template.Area != null && template.Get<Canvas>() == null ? AddCanvas(scene) : null);
    }

    static Scene MainOrNew(this World world) => world.Main ?? world.NewScene("Show");

    static void AddCamera(Scene scene) => scene.Add("Camera").Add<Camera>().Mask = uint.MaxValue;

    static Node AddCanvas(Scene scene)
    {
        var canvas = scene.Add("Canvas");
        canvas.Add<Canvas>();
        var ground = canvas.AddChild("Ground");
        (ground.Area!.AnchorMin, ground.Area.AnchorMax) = (default, System.Numerics.Vector2.One);
        ground.Add<Image>().Color = Color.Parse("#e9dff2");
        return canvas;
    }
}
