using System.Numerics;

namespace Engine;

/// <summary>Tweens of an object's place: <c>node.MoveTo(...)</c>. All start from where the object is when their delay is over.</summary>
public static class Moves
{
    extension(Node node)
    {
        public Tween<Vector3> MoveTo(Vector3 to, float seconds) =>
            node.Tween(static node => node.Position, static (node, value) => node.Position = value, Mix.Vector3, to, seconds);

        public Tween<float> MoveXTo(float to, float seconds) =>
            node.Tween(static node => node.Position.X, static (node, value) => node.Position = node.Position with { X = value },
                Mix.Float, to, seconds);

        public Tween<float> MoveYTo(float to, float seconds) =>
            node.Tween(static node => node.Position.Y, static (node, value) => node.Position = node.Position with { Y = value },
                Mix.Float, to, seconds);

        /// <summary>To a point of the world, wherever the object hangs.</summary>
        public Tween<Vector3> MoveToWorld(Vector3 to, float seconds) =>
            node.Tween(static node => node.WorldPosition, static (node, value) => node.WorldPosition = value, Mix.Vector3, to, seconds);

        /// <summary>Along a smooth curve through all points, from where it is.</summary>
        public Tween<float> MoveAlong(float seconds, params Vector3[] points) =>
            new PathWalk(node, points, inWorld: false).Over(seconds);

        public Tween<float> MoveAlongWorld(float seconds, params Vector3[] points) =>
            new PathWalk(node, points, inWorld: true).Over(seconds);

        /// <summary>Degrees about x, y and z, through the full angle: 360 is a whole turn.</summary>
        public Tween<Vector3> TurnTo(Vector3 to, float seconds) =>
            node.Tween(static node => node.Turn, static (node, value) => node.Turn = value, Mix.Vector3, to, seconds);

        public Tween<Vector3> ScaleTo(Vector3 to, float seconds) =>
            node.Tween(static node => node.Scale, static (node, value) => node.Scale = value, Mix.Vector3, to, seconds);

        public Tween<Vector3> ScaleTo(float to, float seconds) => node.ScaleTo(new Vector3(to), seconds);

        public Tween<float> ScaleXTo(float to, float seconds) =>
            node.Tween(static node => node.Scale.X, static (node, value) => node.Scale = node.Scale with { X = value },
                Mix.Float, to, seconds);

        public Tween<float> ScaleYTo(float to, float seconds) =>
            node.Tween(static node => node.Scale.Y, static (node, value) => node.Scale = node.Scale with { Y = value },
                Mix.Float, to, seconds);

        /// <summary>Swings out by so much and back.</summary>
        /// <param name="vibrato">Swings a second, but at least there and back.</param>
        /// <param name="elasticity">How far it also swings to the other side, 0 to 1.</param>
        public Tween<Vector3> PunchScale(Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
            node.ScaleTo(by, seconds).Punched(vibrato, elasticity);

        public Tween<Vector3> PunchPosition(Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
            node.MoveTo(by, seconds).Punched(vibrato, elasticity);

        OwnedTween<Node, T> Tween<T>(Func<Node, T> read, Action<Node, T> write, Mix<T> mix, T to, float seconds) where T : struct =>
            new OwnedTween<Node, T>(node, read, write, mix, to, seconds).On(node);
    }

    static Tween<Vector3> Punched(this Tween<Vector3> tween, int vibrato, float elasticity)
    {
        tween.Punch = Punch.Of(tween.Length, vibrato, elasticity);
        return tween.Relative();
    }
}
