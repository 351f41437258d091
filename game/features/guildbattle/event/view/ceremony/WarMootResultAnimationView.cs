/*
 * Stages the ranking ceremony, entry by entry, up to the winner. SetData turns the guild or member
 * ranking into entries and runs Prepare, which waits for the common scene, loads the pictures and
 * plays the title. Clip events and taps then lead to CallNext, which dresses the stage for the
 * next entry and plays its entrance, until none is left and Complete tells the Delegate. Set the
 * Delegate before that, and call SetData once, as index isn't set back.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>
/// Hears of the end once, whether the last clip or a tap brought it about.
/// </summary>
public interface WarMootResultAnimationViewDelegate
{
    void OnCompleteAnimation();
}

/// <summary>The ceremony's stage. All pictures are loaded before it begins, so that no skip finds one missing.</summary>
public sealed partial class WarMootResultAnimationView : Component, IAnimatorStateEnterHandler
{
    /// <summary>
    /// Portrait and NamePlate are null until LoadPictures fills them. The ceremony waits for the
    /// portraits, but a name plate may still be null when it is shown.
    /// </summary>
    sealed record Entry(int Member, string GuildName)
    {
        public MixImageHolder? Portrait { get; set; }
        public Sprite? NamePlate { get; set; }
    }

    const int Podium = 3;

    /// <summary>The looks of a member's picture, and of the copy that flares up over it when the light falls on her.</summary>
    const string SpriteRendererShader = "Custom/SpriteMixTextureMask", SpriteRendererShaderAdd = "Custom/ExtremeColorMixImage";

    /// <summary>
    /// Must come last place first, as Place counts from the end: of 5 entries, entries[0] is on
    /// stage at index 1 as place 5 - 1 + 1 = 5, and entries[4] at index 5 as place 1.
    /// </summary>
    List<Entry> entries = [];

    /// <summary>Guilds are ranked, and not the members whom they sing for.</summary>
    bool isOfGuilds;

    /// <summary>How many entries have been called.</summary>
    int index;

    [Authored] Animator animator = null!;
    [Authored] Image announceText001Image = null!;
    [Authored] Image announceText003Image = null!;
    [Authored] Image nameImage = null!;
    [Authored] Image memberImage = null!;
    [Authored] Image silhouetteImage = null!;
    [Authored] Image flareImage = null!;
    [Authored] Text guildNameText = null!, kestraBattleGuildNameText = null!;
    [Authored] Node memberPlate = null!, kestraBattleNameBoxDecorationLines = null!;
    [Authored] CeremonyRosette rosette = null!;
    [Authored] Node allSkipButton = null!;

    public WarMootResultAnimationViewDelegate? Delegate { private get; set; }

    /// <summary>The place of who is on the stage. It goes by position, whatever the entry says.</summary>
    int Place => entries.Count - index + 1;

    /// <summary>
    /// The animator state to play: place 7 gives 4belowStart, place 2 gives Rank2Start. It holds
    /// for the entry on stage, so read it after index has moved.
    /// </summary>
    string Entrance => Place > Podium ? "4belowStart" : $"Rank{Place}Start";

    public void SetData(WarMootResultAnimationControllerInitialData data)
    {
        isOfGuilds = data.gvgWarmootInfo.eventType != (int)GvgBattleEventType.WarMoot;
        // A null list counts as empty. A member listed with several guilds is shown with the first
        // one's name, and with an empty name if there is none.
        entries = isOfGuilds
            ? [.. (data.gvgWarmootRankingDataList ?? []).Select(static guild => new Entry(guild.qiraMemberMstId, guild.guildName ?? ""))]
            : [.. (data.gvgWarmootRealRankingList ?? []).Select(static member =>
                new Entry(member.qiraMemberMstId, member.guildRankDataList?.FirstOrDefault()?.guildName ?? ""))];
        Run(Prepare(data.gvgWarmootInfo));
    }

    public void OnStateEnter(StateInfo state, int layer) => allSkipButton.Active = true;

    IEnumerator Prepare(GvgWarmootInfo info)
    {
        yield return Wait.Until(static () => BaseController.IsLoadCommonScene);
        yield return this.Await(LoadPictures(info));
        animator.Play("Title");
    }

    IEnumerator LoadPictures(GvgWarmootInfo info)
    {
        var words = GvgEventTopAssetLoader.Instance;
        var members = QiraMemberAssetLoader.Instance;
        if (info.assetBundleName is { } bundle)
        {
            yield return words.LoadGvgAnnounceLogo(bundle, info.gvgWarmootMstId, announceText003Image.Fit);
            yield return words.LoadGvgAnnounceTitle(bundle, info.gvgWarmootMstId, announceText001Image.Fit);
        }
        foreach (var entry in entries)
        {
            // Not waited for here, so portraits load while the name plates come one by one. The
            // wait after the loop catches those still under way.
            members.LoadQiraMemberLSprite(entry.Member, portrait => entry.Portrait = portrait);
            yield return members.LoadQiraMemberNameSprite(entry.Member, plate => entry.NamePlate = plate);
        }
        yield return Wait.Until(() => entries.TrueForAll(static entry => entry.Portrait != null));
    }

    /// <summary>After the winner, or without any entry, the ceremony ends.</summary>
    void CallNext()
    {
        if (index == entries.Count)
        {
            Complete();
            return;
        }
        // index moves first, because Place, the rosette and Entrance all read it for the entry
        // just taken.
        var entry = entries[index++];
        var portrait = entry.Portrait ?? new(null);
        ShowAs(SpriteRendererShader, memberImage, portrait);
        ShowAs(SpriteRendererShaderAdd, flareImage, portrait);
        silhouetteImage.Fit(portrait.ImageSprite);
        nameImage.Fit(entry.NamePlate);
        // In a ranking of guilds, fourth place and below show the guild's name in a box of its
        // own, without the member's plate. The first three show the plate as in a ranking of
        // members.
        var isGuildAlone = isOfGuilds && Place > Podium;
        (memberPlate.Active, kestraBattleNameBoxDecorationLines.Active) = (!isGuildAlone, isGuildAlone);
        (isGuildAlone ? kestraBattleGuildNameText : guildNameText).SetLine(entry.GuildName);
        rosette.Show(Place);
        isEntranceSkipped = false;
        animator.Play(Entrance);
    }

    static void ShowAs(string shader, Image image, MixImageHolder portrait)
    {
        image.Show(portrait);
        // The new material takes over from the one the image has after Show. If the shader isn't
        // found, the picture stays up with that material and the error is logged.
        if (Look.Find(shader) is { } look) image.Material = new(look, image.Material);
        else Log.Error($"Shaderが読み込めません。 Shader:{shader}");
    }

    // a skip in the last loop and the clip's end may both come
    void Complete()
    {
        // Taken out and cleared before the call, so a second Complete finds nobody to tell.
        var listener = Delegate;
        (Delegate, isAnimationFinish) = (null, true);
        listener?.OnCompleteAnimation();
    }
}
