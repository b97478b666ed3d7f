using System.Numerics;

namespace Engine.Input;

/// <summary>
/// The mouse or finger. The front-most enabled <see cref="TouchBox"/> under it hears of it by these messages: OnPress
/// (bool), OnDrag (Vector2), OnClick, OnDoubleClick, OnSelect (bool), OnHover (bool), OnScroll (float), OnSubmit.
/// Positions and drags are in virtual pixels, origin at the bottom left, y upwards.
/// </summary>
public static partial class Pointer
{
    /// <summary>How far the pointer may move in a click that asks for stillness.</summary>
    public const float ClickThreshold = 10f;

    public static Vector2 Position { get; private set; }

    /// <summary>The movement of this frame.</summary>
    public static Vector2 Delta { get; private set; }

    /// <summary>The movement since the last press.</summary>
    public static Vector2 TotalDelta { get; private set; }

    public static bool IsDown { get; private set; }

    /// <summary>The object that was pressed and not yet released.</summary>
    public static ViewObject? Pressed { get; private set; }

    public static ViewObject? Hovered { get; private set; }

    /// <summary>The object that was clicked last, until something else is pressed; typing goes to it.</summary>
    public static ViewObject? Selected { get; private set; }

    /// <summary>The object that was touched last, and the point of the world at which it was.</summary>
    public static ViewObject? LastHit { get; private set; }

    public static Vector3 LastHitPoint { get; private set; }

    /// <summary>The camera that draws the touched object; without a touch the front-most one.</summary>
    public static Camera? Camera => null;

    /// <summary>This press is a click only if the pointer hardly moved. Each press starts without it.</summary>
    public static bool ClickNeedsStillness { get; set; }

    /// <summary>Whether the game takes no touches at present: the flag of the root camera.</summary>
    public static bool IsLocked => false;

    /// <summary>Where the pointer is in the world, at the depth 0.</summary>
    public static Vector3 WorldPoint => default;

    /// <summary>The point under the pointer on the plane of an object (its z = 0), in that object's own space.</summary>
    public static Vector3 OnPlaneOf(ViewObject space) => default;

    /// <summary>The object that a touch would reach, leaving out one object with all below it.</summary>
    public static ViewObject? HitTest(Vector2 screen, ViewObject? except = null) => null;

    /// <summary>Makes an object the selected one, or none.</summary>
    public static void Select(ViewObject? thing) { }

    /// <summary>Releases what is pressed without a click; the pointer does nothing more until it is pressed anew.</summary>
    public static void DropAll() { }

    /// <summary>What the device reports. All of it is delivered in the next frame, however fast it came.</summary>
    public static void Feed(Vector2 position, bool down) { }

    /// <summary>The wheel, in notches; up is positive.</summary>
    public static void Scroll(float notches) { }

    internal static void Step() { }

    internal static void Reset() { }
}
