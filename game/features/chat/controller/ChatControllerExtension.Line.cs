using System.Collections;
using Duzoru.Net.Common;
using Engine;
using Zephan.Reflector;

namespace Duzoru.Controller.Chat;

/// <summary>Waiting for the relay and the server, neither for ever nor for a player who has gone elsewhere.</summary>
public sealed partial class ChatControllerExtension
{
    const float Patience = 10;
    const string NoLine = "チャットに接続できませんでした";

    /// <summary>Counts the player's moves between tabs, lists and rooms.</summary>
    int step;
    Routine? waiting;

    protected override void OnDestroyed() => step++;

    /// <summary>An answer that comes after the player's next move is dropped.</summary>
    Action<T> Current<T>(Action<T> answer)
    {
        var asked = step;
        return result =>
        {
            if (asked == step) answer(result);
        };
    }

    /// <summary>Shows something as soon as there is a popup to show it in, unless the player has moved on by then.</summary>
    IEnumerator WithPopup(Action show)
    {
        var asked = step;
        while (chatTop == null && asked == step) yield return null;
        if (asked == step) show();
    }

    /// <summary>The player makes a move: she is in no room, and what she waited for no longer counts.</summary>
    void TurnAway()
    {
        step++;
        waiting?.Stop();
        (currentChatRoom, isPreparePopup) = (null, false);
        chat.ExitRooms();
    }

    /// <summary>The chat client waits for the relay before each of its calls, and would do so for ever.</summary>
    void WhenConnected(Action then)
    {
        var relay = ReflectorConnector.Instance;
        Await(IsOpen, () =>
        {
            relay.CreateDefaultConnection().Attach(ReflectorConnection.ListenerEventNameServerExeption, OnRefused);
            then();
        });

        bool IsOpen()
        {
            relay.Open(chat.ReflectorUrl);
            return relay.IsOpen();
        }
    }

    void Await(Func<bool> isReady, Action? then = null)
    {
        waiting?.Stop();
        if (isReady()) then?.Invoke();
        else waiting = Run(Steps());

        IEnumerator Steps()
        {
            var end = World.Now + Patience;
            yield return Wait.Until(() =>
            {
                // what is asked for may be what the player is being asked about
                if (Busy.IsAsked) end = World.Now + Patience;
                return isReady() || World.Now >= end;
            });
            waiting = null;
            if (isReady()) then?.Invoke();
            else GiveUp(NoLine);
        }
    }

    /// <summary>Leaves the tabs, each of which tries again.</summary>
    void GiveUp(string reason)
    {
        TurnAway();
        chatTop?.ShowNothing();
        Say(reason);
    }

    /// <summary>The relay's way to refuse a message, or the entry into a room.</summary>
    void OnRefused(string? text)
    {
        if (text == null || chatTop == null) return;
        var reason = JsonUtility.Text(JsonUtility.ResponseToJson(text, out _), "reason").Literal();
        if (currentChatRoom == null) GiveUp(reason);
        else NotSent(reason);
    }
}
