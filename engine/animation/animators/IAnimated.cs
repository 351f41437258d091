namespace Engine;

/// <summary>A component that takes part in the animators' stage of the frame.</summary>
interface IAnimated
{
    void Step(float seconds);

    /// <summary>Shows the first moment of what has begun after that stage, so that nothing flashes up unposed.</summary>
    void ShowBegun() { }
}
