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
