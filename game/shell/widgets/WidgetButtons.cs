/*
 * Neither button acts by itself: Execute hands the press to the controller that it is given, and
 * the movie button adds its authored path.
 */
using Duzoru.EventHandler.Common;
using Engine;

namespace Duzoru.View.Common;

public sealed class CommonListViewChangeButton : BaseButton<ICommonListViewChangeEventHandler>
{
    public override void Execute(ICommonListViewChangeEventHandler controller) => controller.OnChangeView();
}

public sealed class MovieShowButton : BaseButton<IMovieEventHandler>
{
    [Authored] string moviePath = "";

    public override void Execute(IMovieEventHandler controller) => controller.OnClickMovieButton(moviePath);
}
