/*
 * Shows queued messages one at a time in a single banner. Show adds to the queue and starts
 * ShowAll if the banner is inactive; a running ShowAll picks up later messages by itself and hides
 * the banner once the queue is empty.
 */
using System.Collections;
using Engine;
using LumoCommon;
using LumoCommon.Manager.Sound;

namespace Zephan.Services;

/// <summary>Slides in at the top of the window for reminders and achievements, one after the other. It takes no taps.</summary>
public sealed class DeviceBanner : SceneSingleton<DeviceBanner>
{
    const float Seconds = 5, SlideIn = 0.35f, SlideOut = 0.2f, Shown = -14, Hidden = 190;

    readonly Queue<(Sprite? Picture, string Title, string Body)> waiting = [];

    [Authored] Node banner = null!;
    [Authored] Image picture = null!;
    [Authored] Sprite usualPicture = null!;
    [Authored] Text title = null!;
    [Authored] Text body = null!;
    [Authored] SoundPlayData chime = null!;

    public void Show(string heading, string words, Sprite? badge = null)
    {
        waiting.Enqueue((badge, heading, words));
        // The banner's active state doubles as the sign that ShowAll is running, so a second
        // routine doesn't fight over the same texts.
        if (!banner.Active) Run(ShowAll());
    }

    /// <summary>It is one of the title's sounds, which the home unloads.</summary>
    void Chime()
    {
        // Without a ready sound manager the banner still appears, only silently.
        if (SoundManager.Instance is not { IsReady: true } sounds) return;
        if (!sounds.IsExist(chime)) sounds.LoadCueSheet(chime.cueSheetName!, isStreamingFiles: false);
        sounds.Play(chime);
    }

    IEnumerator ShowAll()
    {
        banner.Active = true;
        var area = banner.Area!;
        while (waiting.TryDequeue(out var next))
        {
            picture.Sprite = next.Picture ?? usualPicture;
            title.Content = next.Title;
            body.Content = next.Body.Literal();
            Chime();
            area.AnchoredPosition = area.AnchoredPosition with { Y = Hidden };
            area.SlideYTo(Shown, SlideIn).Ease(Ease.OutBack);
            // The slide runs within this wait: of the 5 seconds, 0.35 go to sliding in. With the
            // 0.2 for sliding out, a message takes 5.2 seconds.
            yield return Wait.Seconds(Seconds);
            area.SlideYTo(Hidden, SlideOut).Ease(Ease.InQuad);
            yield return Wait.Seconds(SlideOut);
        }
        banner.Active = false;
    }
}
