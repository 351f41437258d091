using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>Short notices, such as why the server has refused something. They stand one below the other, each for a moment.</summary>
public sealed class GvgBattleSystemMessageRootView : Component
{
    const int MostLines = 3;

    [Authored] Node gvgBattleSystemMessagePrefab = null!;

    public void CreateMessage(string message)
    {
        if (Node.Children.Count >= MostLines) Node.Children[0].DestroyNow();
        gvgBattleSystemMessagePrefab.Copy(Node).Get<GvgBattleSystemMessageView>()!.SetText(message);
    }
}

public sealed class GvgBattleSystemMessageView : Component
{
    [Authored] Text text = null!;

    public void SetText(string text) => this.text.Content = text.Literal();

    /// <summary>Called by its clip.</summary>
    public void OnFinish() => Node.Destroy();
}
