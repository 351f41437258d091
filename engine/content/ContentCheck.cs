/*
 * Collects the mistakes in all content by building it. Run opens the files with its own list as
 * their listener, builds each template and scene, adds what the film check finds, then sorts and
 * thins the list. Reports without CopiedInto are sorted to the front first, so that of equal ones
 * the template's own is kept. Look is the part that Builder.Fill calls for each component while
 * Thorough is set.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Reads every scene, template and film, and tells all that's wrong with them.</summary>
public static class ContentCheck
{
    /// <param name="open">Opens the files as the game does, with this as their <see cref="ContentFiles.Complain"/>.</param>
    public static IReadOnlyList<Problem> Run(Func<Action<Problem>, ContentFiles> open)
    {
        var problems = new List<Problem>();
        var files = open(problems.Add);
        // Must come before anything is built: Builder.Fill asks for it, and a template is built
        // once and then kept.
        files.Thorough = true;
        problems.AddRange(files.Doubles);
        foreach (var (name, path) in files.TemplatePaths) Try(path, () => files.Template(name));
        foreach (var (name, path) in files.ScenePaths) Try(path, () => files.BuildScene(name));
        problems.AddRange(FilmCheck.Run(files));
        // a mistake in a template shows again in each of its copies
        return [.. problems.OrderBy(static problem => problem.CopiedInto != null)
            .DistinctBy(static problem => (problem.At, problem.Message))
            .OrderBy(static problem => problem.At.File, StringComparer.Ordinal).ThenBy(static problem => problem.At.Line)];

        void Try(string path, Action read)
        {
            try { read(); }
            catch (ContentException exception) { problems.Add(exception.Problem); }
            catch (FormatException exception) { problems.Add(new Problem(new FileLine(path, 1), exception.Message)); }
        }
    }

    /// <summary>What can only be seen when all objects of a file are filled.</summary>
    internal static void Look(Component component, FileLine at, Action<FileLine, string> complain)
    {
        // A check that gives no line is reported at the component's own.
        if (component is ISelfChecked own) own.Check((message, line) => complain(line ?? at, message));
        foreach (var member in AuthoredMember.Of(component.GetType()))
        {
            var held = member.Get(component);
            // Names gives null for values it can't list, and then the order isn't checked.
            if (member.Member.GetCustomAttribute<ForEachAttribute>() is { } order && Names(held) is { } names && !order.Fits(names))
                complain(at, $"{component.GetType().Name}.{member.InFiles} needs {string.Join(' ', order.Members)} in this order, "
                    + $"but holds {string.Join(' ', names)}.");
            if (member.Member.GetCustomAttribute<AsksAttribute>() is not { } asks) continue;
            // A single value is wrapped to be walked like a list, and OfType drops null. Each wish
            // is split at its first space, so "clip Run fast" asks for kind "clip" and name "Run
            // fast"; one without a space is reported as missing.
            foreach (var asked in (held as IEnumerable ?? new[] { held }).OfType<IAnswers>())
                foreach (var wanted in asks.Wanted)
                    if (wanted.Split(' ', 2) is not [var kind, var name] || !asked.Has(kind, name))
                        complain(at, $"{component.GetType().Name}.{member.InFiles} asks for the {wanted}, "
                            + $"which {(asked as Component)?.Node.Name} doesn't have.");
        }
    }

    /// <summary>
    /// A hole becomes an empty name instead of being dropped, so that the names after it keep their
    /// positions.
    /// </summary>
    static List<string>? Names(object? held) => held switch
    {
        IShowsOneOf shows => [.. shows.Views.Select(static view => view?.Name ?? "")],
        IEnumerable<Component?> parts => [.. parts.Select(static part => part?.Node.Name ?? "")],
        IEnumerable<Sprite?> pictures => [.. pictures.Select(static picture => picture?.Name ?? "")],
        _ => null,
    };
}
