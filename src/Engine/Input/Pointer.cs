using System.Numerics;

namespace Engine.Input;

/// <summary>
/// The mouse or finger. The front-most enabled <see cref="TouchBox"/> under it hears of it by these messages: OnPress
/// (bool), OnDrag (Vector2), OnClick, OnDoubleClick, OnSelect (bool), OnHover (bool), OnScroll (float), OnSubmit. What is
/// dragged onto it comes by OnCarry (ViewObject); see <see cref="Carried"/>.
/// Positions and drags are in virtual pixels, origin at the bottom left, y upwards.
/// </summary>
public static partial class Pointer
{
    /// <summary>How far the pointer may move in a click that asks for stillness.</summary>
    public const float ClickThreshold = 10f;

    private const float DoubleClickSeconds = 0.35f;

    public static Vector2 Position { get; private set; }

    /// <summary>The movement of this frame.</summary>
    public static Vector2 Delta { get; private set; }

    /// <summary>The movement since the last press.</summary>
    public static Vector2 TotalDelta { get; private set; }

    public static bool IsDown { get; private set; }

    /// <summary>The object that was pressed and not yet released. It gets all drags and the release, come what may.</summary>
    public static ViewObject? Pressed { get; private set; }

    /// <summary>The object under a resting pointer; while something is pressed, that object or none.</summary>
    public static ViewObject? Hovered { get; private set; }

    /// <summary>The object that was clicked last, until something else is pressed; typing goes to it.</summary>
    public static ViewObject? Selected { get; private set; }

    /// <summary>What lay under the pointer when it was last pressed, dragged or released: also where a drop lands.</summary>
    public static ViewObject? LastHit { get; private set; }

    /// <summary>The point of the world, on the object's own plane, at which it was.</summary>
    public static Vector3 LastHitPoint { get; private set; }

    /// <summary>The camera that draws the touched object; without one the root camera.</summary>
    public static Camera? Camera => (Pressed ?? LastHit) is { } thing && thing.IsAlive() ? HitTesting.CameraOf(thing) : RootCamera;

    /// <summary>This press is a click only if the pointer hardly moved. Each press starts without it.</summary>
    public static bool ClickNeedsStillness { get; set; }

    /// <summary>
    /// Whether the game takes no touches at present: by the flag of the root camera, or because the player still sees the scene before.
    /// </summary>
    public static bool IsLocked => Display.ShowsOldScene || RootCamera is { TakesTouches: false };

    // Others may lie over it and draw particles or a battle.
    private static Camera? RootCamera => HitTesting.CameraOf(1 << Layers.Default);

    /// <summary>Where the pointer is in the world, at the depth 0.</summary>
    public static Vector3 WorldPoint => Camera?.ToWorld(Position) ?? Vector3.Zero;

    /// <summary>The point under the pointer on the plane of an object (its z = 0), in that object's own space.</summary>
    public static Vector3 OnPlaneOf(ViewObject space)
    {
        var world = WorldPoint;
        return HitTesting.TryFind(space, new Vector2(world.X, world.Y), 0, out var local) ? new Vector3(local, 0) : Vector3.Zero;
    }

    /// <summary>The object that a touch would reach, leaving out one object with all below it.</summary>
    public static ViewObject? HitTest(Vector2 screen, ViewObject? except = null) => HitTesting.Find(screen, except)?.Object;

    /// <summary>Whether the release that an object hears of isn't the player's. What was dragged goes back then, and nothing is done.</summary>
    public static bool IsCutShort { get; private set; }

    /// <summary>Makes an object the selected one, or none.</summary>
    public static void Select(ViewObject? thing)
    {
        if (Selected == thing)
            return;
        var before = Selected;
        Selected = thing;
        before?.Send("OnSelect", No);
        if (Selected == thing)
            thing?.Send("OnSelect", Yes);
    }

    /// <summary>Releases what is pressed without a click; the pointer does nothing more until it is pressed anew.</summary>
    public static void DropAll()
    {
        var dropped = Pressed;
        Pressed = null;
        unseenBox = null;
        IsCutShort = true;
        dropped?.Send("OnPress", No);
        IsCutShort = false;
    }

    /// <summary>The device has lost its hold on the window, and won't report the release.</summary>
    public static void LetGo()
    {
        Reports.Clear();
        DropAll();
        IsDown = false;
        ReleaseCount++;
    }
}
