using System.Numerics;

namespace Engine;

public sealed partial class World
{
    readonly List<InputEvent> happened = [];

    public Pointer Pointer { get; }

    /// <summary>What the player did in this frame; the objects below the pointer, and the field, have heard of it by now.</summary>
    public IReadOnlyList<InputEvent> Happened => happened;

    /// <summary>Whether a finger could press an object now, and if not, what is in its way.</summary>
    public Reach Reach(Node node) => new ReachTest(this).Of(node);

    /// <summary>All objects that answer a finger and that one could press now, back to front, with a spot for it.</summary>
    public List<(Node Node, Vector2 At)> Pressable()
    {
        var reach = new ReachTest(this);
        var found = new List<(Node, Vector2)>();
        foreach (var node in reach.Answering())
            if (reach.Of(node).At is { } at) found.Add((node, at));
        return found;
    }

    void Input()
    {
        happened.Clear();
        while (Inputs.TryDequeue(out var input))
        {
            happened.Add(input);
            Pointer.Handle(input);
            // asked each time: a tap or a key may have led to another field, which takes what follows
            Typing?.Node.Tell<TextInput, InputEvent>(static (field, input) => field.Hear(input), input);
        }
    }
}
