using System.Numerics;

namespace Engine.Tweens;

/// <summary>A value on its way to another one. It starts by itself; routines can wait for it.</summary>
public abstract class Tween : IOperation
{
    public bool IsPlaying => false;

    public bool IsDone => !IsPlaying;

    public float Progress => 0;

    public static Tween To(Func<float> get, Action<float> set, float end, float seconds) => throw new NotImplementedException();

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) => throw new NotImplementedException();

    public static Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float seconds) => throw new NotImplementedException();

    public static Tween To(Func<Color> get, Action<Color> set, Color end, float seconds) => throw new NotImplementedException();

    /// <summary>To a place in the parent's space.</summary>
    public static Tween Move(ViewObject target, Vector3 end, float seconds) => throw new NotImplementedException();

    public static Tween MoveWorld(ViewObject target, Vector3 end, float seconds) => throw new NotImplementedException();

    public static Tween Scale(ViewObject target, Vector3 end, float seconds) => throw new NotImplementedException();

    /// <summary>To angles in degrees, never the short way round: from 0 to 360 is a full turn.</summary>
    public static Tween Turn(ViewObject target, Vector3 end, float seconds) => throw new NotImplementedException();

    /// <summary>The alpha of the object's widget or panel, or else of all widgets below it.</summary>
    public static Tween Fade(ViewObject target, float end, float seconds) => throw new NotImplementedException();

    public static Tween Tint(ViewObject target, Color end, float seconds) => throw new NotImplementedException();

    /// <summary>From where the object stands through points in its parent's space, as a smooth curve.</summary>
    public static Tween Path(ViewObject target, IReadOnlyList<Vector3> points, float seconds) => throw new NotImplementedException();

    public static Tween PathWorld(ViewObject target, IReadOnlyList<Vector3> points, float seconds) => throw new NotImplementedException();

    /// <summary>Swings about the place where the object stands, ever less, and ends there.</summary>
    public static Tween Shake(ViewObject target, Vector3 amplitude, float seconds) => throw new NotImplementedException();

    /// <summary>Stops all tweens of an object, and of all objects below it if asked; their completions never run.</summary>
    public static void StopAll(ViewObject target, bool below = false) { }

    public Tween Ease(Ease ease) => this;

    public Tween Delay(float seconds) => this;

    /// <summary>How often the way is run, -1 for ever; with ping-pong each way back counts.</summary>
    public Tween Loops(int count = -1, bool pingPong = false) => this;

    /// <summary>Ends the tween with this object; a new tween of the same property replaces it.</summary>
    public Tween Of(ViewObject target, string? property = null) => this;

    public Tween OnStep(Action action) => this;

    public Tween OnDone(Action action) => this;

    /// <summary>Leaves the value where it is; the completion never runs.</summary>
    public void Stop() { }

    /// <summary>Goes to the end at once and completes.</summary>
    public void Finish() { }

    /// <summary>Puts the start value back and stops.</summary>
    public void Rewind() { }

    internal static void StepAll(float seconds) { }

    internal static void Reset() { }
}
