/*
 * Holds the tester's buttons and argument field, which keep no logic of their own: each button
 * reports its press to the controller through IApiTesterEventHandler.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Test.Api;

public interface IApiTesterEventHandler
{
    void OnSelectCategory(string categoryName, Button button);
    void OnSelectMethod(string methodName, Button button);
    void OnExecute();
}

public sealed class CategorySelectButton : BaseButton<IApiTesterEventHandler>
{
    [Authored] Text categorySelectButtonText = null!;

    /// <summary>
    /// The node's name doubles as the key that Execute hands back, so renaming the node would make
    /// the controller look up a different category.
    /// </summary>
    public void SetText(string name) => Node.Name = categorySelectButtonText.Content = name;
    public override void Execute(IApiTesterEventHandler controller) => controller.OnSelectCategory(Node.Name, Button);
}

public sealed class MethodSelectButton : BaseButton<IApiTesterEventHandler>
{
    [Authored] Text methodSelectButtonText = null!;

    /// <summary>
    /// Must be the exact method name, since the controller finds the method by what Execute reads
    /// from the node.
    /// </summary>
    public void SetText(string name) => Node.Name = methodSelectButtonText.Content = name;
    public override void Execute(IApiTesterEventHandler controller) => controller.OnSelectMethod(Node.Name, Button);
}

public sealed class ExecuteButton : BaseButton<IApiTesterEventHandler>
{
    public override void Execute(IApiTesterEventHandler controller) => controller.OnExecute();
}

public sealed class MethodArgParts : Component
{
    [Authored] Text methodArgKeyText = null!, hint = null!;
    [Authored] TextInput methodArgInputField = null!;

    public void SetKeyName(string name) => Node.Name = methodArgKeyText.Content = name;
    public void SetHint(string text) => hint.Content = text;
    public void SetDefaultValue(string text) => methodArgInputField.Value = text;
    /// <summary>
    /// Gives the raw text; it is checked only when the call is executed.
    /// </summary>
    public string GetValue() => methodArgInputField.Value;
}
