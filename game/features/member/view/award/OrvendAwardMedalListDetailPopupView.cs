using Duzoru.Model.OrvendAward;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.OrvendAward;

/// <summary>How an earlier award ended.</summary>
public sealed class OrvendAwardMedalListDetailPopupView : PopupView
{
    public sealed record InitData(string orvendAwardName, OrvendTopModel orvendTopModel);

    [Authored] Text orvendAwardNameText = null!;
    [Authored] OrvendAwardRankGraph graphAreaParts = null!;
    [Authored] Node graphAreaNotJoinedParts = null!, beforeGiftParts = null!, afterGiftParts = null!;
    [Authored] OrvendAwardTweetButton tweetButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data leaves the popup unopened, since base.Show is skipped too.
        if (data is not InitData(var name, var award)) return;
        orvendAwardNameText.Content = name;
        graphAreaParts.Node.Active = award.IsJoined;
        graphAreaNotJoinedParts.Active = !award.IsJoined;
        graphAreaParts.Show(award.Rank, award.JoinNum);
        beforeGiftParts.Active = string.IsNullOrEmpty(award.Url);
        afterGiftParts.Active = !beforeGiftParts.Active;
        tweetButton.SetUrl(award.Url);
        base.Show(container, data, action);
    }

    public void UpdateRankText(int rank, int lowestRank) => graphAreaParts.UpdateRankText(rank, lowestRank);
}
