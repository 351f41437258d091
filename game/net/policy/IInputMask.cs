namespace Duzoru.View.Common;

/// <summary>What the full-screen blocker stands for; showing a kind twice is the same as once.</summary>
public enum MaskType { Api = 0, Transition = 1, Scene = 2, Purchase = 3 }

/// <summary>Keeps the player's fingers off the screen. The scene shell brings the real one.</summary>
public interface IInputMask
{
    void Show(MaskType type);
    void Hide(MaskType type);
}
