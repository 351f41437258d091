/*
 * Builds the console's rows once, when the component is created: reflection finds the marked
 * members of the options type, a heading is copied for a category and a row for a member. Rows
 * with a value leave a closure in a shared list that runs on every frame, so the screen follows
 * the options. Switches and buttons act on the options through one guarded call, which logs how it
 * went.
 */
using System.Reflection;
using Duzoru.Controller.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Development.View;

/// <summary>A row for each of the <see cref="DebugConsoleOptions"/>, with values that are kept fresh while it's open.</summary>
public sealed class DebugConsolePanel : Component
{
    readonly List<Action> refreshers = [];

    [Authored] Node rows = null!;
    [Authored] Node heading = null!, valueRow = null!, switchRow = null!, commandRow = null!;
    [Authored] Toggle logTab = null!;

    /// <summary>Itself, and what its rows are copies of.</summary>
    public IEnumerable<Node> Templates => [Node, valueRow, switchRow, commandRow];

    static DebugConsoleOptions Options => DebugConsoleOptions.Current;

    public void Close() => DebugConsole.Current?.Hide();

    public void GoToTop()
    {
        Close();
        BaseController.Instance?.OnTransitionSceneStart(SceneType.Top);
    }

    protected override void OnCreated()
    {
        foreach (var category in DebugOptionAttribute.FindAll(typeof(DebugConsoleOptions)))
        {
            heading.Copy(rows).Get<Text>()!.Content = category.Key;
            // The sort is stable: members with an equal Sort keep the order of FindAll, values
            // before operations.
            foreach (var (member, option) in category.OrderBy(static entry => entry.Option.Sort))
            {
                // The cast holds because the attribute may stand on properties and methods only.
                var row = member is PropertyInfo property ? AddValue(property) : AddCommand((MethodInfo)member);
                row.Name = member.Name;
                row.Find("Title")!.Get<Text>()!.Content = option.DisplayName + (option.Scene is { } scene ? $"（{scene}）" : "");
            }
        }
    }

    protected override void OnFrame()
    {
        foreach (var refresh in refreshers) refresh();
    }

    Node AddValue(PropertyInfo property)
    {
        if (property.PropertyType == typeof(bool)) return AddSwitch(property);
        var row = valueRow.Copy(rows);
        var text = row.Find("Value")!.Get<Text>()!;
        // Options is read anew on each run, so the row follows when Current becomes another
        // object.
        refreshers.Add(() => text.Content = $"{property.GetValue(Options)}");
        return row;
    }

    Node AddSwitch(PropertyInfo property)
    {
        var row = switchRow.Copy(rows);
        var toggle = row.FindDown<Toggle>(inactiveToo: true)!;
        refreshers.Add(() => toggle.On = IsOn());
        // Only a value that differs from the option is written, so a change that merely mirrors it
        // sets and logs nothing. If the setter throws, the next refresh puts the toggle back.
        toggle.OnChange.Add(on => { if (on != IsOn()) Try(property.Name, () => property.SetValue(Options, on)); });
        return row;

        bool IsOn() => property.GetValue(Options) is true;
    }

    Node AddCommand(MethodInfo command)
    {
        var row = commandRow.Copy(rows);
        row.Get<Button>()!.OnClick.Add(() => Try(command.Name, () => command.Invoke(Options, null)));
        return row;
    }

    /// <summary>
    /// Reflection wraps what the member throws in a TargetInvocationException, so its inner
    /// exception is the one worth logging. Other exceptions pass through.
    /// </summary>
    void Try(string name, Action operation)
    {
        try
        {
            operation();
            Log.Debug($"{name}: done");
        }
        catch (TargetInvocationException failure)
        {
            Log.Warning($"{name}: {failure.InnerException}");
            // Shows the console again, on its log, even if the operation had closed it.
            Node.Active = logTab.On = true;
        }
    }
}
