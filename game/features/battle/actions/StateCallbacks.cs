using Engine;

namespace Duzoru.View.Battle;

/// <summary>At most one callback for each state of an avatar. It stays when it has been called.</summary>
public sealed class StateCallbacks
{
    readonly Dictionary<string, Action> callbacks = [];

    public void Set(CharacterState state, Action callback) => callbacks[state.ToString()] = callback;
    public void Remove(CharacterState state) => callbacks.Remove(state.ToString());
    public void Clear() => callbacks.Clear();
    public void Call(StateInfo state) => callbacks.GetValueOrDefault(state.Name)?.Invoke();
}
