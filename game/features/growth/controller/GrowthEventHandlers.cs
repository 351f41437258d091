/*
 * Names the calls by which the views of the growth screens reach whatever handles them; of the
 * controllers here, CardMergeController takes the two execute interfaces and EvolutionController
 * the evolution one.
 */
namespace Duzoru.EventHandler.Card;

public interface ICardMergeSelectCompleteEventHandler
{
    void OnComplete();
}

public interface ICardMaterialResetEventHandler
{
    void OnReset();
}

public interface ICardSellEventHandler
{
    void OnSellExecute();
}

public interface ICardMergeSelectMaterialEventHandler
{
    void OnSelect(int cardDataId);
    void OnUnSelect(int cardDataId);
}

public interface ICardMergeExecuteEventHandler
{
    void OnConfirm();
    void OnExecute();
}

/// <summary>
/// Differs from ICardMergeExecuteEventHandler's OnExecute by its argument alone, so dropping it
/// would merge instead of leaving.
/// </summary>
public interface ICardMergeTouchScreenEventHandler
{
    /// <param name="isLvMax">The card has nothing left to learn.</param>
    void OnExecute(bool isLvMax);
}

public interface ICardLimitBreakEventHandler
{
    void OnLimitBreakSelectComplete();
    void OnLimitBreakExecute();
}

public interface ICardEvolutionEventHandler
{
    void OnEvolutionSelectComplete();
    void OnEvolutionExecute();
}
