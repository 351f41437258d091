using Engine;

namespace Duzoru.View.Avatar;

/// <summary>For trying things out: three costumes that are named in a file, not loaded.</summary>
public abstract class AvatarBodies : Component
{
    [Authored] protected Texture leftBodyTexure = null!, rightBodyTexure = null!;
    [Authored] Texture leftBodyTexure2 = null!, rightBodyTexure2 = null!, leftBodyTexure3 = null!, rightBodyTexure3 = null!;

    /// <summary>1 to 3.</summary>
    [Authored(Optional = true)] protected int bodyId = 1;

    protected (Texture Left, Texture Right) Body => bodyId switch
    {
        2 => (leftBodyTexure2, rightBodyTexure2),
        3 => (leftBodyTexure3, rightBodyTexure3),
        _ => (leftBodyTexure, rightBodyTexure),
    };
}
