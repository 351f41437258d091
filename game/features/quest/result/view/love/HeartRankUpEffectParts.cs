using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>The burst on a panel at a new love level. Only the first favourite adds to the coach's HP, and says so.</summary>
public sealed class HeartRankUpEffectParts : Component
{
    const float AloneY = -86;

    Action? endCallback;

    [Authored] Node lovePointUpTextImage = null!;
    [Authored] Node hpUpTextImage = null!;

    public void SetData(bool isMostFavorite, Action? callback)
    {
        endCallback = callback;
        if (isMostFavorite) return;
        hpUpTextImage.Active = false;
        lovePointUpTextImage.Area!.AnchoredPosition = lovePointUpTextImage.Area.AnchoredPosition with { Y = AloneY };
    }

    public void EndAnimation() => endCallback?.Invoke();
}
