/*
 * Runs the checks of scenes, templates, popups and buttons over the game's content, and looks up a
 * scene for each name of SceneType.
 */
using App;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Tests.Content;

public class ContentCheckTests
{
    [Fact]
    public void All_scenes_and_templates_are_whole()
    {
        var problems = ContentCheck.Run(GameContent.Open);
        // popups and buttons can only be looked for in scenes that can be read
        if (problems.Count == 0 && GameContent.Open() is var files) problems = [.. PopupCheck.Run(files), .. ClickCheck.Run(files)];
        if (problems.Count > 0) Assert.Fail(string.Join('\n', problems));
    }

    [Fact]
    public void Every_name_of_a_scene_leads_to_one()
    {
        var files = GameContent.Open();
        // The name goes along as the message, so that a failure tells which scene was not found.
        Assert.All(Enum.GetNames<AppDefine.SceneType>(), name => Assert.True(files.HasScene(SceneNames.Resolve(name)), name));
    }
}
