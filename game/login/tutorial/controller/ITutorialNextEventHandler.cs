namespace Duzoru.EventHandler.Tutorial;

/// <summary>The player has seen what a step of the tutorial shows, and wants to go on.</summary>
public interface ITutorialNextEventHandler
{
    void OnNextTutorial();
}
