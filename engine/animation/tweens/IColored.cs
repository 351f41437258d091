namespace Engine;

/// <summary>Something shown whose colour and opacity can be changed, on a canvas or in the world.</summary>
public interface IColored
{
    Color Color { get; set; }
}
