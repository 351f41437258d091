/*
 * Creates the host selector's views from templates named after their classes, and manages the list
 * of hosts. The controller fills the list with headings and hosts; a tap on a host goes through
 * SetSelectedUrl, and the controller reads the choice and the typed UUID when saving.
 */
using Engine;
using LumoCommon;

namespace Duzoru.View.Login;

public sealed class LoginHostSelectorBackView : SceneSingleton<LoginHostSelectorBackView>
{
    public static LoginHostSelectorBackView Create() =>
        World.Current.Files.Template(nameof(LoginHostSelectorBackView)).Copy().Get<LoginHostSelectorBackView>()!;
}

/// <summary>The hosts under the names of their environments. Exactly the chosen one is on.</summary>
public sealed class LoginHostSelectorMainView : SceneSingleton<LoginHostSelectorMainView>
{
    int itemCount;
    /// <summary>
    /// Empty until a host is chosen, in which case saving leaves the stored host as it was.
    /// </summary>
    string selectedDomainUrl = "";

    [Authored] Node hostList = null!, hostListHeadingPrefab = null!, hostListUrlPrefab = null!;
    [Authored] TextInput uuidInputField = null!;

    public static LoginHostSelectorMainView Create() =>
        World.Current.Files.Template(nameof(LoginHostSelectorMainView)).Copy().Get<LoginHostSelectorMainView>()!;

    public string GetUuid() => uuidInputField.Value;
    public string GetSelectedDomainUrl() => selectedDomainUrl;

    public LoginHostSelectorMainView SetUUID(string uuid)
    {
        uuidInputField.Value = uuid;
        return this;
    }

    public LoginHostSelectorMainView SetSelectedUrl(string url)
    {
        // Set before the toggles change: if switching the former host off raises its OnChange,
        // that handler must no longer take it for the chosen one.
        selectedDomainUrl = url;
        foreach (var toggle in hostList.FindAllDown<Toggle>()) toggle.On = toggle.Node.FindDown<Text>()!.Content == url;
        return this;
    }

    public void CreateHeadingItem(string name) => AddItem(hostListHeadingPrefab, name);

    public void CreateURLItem(string url)
    {
        var toggle = AddItem(hostListUrlPrefab, url).Get<Toggle>()!;
        // Set before the handler is added, so that this first state doesn't count as a tap.
        toggle.On = url == selectedDomainUrl;
        // a tap on the chosen one would switch it off
        toggle.OnChange.Add(on => { if (on || url == selectedDomainUrl) SetSelectedUrl(url); });
    }

    Node AddItem(Node template, string text)
    {
        var item = template.Copy(hostList);
        // Headings and hosts share one count: 000, 001, 002.
        item.Name = $"{itemCount++:D3}";
        item.FindDown<Text>(inactiveToo: true)!.Content = text;
        return item;
    }
}
