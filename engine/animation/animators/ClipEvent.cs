using System.Globalization;

namespace Engine;

/// <summary>
/// Calls an operation by its name on all components of the animator's object that have it, with nothing, a text or a record.
/// </summary>
/// <param name="At">Seconds from the start of the clip.</param>
/// <param name="Text">The argument where it's written as a text.</param>
/// <param name="Read">Makes the argument as the type that the operation takes.</param>
public sealed record ClipEvent(float At, string Call, string? Text, Func<Type, object?>? Read, FileLine Line)
{
    /// <summary>The same for whoever listens to a figure that plays by name.</summary>
    internal FigureEvent ForFigure { get; } =
        new(Call, Text ?? "", float.TryParse(Text, CultureInfo.InvariantCulture, out var value) ? value : 0);

    internal bool IsHeardBy(Component component) => Bindings.Operation(component.GetType(), Call) != null;

    internal void Tell(Component component)
    {
        if (Bindings.Operation(component.GetType(), Call) is not { } operation) return;
        try
        {
            var takes = operation.GetParameters();
            new BoundCall(component, operation, takes.Length == 0 ? null : Argument(takes[0].ParameterType),
                TakesValue: false).Invoke(null);
        }
        catch (Exception exception) { Log.Error(component.Path, exception); }
    }

    internal object? Argument(Type type) => type == typeof(string) ? Text : Read?.Invoke(type);
}
