using System.Globalization;
using Duzoru.EventHandler.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Below a list from which cards are chosen: how many are, what comes of it, and the way on.</summary>
public sealed class MaterialSelectionFooterParts : Component
{
    const string Gain = "獲得", Cost = "消費";

    [Authored] Text materialSelectCountValueText = null!;
    [Authored] Text moneyHeadingText = null!;
    [Authored] Text moneyValueText = null!;
    [Authored] Text medalValueText = null!;
    [Authored] Node medalParts = null!;

    /// <summary>Lets the game choose, and chooses nothing.</summary>
    [Authored] Node resetRecommendButtonParts = null!;

    [Authored] Button completeButton = null!;

    /// <param name="isGain">The player gets something for the cards, medals too; otherwise it costs something to use them.</param>
    public void Initialize(bool isGain, bool hasRecommend)
    {
        moneyHeadingText.Content = isGain ? Gain : Cost;
        medalParts.Active = isGain;
        resetRecommendButtonParts.Active = hasRecommend;
    }

    public void SetView(int count, int most, int money, int medals)
    {
        materialSelectCountValueText.Content = $"{count}/{most}";
        moneyValueText.Content = money.ToString("N0", CultureInfo.InvariantCulture);
        medalValueText.Content = medals.ToString("N0", CultureInfo.InvariantCulture);
        completeButton.Interactable = count > 0;
    }
}

public sealed class CardMergeSelectCompleteButton : BaseButton<ICardMergeSelectCompleteEventHandler>
{
    public override void Execute(ICardMergeSelectCompleteEventHandler controller) => controller.OnComplete();
}

public sealed class CardMaterialResetButton : BaseButton<ICardMaterialResetEventHandler>
{
    public override void Execute(ICardMaterialResetEventHandler controller) => controller.OnReset();
}
