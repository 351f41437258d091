using LumoCommon;

namespace Duzoru.View.Common.Transition;

/// <summary>Marks the canvas that covers the change from one scene to the next.</summary>
public sealed class TransitionCanvas : SceneSingleton<TransitionCanvas>;
