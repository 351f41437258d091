namespace Duzoru.EventHandler.Common;

/// <summary>Shows another page of a list, then tells the pager.</summary>
public interface IPagingEventHandler
{
    void ChangePage(int page);
}

public interface ISkipEventHandler
{
    void OnSkip();
}
