using Engine;

namespace Duzoru.View.Common;

/// <summary>Two buttons in one place: each shows while the other's state holds, and leads to its own.</summary>
public sealed class OnOffButtonView : Component
{
    bool _currentState;

    [Authored] Node OnButton = null!;
    [Authored] Node OffButton = null!;

    protected override void OnCreated() => Set(false);

    public void On() => Set(true);
    public void Off() => Set(false);
    public bool GetEnable() => _currentState;

    void Set(bool state)
    {
        _currentState = state;
        OnButton.Active = !state;
        OffButton.Active = state;
    }
}
