/*
 * Two buttons that hand their click to the scene's controller through ITestAvatarToolEventHandler,
 * so that they need to know nothing of the scene itself.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Development.View;

public interface ITestAvatarToolEventHandler
{
    void OnClickMenuOpenClose();
    void OnClickAvatarDirection(int directionIndex);
}

public sealed class TestAvatarWindowOpenCloseButton : BaseButton<ITestAvatarToolEventHandler>
{
    public override void Execute(ITestAvatarToolEventHandler controller) => controller.OnClickMenuOpenClose();
}

public sealed class TestAvatarAvatarDirectionButton : BaseButton<ITestAvatarToolEventHandler>
{
    /// <summary>
    /// The controller casts this to its AvatarDirection, where 0 is right and 1 is left. Whatever
    /// isn't 0 turns her left, the default of -1 included.
    /// </summary>
    [Authored(Optional = true)] int directionIndex = -1;

    public override void Execute(ITestAvatarToolEventHandler controller) => controller.OnClickAvatarDirection(directionIndex);
}
