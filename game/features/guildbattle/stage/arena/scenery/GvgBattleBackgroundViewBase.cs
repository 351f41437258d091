/*
 * Loads the pictures of the battle's bundle and puts them on the arena's renderers and tiled
 * surfaces. InitBackground runs it as a coroutine: the large light's picture first, then the other
 * sprites and three textures together, then AttachResouces, OnDressed, the unloading of the bundle
 * and the callback. Sprites go through resoucesMap under their resource names, while textures wait
 * in fields until a surface is covered with them. Subclasses join in by overriding AttachResouces
 * and OnDressed.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Background;
using Duzoru.Util;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The arena of a stage scene.</summary>
public interface IGvgBattleBackgroundView
{
    /// <summary>Dresses it with the pictures of the battle's bundle.</summary>
    IEnumerator InitBackground(Action? callback);
}

/// <summary>What both arenas share. The scene says where things stand; the bundle that the server names, how they look.</summary>
public abstract class GvgBattleBackgroundViewBase : Component, IGvgBattleBackgroundView
{
    const string backStandWall02Tag = "BackStandWall02", backStandWall03Tag = "BackStandWall03";
    const string backgroundPsyllium = "BackgroundPsyllium";

    const string backgroundLight01ResourceName = "BackgroundLight01", monitorFrameImageResourceName = "GvgBackMonitorFrameImage";
    const string floorParts01ResourceName = "GvgBackgroundFloorParts01", floorParts02ResourceName = "GvgBackgroundFloorParts02";
    const string floorParts04ResourceName = "GvgBackgroundFloorParts04", light01ResourceName = "GvgBackgroundLight01";
    const string light02ResourceName = "GvgBackgroundLight02", light03ResourceName = "GvgBackgroundLight03";
    const string lightParts01ResourceName = "GvgBackgroundLightParts01", lightParts02ResourceName = "GvgBackgroundLightParts02";
    const string psyllium01ResourceName = "GvgBackgroundPsyllium01", sky01ResourceName = "GvgBackgroundSky01";
    const string speaker01ResourceName = "GvgBackgroundSpeaker01", wallParts01ResourceName = "GvgBackgroundWallParts01";
    const string wallParts02ResourceName = "GvgBackgroundWallParts02", wallParts03ResourceName = "GvgBackgroundWallParts03";

    /// <summary>
    /// Loaded together by InitBackground. The large light is left out because it is loaded ahead of
    /// these with its placeholder, and the sky because it is wanted only as a texture. A name added
    /// here shows up only if AttachResouces also puts it on a renderer.
    /// </summary>
    static readonly string[] spriteNames =
    [
        floorParts01ResourceName, floorParts02ResourceName, floorParts04ResourceName, light01ResourceName, light02ResourceName,
        light03ResourceName, lightParts01ResourceName, lightParts02ResourceName, psyllium01ResourceName, speaker01ResourceName,
        wallParts01ResourceName, wallParts02ResourceName, wallParts03ResourceName, monitorFrameImageResourceName,
    ];

    readonly BackgroundPieces resoucesMap = new();

    /// <summary>
    /// How often the picture repeats across and upwards: the sky 8 times in a single row, the floor
    /// 10 times 8, which makes 80 tiles.
    /// </summary>
    [Authored(Optional = true)] Vector2 skyMaterialMainTextureScale = new(8, 1), floorMaterialMainTextureScale = new(10, 8);
    [Authored] TiledSurface floorMesh = null!, backgroundSkyMesh = null!;
    [Authored] SpriteRenderer leftTerrace = null!, rightTerrace = null!, centerCircleParts = null!, monitorFrameImage = null!;
    [Authored] SpriteRenderer backgroundLight01 = null!, backgroundLight02 = null!, backLightRightParts = null!, backLightLeftParts = null!;
    [Authored] SpriteRenderer backSpeakerRightParts = null!, backSpeakerLeftParts = null!;
    [Authored] protected Node panelLightRightContainer = null!, panelLightLeftContainer = null!;

    /// <summary>For the two large lights, if their picture doesn't come.</summary>
    [Authored] Sprite placeholder = null!;

    /// <summary>
    /// Set by the callbacks in InitBackground. One that stays null does no harm, as Cover ignores
    /// it and the surface keeps its plain colour.
    /// </summary>
    Texture? skyTexture, floorTexture;

    protected Texture? standTexture { get; private set; }

    public IEnumerator InitBackground(Action? callback)
    {
        var assetBundleName = CurrentBattle.BackgroundAssetBundleName;
        var loader = GvgBackgroundAssetLoader.Instance;
        yield return resoucesMap.LoadFirst(assetBundleName, backgroundLight01ResourceName, placeholder);
        // All of these have to end before the dressing, because AttachResouces uses whatever has
        // arrived by then and isn't called again for a latecomer.
        yield return this.RunAll([
            .. spriteNames.Select(name => resoucesMap.Load(assetBundleName, name)),
            loader.LoadGvgBackgroundTexture(assetBundleName, sky01ResourceName, texture => skyTexture = texture),
            loader.LoadGvgBackgroundTexture(assetBundleName, floorParts02ResourceName, texture => floorTexture = texture),
            loader.LoadGvgBackgroundTexture(assetBundleName, wallParts01ResourceName, texture => standTexture = texture),
        ]);
        AttachResouces();
        // Has to follow AttachResouces, whose Put calls still ask the map for pictures by name.
        resoucesMap.Clear();
        OnDressed();
        // Let go only after AttachResouces and OnDressed have run, and before the caller hears
        // that the arena is ready.
        loader.UnloadGvgBackgroundAssetBundle(assetBundleName);
        callback?.Invoke();
    }

    /// <summary>
    /// One picture may serve several renderers, as with the pairs of speakers and terraces. An
    /// override has to call this one too, or the shared parts stay undressed.
    /// </summary>
    public virtual void AttachResouces()
    {
        resoucesMap.Put(speaker01ResourceName, backSpeakerRightParts, backSpeakerLeftParts);
        resoucesMap.Put(lightParts01ResourceName, backLightRightParts, backLightLeftParts);
        // The renderers are looked up under each container, without asking for inactive ones. That
        // is done before OnDressed, where a subclass may switch the containers off.
        resoucesMap.Put(lightParts02ResourceName, panelLightRightContainer.FindAllDown<SpriteRenderer>());
        resoucesMap.Put(lightParts02ResourceName, panelLightLeftContainer.FindAllDown<SpriteRenderer>());
        resoucesMap.Put(backgroundLight01ResourceName, backgroundLight01, backgroundLight02);
        resoucesMap.Put(monitorFrameImageResourceName, monitorFrameImage);
        resoucesMap.Put(wallParts02ResourceName, Tagged(backStandWall02Tag));
        resoucesMap.Put(wallParts03ResourceName, Tagged(backStandWall03Tag));
        resoucesMap.Put(psyllium01ResourceName, Tagged(backgroundPsyllium));
        backgroundSkyMesh.Cover(skyTexture, skyMaterialMainTextureScale);
        floorMesh.Cover(floorTexture, floorMaterialMainTextureScale);
        resoucesMap.Put(floorParts01ResourceName, centerCircleParts);
        resoucesMap.Put(floorParts04ResourceName, leftTerrace, rightTerrace);
    }

    /// <summary>
    /// Runs when the pictures are on, but before the callback, so what a subclass hides here is
    /// gone by the time the caller goes on.
    /// </summary>
    protected virtual void OnDressed() { }

    protected override void OnDestroyed()
    {
        // Takes the pictures off and drops the textures, so that a destroyed arena doesn't hold on
        // to them.
        resoucesMap.TakeOff();
        standTexture = skyTexture = floorTexture = null;
    }

    /// <summary>
    /// Searches the world by tag and not just below this node, so an object needs only the tag to
    /// be dressed. A node with several renderers yields each of them.
    /// </summary>
    IEnumerable<SpriteRenderer> Tagged(string tag) => World.FindTagged(tag).SelectMany(static node => node.GetAll<SpriteRenderer>());
}
