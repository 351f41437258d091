namespace Duzoru.View.Common.Header;

/// <summary>The player's level, stamina and money at the top of most screens.</summary>
public sealed class HeaderCanvas : BarCanvas<HeaderCanvas>;
