using Engine;

namespace LumoCommon.Core.Common;

// Figures play one clip at a time, so the track is always the first.

public interface ISkeletonPlayStartHandler
{
    void OnPlayStart(SkeletonFigure state, int trackIndex);
}

public interface ISkeletonPlayCompleteHandler
{
    /// <param name="loopCount">How often the clip has come to its end.</param>
    void OnPlayComplete(SkeletonFigure state, int trackIndex, int loopCount);
}

public interface ISkeletonPlayEventHandler
{
    void OnPlayEvent(SkeletonFigure state, int trackIndex, FigureEvent e);
}

/// <summary>Tells every handler on its object what the figures there report in their clips.</summary>
public sealed class SkeletonEventDispatcher : Component
{
    /// <summary>Writes each event's name into the log, for whoever fits a figure to its code.</summary>
    [Authored(Optional = true)] bool isOutputEventLog;

    protected override void OnStarted()
    {
        foreach (var figure in Node.GetAll<SkeletonFigure>()) figure.Heard.Add(e =>
        {
            if (isOutputEventLog) Log.Warning(e.Name);
            Node.TellAll<ISkeletonPlayEventHandler>(handler => handler.OnPlayEvent(figure, 0, e));
        });
    }
}

public sealed class SkeletonPlayStartDispatcher : Component
{
    protected override void OnStarted()
    {
        foreach (var figure in Node.GetAll<SkeletonFigure>())
            figure.Started.Add(_ => Node.TellAll<ISkeletonPlayStartHandler>(handler => handler.OnPlayStart(figure, 0)));
    }
}

public sealed class SkeletonPlayCompleteDispatcher : Component
{
    protected override void OnStarted()
    {
        foreach (var figure in Node.GetAll<SkeletonFigure>())
            figure.Completed.Add(count => Node.TellAll<ISkeletonPlayCompleteHandler>(handler => handler.OnPlayComplete(figure, 0, count)));
    }
}

/// <summary>Hears what is told on its figure's object, and hands it on to the nearest view above.</summary>
public sealed class SkeletonEventRelay : Component, ISkeletonPlayStartHandler, ISkeletonPlayCompleteHandler, ISkeletonPlayEventHandler
{
    public void OnPlayStart(SkeletonFigure state, int trackIndex) =>
        Node.FindUp<ISkeletonPlayStartHandler>(fromParent: true)?.OnPlayStart(state, trackIndex);

    public void OnPlayComplete(SkeletonFigure state, int trackIndex, int loopCount) =>
        Node.FindUp<ISkeletonPlayCompleteHandler>(fromParent: true)?.OnPlayComplete(state, trackIndex, loopCount);

    public void OnPlayEvent(SkeletonFigure state, int trackIndex, FigureEvent e) =>
        Node.FindUp<ISkeletonPlayEventHandler>(fromParent: true)?.OnPlayEvent(state, trackIndex, e);
}
