using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>The result's pages side by side. It only ever moves on.</summary>
public sealed class RewardScrollViewParts : Component
{
    public const float AnimationTime = 0.3f;

    List<Group> contentList = [];
    int index;
    float moveX;

    public void SetData(List<Group>? contentList)
    {
        if (contentList is not [var first, ..]) return;
        (this.contentList, moveX) = (contentList, first.Node.Area!.Size.X);
        foreach (var (place, page) in contentList.Index())
        {
            page.Node.Area!.AnchoredPosition = new(place * moveX, 0);
            page.Alpha = place == index ? 1 : 0;
        }
    }

    /// <summary>On the last page nothing happens, and nobody is called.</summary>
    public void Next(Action? onComplete)
    {
        if (index >= contentList.Count - 1) return;
        contentList[index].FadeTo(0, AnimationTime);
        contentList[++index].FadeTo(1, AnimationTime);
        Node.Area!.SlideXTo(-index * moveX, AnimationTime).OnComplete(() => onComplete?.Invoke());
    }
}
