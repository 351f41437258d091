using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>Short notices, such as why the server has refused something. They stand one below the other, each for a moment.</summary>
public sealed class GvgBattleSystemMessageRootView : Component
{
    const int MostLines = 3;

    [Authored] Node gvgBattleSystemMessagePrefab = null!;

    public void CreateMessage(string message)
    {
        // whoever taps a resting card again and again reads the reason once, and still sees the stage
        var said = Node.Children.FirstOrDefault(line => line.Get<GvgBattleSystemMessageView>()!.Says(message));
        (said ?? (Node.Children.Count >= MostLines ? Node.Children[0] : null))?.DestroyNow();
        gvgBattleSystemMessagePrefab.Copy(Node).Get<GvgBattleSystemMessageView>()!.SetText(message);
    }
}

public sealed class GvgBattleSystemMessageView : Component
{
    [Authored] Text text = null!;

    public void SetText(string text) => this.text.Content = text.Literal();

    public bool Says(string words) => text.Content == words.Literal();

    /// <summary>Called by its clip.</summary>
    public void OnFinish() => Node.Destroy();
}
