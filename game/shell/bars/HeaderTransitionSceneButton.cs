namespace Duzoru.View.Common.Header;

/// <summary>Leads from the header to a scene.</summary>
public sealed class HeaderTransitionSceneButton : TransitionSceneButton;
