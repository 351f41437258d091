namespace Engine;

/// <summary>Where scenes and templates come from.</summary>
public interface ISceneFiles
{
    bool HasScene(string name);

    /// <summary>Makes the objects of a scene, filled but not yet in the world.</summary>
    IReadOnlyList<Node> BuildScene(string name);

    /// <summary>The template itself, which never wakes: copy it. Throws when there is none.</summary>
    Node Template(string name);
}
