/*
 * Builds a rich-text label from fields and properties picked with Add. GetLabel reads them by
 * reflection at each call, so the values are those of that moment.
 */
using System.Reflection;
using Engine;

namespace Duzoru.Development.View;

/// <summary>Chosen members of components with their present values, a line each.</summary>
public sealed class SceneWindowLabel
{
    /// <summary>
    /// Add fills exactly one of field and property, which GetLabel relies on when it takes the
    /// property unchecked.
    /// </summary>
    public sealed record SceneWindowLabelObject(Component component, FieldInfo? field, PropertyInfo? property);

    readonly List<SceneWindowLabelObject> list = [];

    public void Add(Component component, FieldInfo field) => list.Add(new(component, field, null));
    public void Add(Component component, PropertyInfo property) => list.Add(new(component, null, property));
    public void Clear() => list.Clear();

    public string GetLabel() => string.Join('\n', list.Select(static entry => entry.field is { } field
        ? Line(field.Name, field.GetValue(entry.component))
        : Line(entry.property!.Name, entry.property.GetValue(entry.component))));

    /// <summary>
    /// Numbers are written in the invariant culture, and null leaves the value blank.
    /// </summary>
    static string Line(string name, object? value) =>
        FormattableString.Invariant($"<color=#00AFFFFF>{name}:</color> <color=#CC6600FF>{value}</color>");
}
