using System.Numerics;

namespace Engine.Input;

public static partial class Pointer
{
    // Messages carry objects; these two are sent often.
    private static readonly object Yes = true;
    private static readonly object No = false;

    private static readonly List<Report> Reports = [];
    private static TouchBox? pressedBox;

    /// <summary>It was pressed before the player can have seen it, so it can't be clicked. It can be dragged.</summary>
    private static TouchBox? unseenBox;

    private static float notches;
    private static bool hasMovedFar;
    private static double pressedAt;
    private static ViewObject? lastClicked;
    private static double lastClickTime;
    private static float lastUse;

    /// <summary>Grows with every release, so that one can ask whether there was one since.</summary>
    internal static int ReleaseCount { get; private set; }

    /// <summary>How long nobody has touched the pointer or pressed a key; from the start of the game on.</summary>
    public static float UnusedSeconds => Clock.RealTime - lastUse;

    /// <summary>What the device reports. All of it is delivered in the next frame, however fast it came.</summary>
    public static void Feed(Vector2 position, bool down)
    {
        bool wasDown = Reports.Count > 0 ? Reports[^1].IsDown : IsDown;
        var report = new Report(position, down, down != wasDown);
        if (!report.IsTurn && Reports.Count > 0 && !Reports[^1].IsTurn)
            Reports[^1] = report;
        else
            Reports.Add(report);
    }

    /// <summary>The wheel, in notches; up is positive.</summary>
    public static void Scroll(float notches) => Pointer.notches += notches;

    internal static void Step()
    {
        Keys.Step();
        Delta = Vector2.Zero;
        ForgetTheGone();
        Carry();
        if (Reports.Count > 0 || notches != 0)
            NoteUse();
        for (int i = 0; i < Reports.Count; i++)
            Deliver(Reports[i]);
        Reports.Clear();
        if (notches != 0 && !Display.ShowsOldScene && Screen.Contains(Position))
            Turn(notches);
        notches = 0;
    }

    internal static void NoteUse() => lastUse = Clock.RealTime;

    internal static void Reset()
    {
        NoteUse();
        Reports.Clear();
        notches = 0;
        Position = Delta = TotalDelta = Vector2.Zero;
        IsDown = ClickNeedsStillness = hasMovedFar = false;
        pressedBox = unseenBox = null;
        lastTap = null;
        awaitsAnswer = false;
        answeredAt = double.MinValue;
        IgnoredPress = "";
        Pressed = Hovered = Selected = LastHit = lastClicked = carried = below = null;
        LastHitPoint = Vector3.Zero;
        Keys.Reset();
    }

    private static void Deliver(Report report)
    {
        var step = report.Position - Position;
        Position = report.Position;
        if (step != Vector2.Zero)
            Move(step);
        if (!report.IsTurn)
            return;
        IsDown = report.IsDown;
        if (IsDown)
            Press();
        else
            Release();
    }

    private static void Move(Vector2 step)
    {
        Delta += step;
        if (!IsDown)
        {
            Hover(HitTest(Position));
            return;
        }

        TotalDelta += step;
        hasMovedFar |= TotalDelta.LengthSquared() > ClickThreshold * ClickThreshold;
        if (unseenBox != null && TotalDelta.LengthSquared() > SpotSize * SpotSize)
        {
            Press(unseenBox);
            ClickNeedsStillness = true;
            step = TotalDelta;
        }

        Look();
        Carry();
        Hover(LastHit == Pressed ? Pressed : null);
        Pressed?.Send("OnDrag", step);
    }

    private static void Press()
    {
        pressedAt = Clock.GameTime;
        TotalDelta = Vector2.Zero;
        hasMovedFar = false;
        ClickNeedsStillness = false;
        unseenBox = null;
        if (AwaitsAnswer)
            NoteWaitingTap();
        // What the player touches there is gone, and something else may lie in its place.
        if (Display.ShowsOldScene)
        {
            IgnoredPress = "It came while the scene before was still shown";
            return;
        }

        var found = Look();
        if (found != null && IsUnseen(found))
            (unseenBox, IgnoredPress) = (found, $"It came before the player can have seen {found.Object}");
        else
            Press(found);
    }

    private static void Press(TouchBox? box)
    {
        unseenBox = null;
        IgnoredPress = "";
        pressedBox = box;
        Pressed = box is { IsRunning: true } ? box.Object : null;
        if (Selected != Pressed)
            Select(null);
        Hover(Pressed);
        Pressed?.Send("OnPress", Yes);
    }

    private static void Release()
    {
        ReleaseCount++;
        var released = Pressed;
        var found = Look();
        bool isOver = released != null && (LastHit == released || (!hasMovedFar && HitTesting.IsAlmostTouched(pressedBox!, Position, found)));
        bool isClick = isOver && !(ClickNeedsStillness && hasMovedFar);
        Pressed = null;
        pressedBox = unseenBox = null;
        if (isClick && released!.Hears("OnClick"))
            lastTap = new Tap(released, Position, Clock.GameTime)
            {
                Words = Words.On(released),
                WordsAround = Words.Around(released),
                List = Display.HasWindow ? SeenList.Around(released) : null,
            };
        else if (released != null && hasMovedFar)
            lastTap = null;
        else
            NoteTap();
        released?.Send("OnPress", No);
        // The release may have hidden or destroyed it.
        if (isClick && released!.IsAlive() && released.Shown)
            Click(released);
        Hover(HitTest(Position));
    }

    private static void Click(ViewObject clicked)
    {
        bool isDouble = lastClicked == clicked && Clock.GameTime - lastClickTime < DoubleClickSeconds;
        lastClicked = isDouble ? null : clicked;
        lastClickTime = Clock.GameTime;
        Select(clicked);
        clicked.Send("OnClick");
        if (isDouble)
            clicked.Send("OnDoubleClick");
    }

    private static TouchBox? Look()
    {
        var box = HitTesting.Find(Position, null);
        LastHit = box?.Object;
        if (box == null)
            return null;
        var world = HitTesting.CameraOf(box.Object)!.ToWorld(Position);
        LastHitPoint = HitTesting.TryFind(box.Object, new Vector2(world.X, world.Y), box.Center.Z, out var local)
            ? box.Object.ToWorldPoint(new Vector3(local, box.Center.Z))
            : world;
        return box;
    }

    private static void Hover(ViewObject? thing)
    {
        if (Hovered == thing)
            return;
        var before = Hovered;
        Hovered = thing;
        before?.Send("OnHover", No);
        if (Hovered == thing)
            thing?.Send("OnHover", Yes);
    }

    private static void Turn(float notches)
    {
        ForgetList();
        var under = HitTest(Position);
        under?.Send("OnScroll", notches);
        // What drags a panel has passed the message on by itself, and so has a scroll bar.
        if (under?.Get<DragsPanel>() is { On: true } || under?.Get<ScrollBar>() is { On: true })
            return;
        (under?.GetInParents<ScrollPanel>() ?? ScrollPanel.FindUnder(Position, under))?.Scroll(notches);
    }

    private static void ForgetTheGone()
    {
        if (Hovered is { Shown: false })
            Hover(null);
        if (Selected is { Shown: false })
            Select(null);
        if (LastHit is { IsGone: true })
            LastHit = null;
        if (lastClicked is { IsGone: true })
            lastClicked = null;
        if (Pressed is not { IsGone: true })
            return;
        Pressed = null;
        pressedBox = null;
    }

    /// <summary>One report of the device; a turn is a press or a release.</summary>
    private readonly record struct Report(Vector2 Position, bool IsDown, bool IsTurn);
}
