using Duzoru.Model.Card;

namespace Duzoru.ControllerExtension.Card;

public sealed partial class CardListControllerExtension
{
    /// <summary>What the last <see cref="RefineCardList"/> has left; nothing before the first.</summary>
    public List<CardModel>? RefineCardModelList() => refineCardModelList;
}

public sealed partial class HomeCardListControllerExtension
{
    public static bool IsRefineView(CardListSettingModel setting) => setting.IsRefineOn;
}
