using System.Numerics;

namespace Engine.Widgets;

/// <summary>How far a panel moved.</summary>
public sealed class MovingEventArgs(Vector3 body) : EventArgs
{
    public Vector3 body { get; } = body;
}
