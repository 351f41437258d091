/*
 * Plays the animation that introduces the world, then leads to the story scene. Introduce first
 * asks for the current step and sends a player who isn't at WorldStory elsewhere. Otherwise it
 * loads the prefab behind an input mask, places a copy, and only then offers the skip button. A
 * skip and a failed load both go through EndAnimation, where hasEnded keeps the scene from
 * changing twice.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Tutorial;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Manager.Sound;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Tutorial;

/// <summary>Shows a newcomer the world that they come into. Then the story begins.</summary>
public sealed class TutorialWorldIntroductionController : BaseController, ISkipEventHandler
{
    const string assetBundleName = "worldintroductionanimation", resourceName = "WorldIntroductionAnimationContainer";
    const float AnimationDelay = 4, bgmStartDelay = 1.125f;

    /// <summary>
    /// Set before the transition starts, so that a second call, such as a skip just as the
    /// animation ends, returns at once.
    /// </summary>
    bool hasEnded;

    [Authored] Node frontSpriteRoot = null!;
    [Authored] Node skipButton = null!;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public override void OnTransitionSceneBackStart() { }

    public void OnSkip() => EndAnimation();

    /// <summary>However it ends, it ends once.</summary>
    public void EndAnimation()
    {
        if (hasEnded) return;
        hasEnded = true;
        OnTransitionSceneStart(SceneType.TutorialStory);
        CommonBelt.Instance?.Hide();
    }

    protected override void OnStarted() => Run(Introduce());

    IEnumerator Introduce()
    {
        CommonBelt.Instance?.Show();
        // Hidden until the animation stands, so there is nothing to press while the step is asked
        // for and the prefab loads.
        skipButton.Active = false;
        var now = TutorialManager.TutorialType.Undefined;
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step => now = step, onError: null);
        if (now != TutorialManager.TutorialType.WorldStory)
        {
            yield return TutorialManager.Instance.AsyncTutorialTransition();
            yield break;
        }

        EventMask.Instance?.Show(MaskType.Transition);
        Node? template = null;
        yield return AssetLoader.Instance.LoadPrefabFromAssetBundle($"Common/{assetBundleName}", resourceName, found => template = found);
        // Counted from the end of the load, not from its start. The music follows 1.125 seconds
        // after this, so about 5.125 seconds after the prefab has come.
        yield return Wait.Seconds(AnimationDelay);
        EventMask.Instance?.Hide(MaskType.Transition);
        // Without the prefab there is nothing to show, and the player goes straight on to the
        // story. The mask is already off by then.
        if (template == null)
        {
            EndAnimation();
            yield break;
        }
        var animation = template.Copy(frontSpriteRoot);
        animation.Add<WorldIntroductionAnimationContainerView>();
        // Parts that start inactive are included, or they would keep their old layer when the
        // animation turns them on.
        foreach (var renderer in animation.FindAllDown<Renderer>(inactiveToo: true)) renderer.SortingLayer = Layers.Index("FrontSprite");
        skipButton.Active = true;
        After(bgmStartDelay, PlayMusic);
    }

    static void PlayMusic()
    {
        // Without a sound manager the animation simply runs without music.
        if (SoundManager.Instance is not { } sounds) return;
        sounds.LoadCueSheet("login/bgm_common", isStreamingFiles: true);
        sounds.Play(DefaultContainer.Resolve<ICommonBgmConfig>().BgmWorldIntroduction);
    }
}
