using Engine;

namespace Bench;

/// <summary>The measured scenes are built by code.</summary>
sealed class NoScenes : ISceneFiles
{
    public bool HasScene(string name) => false;
    public IReadOnlyList<Node> BuildScene(string name) => throw new FileNotFoundException(name);
    public Node Template(string name) => throw new FileNotFoundException(name);
}
