/*
 * Serves sales, merges and limit breaks with one footer. One of the Initialize methods first picks
 * which parts are seen, SetHeadingText says whether money and medals are gained or spent, and
 * SetView then follows each change of the choice. The two buttons at the end pass their taps on to
 * the handler of the screen.
 */
using Duzoru.EventHandler.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Below a list from which cards are chosen: how many are, what comes of it, and the way on.</summary>
public sealed class MaterialSelectionFooterParts : Component
{
    const string Gain = "獲得", Cost = "消費";

    [Authored] Text materialSelectCountValueText = null!;
    [Authored] Text moneyHeadingText = null!, medalHeadingText = null!;
    [Authored] Text moneyValueText = null!;
    [Authored] Text medalValueText = null!;
    [Authored] Node moneyParts = null!, medalParts = null!;

    /// <summary>The buttons that let the game choose, and that clear the choice.</summary>
    [Authored] Node resetRecommendButtonParts = null!;

    [Authored] Button completeButton = null!;

    /// <summary>For a sale, which brings gold and medals.</summary>
    public void Initialize(bool active) => Show(active, active, active);

    public void InitializeForMerge() => Show(money: true, medals: false, recommend: true);
    /// <summary>
    /// Without the buttons for choosing and clearing, unlike a merge.
    /// </summary>
    public void InitializeForLimitBreak() => Show(money: true, medals: false, recommend: false);

    /// <summary>
    /// Changes the words only, so the sums are passed without a sign in either case.
    /// </summary>
    public void SetHeadingText(bool isGetMoney, bool isGetMedal)
    {
        moneyHeadingText.Content = isGetMoney ? Gain : Cost;
        medalHeadingText.Content = isGetMedal ? Gain : Cost;
    }

    public void SetView(int count, int most, int money, int medals)
    {
        SetMaterialCountValueText(count, most);
        SetMoneyValueText(money);
        SetMedalValueText(medals);
        // Any card at all enables the button. A caller with a stricter rule, such as enough money,
        // has to call SetActiveCompleteButton after SetView, or it is overwritten here.
        SetActiveCompleteButton(count > 0);
    }

    public void SetMaterialCountValueText(int count, int most) =>
        materialSelectCountValueText.Content = $"{count.Grouped()}/{most.Grouped()}";

    /// <summary>
    /// A negative sum goes on as null with the message, while 0 is written as a number.
    /// </summary>
    public void SetMoneyValueText(int money) => Labels.Write(moneyValueText, money < 0 ? null : money.Grouped(), "必要マネー値が負の値");
    public void SetMedalValueText(int medals) => Labels.Write(medalValueText, medals < 0 ? null : medals.Grouped(), "メダルの値が負の値");
    public void SetActiveCompleteButton(bool isSetCardMerge) => completeButton.Interactable = isSetCardMerge;

    /// <summary>
    /// Sets all three parts each time, so switching from one use to another leaves nothing over.
    /// </summary>
    void Show(bool money, bool medals, bool recommend)
    {
        moneyParts.Active = money;
        medalParts.Active = medals;
        resetRecommendButtonParts.Active = recommend;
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
