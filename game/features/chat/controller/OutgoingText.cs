using Engine;
using Zephan.Chat;

namespace Duzoru.Controller.Chat;

/// <summary>
/// The free text that the player sends: it goes through the filter and over the relay, and is on its way until it is back in
/// the room. She can send no other meanwhile.
/// </summary>
sealed class OutgoingText
{
    string? text;
    Routine? patience;

    /// <summary>The room's newest message when the text first went out.</summary>
    int after;

    public bool IsOnItsWay { get; private set; }

    public void Begin() => IsOnItsWay = true;

    /// <param name="heard">All that has been said in the room.</param>
    /// <param name="patience">Gives it up for lost.</param>
    public void Leave(string text, List<Message> heard, Routine patience)
    {
        if (this.text != text) after = heard.Select(static message => message.messageId).DefaultIfEmpty().Max();
        (this.text, this.patience) = (text, patience);
    }

    /// <summary>Also finds a text that was given up for lost but got through, so that the player doesn't send it twice.</summary>
    public bool IsBack(List<Message> messages, int sender)
    {
        var isBack = text != null
            && messages.Exists(message => message.messageId > after && message.userId == sender && message.data == text);
        if (isBack) Forget();
        return isBack;
    }

    /// <summary>The player may send it again.</summary>
    public void Stop()
    {
        patience?.Stop();
        IsOnItsWay = false;
    }

    public void Forget()
    {
        Stop();
        text = null;
    }
}
