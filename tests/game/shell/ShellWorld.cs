/*
 * Puts the game's content into a GameWorld and answers for its scene files, so tests can run real
 * transitions. The constructor registers the makers of sprites, sheets and sounds before it builds
 * the world, then loads Stage. Scene requests go on to the content, except for Stage, Broken and
 * names beginning with Gacha. StageController notes its calls in a static list that old and new
 * controllers share, so their order can be compared.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Tests;

/// <summary>The game's own scenes and templates, and two scenes more: "Stage" tells what happens to it, "Broken" can't be made.</summary>
sealed class ShellWorld : IDisposable, ISceneFiles
{
    readonly ContentFiles content = new(FindContent(AppContext.BaseDirectory), typeof(BaseController).Assembly);
    readonly GameWorld game;

    public ShellWorld()
    {
        content.Values.Add(static name => new Sprite(new Texture(name, new(8, 8), static _ => null!)));
        var drawings = new PictureStore(Path.Combine(content.Folder, "pictures"), Log.Warning);
        content.Values.Add(name => new PictureSheet(drawings.Shape(name), drawings.Cells(name)));
        // Text that isn't exactly two words, a sheet and a cue, gives null instead of a sound.
        content.Values.Add(static name => name.Split(' ') is [var sheet, var cue] ? new SoundPlayData(sheet, cue) : null);
        StageController.Events.Clear();
        game = new GameWorld(files: this);
        World.Load("Stage");
        Frames(5);
        // Drops what the first Stage told while loading, so a test sees only what it causes.
        Events.Clear();
    }

    public World World => game.World;
    /// <summary>
    /// The cast throws once another scene's controller is in charge; use BaseController.Instance
    /// there.
    /// </summary>
    public StageController Stage => (StageController)BaseController.Instance!;
    public PopupList Popups => Stage.Scene!.Find<PopupList>()!;
    public List<string> Events => StageController.Events;
    public string History => string.Join(' ', BaseController.queueDatas.Select(static entry => entry.scene));
    public string Scenes =>
        string.Join(' ', World.Scenes.Select(static scene => scene.Name).Where(static name => name is not ("Lasting" or "Test")));

    public void Frames(int count) => game.Frames(count, 0.05f);

    /// <summary>Enough for any scene or popup to have come.</summary>
    public void Settle() => Frames(20);

    public bool HasScene(string name) => name is "Stage" or "Broken" || content.HasScene(name);

    public IReadOnlyList<Node> BuildScene(string name)
    {
        // HasScene has said yes to this name, so the failure comes only while the scene is being
        // built.
        if (name == "Broken") throw new FormatException("broken");
        // the lottery's scenes would leave at once, having no draw to show
        if (name != "Stage" && !name.StartsWith("Gacha", StringComparison.Ordinal)) return content.BuildScene(name);
        // Home lends its nodes, and only the controller is exchanged.
        var roots = content.BuildScene("Home");
        var controller = roots[0].Find("Controller")!;
        controller.Get<BaseController>()!.Destroy();
        if (name == "Stage") controller.Add<StageController>();
        else controller.Add<BareController>();
        return roots;
    }

    public Node Template(string name) => content.Template(name);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Climbs from folder to parent until one holds content/scenes; above the root the path is null
    /// and Path.Combine throws.
    /// </summary>
    static string FindContent(string folder) =>
        Directory.Exists(Path.Combine(folder, "content", "scenes"))
            ? Path.Combine(folder, "content")
            : FindContent(Path.GetDirectoryName(folder)!);
}

public sealed class BareController : BaseController;

public sealed class StageController : BaseController
{
    public static List<string> Events { get; } = [];

    public sealed record InitialData(string Word) : BaseInitialData;

    /// <summary>
    /// Without InitialData the word is empty, and TrimEnd leaves just "given".
    /// </summary>
    public override void Initialize(BaseInitialData data) => Events.Add($"given {(data as InitialData)?.Word}".TrimEnd());

    public override void PreTransitionSceneAction() => Events.Add("leaving");

    protected override void OnCreated()
    {
        Events.Add("created");
        popupParts = Scene!.Find<PopupList>();
        base.OnCreated();
    }

    protected override void OnStarted() => Events.Add("started");

    protected override void OnDestroyed()
    {
        Events.Add("destroyed");
        base.OnDestroyed();
    }
}
