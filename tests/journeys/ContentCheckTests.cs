/*
 * Runs ContentCheck over the game's content and fails with its problems, one a line.
 */
using App;
using Engine;

namespace Tests;

public class ContentCheckTests
{
    [Fact]
    public void All_scenes_and_templates_are_whole()
    {
        var problems = ContentCheck.Run(GameContent.Open);
        if (problems.Count > 0) Assert.Fail(string.Join('\n', problems));
    }
}
