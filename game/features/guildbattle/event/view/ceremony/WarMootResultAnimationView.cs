using System.Collections;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

public interface WarMootResultAnimationViewDelegate
{
    void OnCompleteAnimation();
}

/// <summary>The ceremony's stage. All pictures are loaded before it begins, so that no skip finds one missing.</summary>
public sealed partial class WarMootResultAnimationView : Component
{
    sealed record Entry(int Member, string GuildName)
    {
        public MixImageHolder? Portrait { get; set; }
        public Sprite? NamePlate { get; set; }
    }

    const int Podium = 3;

    List<Entry> entries = [];

    /// <summary>How many entries have been called.</summary>
    int index;

    [Authored] Animator animator = null!;
    [Authored] Image announceText001Image = null!;
    [Authored] Image announceText003Image = null!;
    [Authored] Image nameImage = null!;
    [Authored] Image memberImage = null!;
    [Authored] Image silhouetteImage = null!;
    [Authored] Text guildNameText = null!;
    [Authored] Text rankNumber = null!;
    [Authored] Node allSkipButton = null!;

    public WarMootResultAnimationViewDelegate? Delegate { private get; set; }

    /// <summary>The place of who is on the stage. It goes by position, whatever the entry says.</summary>
    int Place => entries.Count - index + 1;

    string Entrance => Place > Podium ? "4belowStart" : $"Rank{Place}Start";

    public void SetData(WarMootResultAnimationControllerInitialData data)
    {
        entries = data.gvgWarmootInfo.eventType == (int)GvgBattleEventType.WarMoot
            ? [.. (data.gvgWarmootRealRankingList ?? []).Select(static member =>
                new Entry(member.qiraMemberMstId, member.guildRankDataList?.FirstOrDefault()?.guildName ?? ""))]
            : [.. (data.gvgWarmootRankingDataList ?? []).Select(static guild => new Entry(guild.qiraMemberMstId, guild.guildName ?? ""))];
        Run(Prepare(data.gvgWarmootInfo));
    }

    IEnumerator Prepare(GvgWarmootInfo info)
    {
        yield return Wait.Until(static () => BaseController.IsLoadCommonScene);
        var (words, members) = (GvgEventTopAssetLoader.Instance, QiraMemberAssetLoader.Instance);
        if (info.assetBundleName is { } bundle)
        {
            yield return words.LoadGvgAnnounceLogo(bundle, info.gvgWarmootMstId, announceText003Image.Fit);
            yield return words.LoadGvgAnnounceTitle(bundle, info.gvgWarmootMstId, announceText001Image.Fit);
        }
        foreach (var entry in entries)
        {
            members.LoadQiraMemberLSprite(entry.Member, portrait => entry.Portrait = portrait);
            yield return members.LoadQiraMemberNameSprite(entry.Member, plate => entry.NamePlate = plate);
        }
        yield return Wait.Until(() => entries.TrueForAll(static entry => entry.Portrait != null));
        animator.Play("Title");
    }

    /// <summary>After the winner, or without any entry, the ceremony ends.</summary>
    void CallNext()
    {
        if (index == entries.Count)
        {
            Complete();
            return;
        }
        var entry = entries[index++];
        memberImage.Show(entry.Portrait!);
        silhouetteImage.Fit(entry.Portrait!.ImageSprite);
        nameImage.Fit(entry.NamePlate);
        guildNameText.SetLine(entry.GuildName);
        rankNumber.Content = $"{Place}<size=44>位</size>";
        (allSkipButton.Active, isEntranceSkipped) = (true, false);
        animator.Play(Entrance);
    }

    // a skip in the last loop and the clip's end may both come
    void Complete()
    {
        var listener = Delegate;
        (Delegate, isAnimationFinish) = (null, true);
        listener?.OnCompleteAnimation();
    }
}
