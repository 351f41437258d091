namespace Duzoru.Controller.Common;

/// <summary>For scenes that need nothing beyond what all have.</summary>
public sealed class TemplateController : BaseController;
