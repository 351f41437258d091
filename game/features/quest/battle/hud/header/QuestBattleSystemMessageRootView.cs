using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>One line at a time about what happens outside the player's own acts. A new one pushes the old one out.</summary>
public sealed class QuestBattleSystemMessageRootView : Component
{
    [Authored] Node questBattleSystemMessagePrefab = null!;

    public void CreateMessage(string message) => Create().Play(message);

    public Node CreateMessageNoHide(string message)
    {
        var view = Create();
        view.PlayNoHide(message);
        return view.Node;
    }

    public void HideOldMessages() => Node.FindAllDown<QuestBattleSystemMessageView>().ForEach(static old => old.HideForce());

    QuestBattleSystemMessageView Create()
    {
        HideOldMessages();
        return questBattleSystemMessagePrefab.Copy(Node).Get<QuestBattleSystemMessageView>()!;
    }
}
