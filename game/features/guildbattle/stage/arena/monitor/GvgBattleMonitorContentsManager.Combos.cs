/*
 * Tracks one running group combo per guild and keeps a single picture on the monitor that matches
 * them. BeginQiraCombo raises a guild's flag and OnPlayEndQiraCombo lowers it; both then have
 * ShowQiraCombo rebuild the picture from the two flags. The queue reads IsAnyQiraComboPlaying to
 * decide how it moves from one notice to the next.
 */
using System.Collections;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Group combos aren't queued: one picture, of whoever has one, stays beneath the notices for as long as they last.
public sealed partial class GvgBattleMonitorContentsManager
{
    // templates
    [Authored] Node ownQiraComboContents = null!, enemyQiraComboContents = null!, bothQiraComboContents = null!;

    bool isOwnQiraComboPlaying, isEnemyQiraComboPlaying;
    Node? qiraComboInstance;

    bool IsAnyQiraComboPlaying => isOwnQiraComboPlaying || isEnemyQiraComboPlaying;

    /// <param name="duration">Seconds; without, it lasts until <see cref="OnPlayEndQiraCombo"/>.</param>
    public void PlayOwnQiracombo(float? duration = null) => BeginQiraCombo(ref isOwnQiraComboPlaying, ContentsType.OwnQiracombo, duration);

    public void PlayEnemyQiracombo(float? duration = null) =>
        BeginQiraCombo(ref isEnemyQiraComboPlaying, ContentsType.EnemyQiracombo, duration);

    public void OnPlayEndQiraCombo(ContentsType contents)
    {
        if (contents == ContentsType.OwnQiracombo) isOwnQiraComboPlaying = false;
        else if (contents == ContentsType.EnemyQiracombo) isEnemyQiraComboPlaying = false;
        else return;
        // The flag is lowered first, so the picture already fits what remains. If both combos last
        // and the own one ends, the enemy's picture takes over at once and AnimationEnd isn't
        // called.
        ShowQiraCombo(isFadedIn: false);
        if (!IsAnyQiraComboPlaying) AnimationEnd();
    }

    public IEnumerator PlayQiraCombo(Node contents) => FadeIn(() =>
    {
        // The wipe takes FadeInTime, and meanwhile another combo may have replaced this picture
        // and destroyed it.
        if (contents.IsAlive()) Show(contents);
    });

    /// <summary>
    /// Depends on the three combo types standing side by side in the enum, as 5, 6 and 7.
    /// </summary>
    static bool IsQiraCombo(ContentsType type) => type is >= ContentsType.OwnQiracombo and <= ContentsType.BothQiracombo;

    void BeginQiraCombo(ref bool isPlaying, ContentsType type, float? duration)
    {
        // Leaves before the flag is raised, so a combo that begins while the arena is hidden
        // doesn't appear later.
        if (!Node.ActiveInTree) return;
        isPlaying = true;
        if (duration is { } seconds) After(seconds, () => OnPlayEndQiraCombo(type));
        ShowQiraCombo(isFadedIn: true);
    }

    /// <summary>Replaces the picture by the one for the combos that last now, if any does.</summary>
    void ShowQiraCombo(bool isFadedIn)
    {
        if (qiraComboInstance.IsAlive()) qiraComboInstance.Destroy();
        // With the arena hidden the old picture goes but the flags stay, which lets OnEnabled
        // bring a lasting combo back.
        if (!IsAnyQiraComboPlaying || !Node.ActiveInTree) return;
        // The case of no combo has returned above, so the last arm means the enemy's alone.
        var (template, type) = (isOwnQiraComboPlaying, isEnemyQiraComboPlaying) switch
        {
            (true, true) => (bothQiraComboContents, ContentsType.BothQiracombo),
            (true, false) => (ownQiraComboContents, ContentsType.OwnQiracombo),
            _ => (enemyQiraComboContents, ContentsType.EnemyQiracombo),
        };
        var (own, enemy) = (OwnGuild.FavoriteQiraMember, EnemyGuild.FavoriteQiraMember);
        qiraComboInstance = template.Copy(Node);
        qiraComboInstance.Get<ComboQiraMonitorContinueBothView>()?.SetMemberSprite(own, enemy);
        qiraComboInstance.Get<GvgBattleMonitorQiraMemberView>()?.SetMemberSprite(isOwnQiraComboPlaying ? own : enemy);
        // Without the fade the copy stays visible as it is; with it, PlayContentsListAdd hides the
        // copy until the wipe has passed.
        if (isFadedIn) PlayContentsListAdd(qiraComboInstance, type);
    }
}
