/*
 * Looks through the templates and scenes for controls that answer a tap but have neither a
 * SoundEventTrigger nor a NoClick, and reports each as a Problem.
 */
using Engine;

namespace LumoCommon.Manager.Sound;

/// <summary>Finds the buttons, switches and drop-downs whose sound has been forgotten.</summary>
public static class ClickCheck
{
    /// <summary>
    /// The spreads are walked to their end before this returns, so one call builds all the scenes.
    /// </summary>
    public static IEnumerable<Problem> Run(ContentFiles files) =>
    [
        .. files.TemplatePaths.SelectMany(template => MuteIn(template.Value, [files.Template(template.Key)])),
        .. files.ScenePaths.SelectMany(scene => MuteIn(scene.Value, files.BuildScene(scene.Key))),
    ];

    /// <summary>
    /// Hidden controls are included. The node's path in the message tells where to look, as the
    /// line is given as 1 throughout.
    /// </summary>
    static IEnumerable<Problem> MuteIn(string file, IEnumerable<Node> roots) =>
        from control in roots.SelectMany(static root => root.FindAllDown<Control>(inactiveToo: true))
        where control is ITapHandler && control.Get<SoundEventTrigger>() == null && control.Get<NoClick>() == null
        select new Problem(new FileLine(file, 1),
            $"{control.Node.Path} makes no sound: put a SoundEventTrigger before its {control.GetType().Name}, or say NoClick.");
}
