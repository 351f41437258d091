/*
 * Drives the tester's screen in three steps. Begin makes one button per category, choosing a
 * category lists its methods, and choosing a method makes one text field per parameter. OnExecute
 * turns the texts into typed values and invokes the method. The selected method and its fields are
 * replaced together in Select, so they always belong to each other.
 */
using System.Collections;
using System.Reflection;
using Duzoru.Development.Controller;
using Engine;
using LumoCommon.Util;

namespace Duzoru.Test.Api;

/// <summary>Fires single calls by hand: a category, one of its methods, its arguments as text.</summary>
public sealed class ApiTesterController : DebugSceneController, IApiTesterEventHandler
{
    readonly ILookup<string, MethodInfo> catalogue = ApiTestAttribute.FindAll();
    /// <summary>
    /// Kept in the order of the selected method's parameters, because OnExecute pairs the two by
    /// position.
    /// </summary>
    readonly List<MethodArgParts> fields = [];
    MethodInfo? selected;

    [Authored] Node selectCategoryButtonPrefab = null!, selectMethodButtonPrefab = null!, methodArgPartsPrefab = null!;
    [Authored] Node categoryScrollViewContent = null!, methodScrollViewContent = null!, methodArgScrollViewContent = null!;

    public void OnSelectCategory(string categoryName, Button button)
    {
        Log.Debug("OnSelectCategory:" + categoryName);
        Mark(categoryScrollViewContent, button);
        // Drops the method of the former category, which execute would otherwise still fire.
        Select(null);
        SceneObjectUtil.DeleteAllChildren(methodScrollViewContent);
        foreach (var method in catalogue[categoryName])
            selectMethodButtonPrefab.Copy(methodScrollViewContent).Get<MethodSelectButton>()!.SetText(method.Name);
    }

    public void OnSelectMethod(string methodName, Button button)
    {
        Log.Debug("OnSelectMethod:" + methodName);
        Mark(methodScrollViewContent, button);
        // The lookup knows only the name, so two methods of the same name would make it throw.
        Select(typeof(ApiTester).GetMethod(methodName));
    }

    public void OnExecute()
    {
        if (selected == null) return;
        List<object> values = [];
        foreach (var (parameter, field) in selected.GetParameters().Zip(fields))
        {
            // The first unreadable field ends the whole attempt with a popup that shows the
            // expected form; the method is invoked only when all values were read.
            if (TypedArgument.Read(parameter.ParameterType, field.GetValue()) is not { } value)
            {
                OnShowOkPopup($"{parameter.Name} を読めません\n（{TypedArgument.FormOf(parameter.ParameterType)}）", null, null);
                return;
            }
            values.Add(value);
        }
        Log.Debug("OnExecute:" + selected.Name);
        // The target is null because the tester's methods are static.
        selected.Invoke(null, [.. values]);
    }

    protected override IEnumerator Begin()
    {
        foreach (var category in catalogue)
            selectCategoryButtonPrefab.Copy(categoryScrollViewContent).Get<CategorySelectButton>()!.SetText(category.Key);
        yield break;
    }

    void Select(MethodInfo? method)
    {
        selected = method;
        fields.Clear();
        SceneObjectUtil.DeleteAllChildren(methodArgScrollViewContent);
        foreach (var parameter in method?.GetParameters() ?? [])
        {
            var field = methodArgPartsPrefab.Copy(methodArgScrollViewContent).Get<MethodArgParts>()!;
            field.SetKeyName(parameter.Name!);
            field.SetHint(TypedArgument.FormOf(parameter.ParameterType));
            field.SetDefaultValue(parameter.HasDefaultValue ? $"{parameter.DefaultValue}" : "");
            fields.Add(field);
        }
    }

    /// <summary>The chosen one is the one that can't be pressed.</summary>
    static void Mark(Node list, Button chosen)
    {
        // Going through all buttons also makes the formerly chosen one pressable again.
        foreach (var button in list.FindAllDown<Button>()) button.Interactable = button != chosen;
    }
}
