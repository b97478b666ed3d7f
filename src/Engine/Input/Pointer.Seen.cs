using System.Numerics;

namespace Engine.Input;

// A press counts only for what the player could have seen. Who clicks twice where once was meant hits with the second click what the first
// has brought there: the OK of a question that nobody read, or the same button at its next price. Who waits for an answer taps on until
// something happens, and a moment longer.
public static partial class Pointer
{
    /// <summary>Presses that are no further apart are meant for the same spot, also those of a finger.</summary>
    private const float SpotSize = 30;

    /// <summary>Clicks that follow each other more closely are one burst, which is meant for what lay there at its beginning.</summary>
    private const float BurstGap = 0.2f;

    /// <summary>The pause by which those who have tapped in vain show that they have noticed the answer.</summary>
    private const float RestSeconds = 0.6f;

    /// <summary>Who has had something before their eyes for so long means it, however fast they tap.</summary>
    private const float LongestLook = 2;

    private static Tap? lastTap;
    private static bool awaitsAnswer;
    private static double askedAt;
    private static double answeredAt;

    /// <summary>
    /// The player waits for an answer, and touch is locked until it comes. It may change what any button does, unlike a lock that only lets
    /// something move.
    /// </summary>
    public static bool AwaitsAnswer
    {
        get => awaitsAnswer;
        set
        {
            if (awaitsAnswer == value)
                return;
            awaitsAnswer = value;
            if (value)
                askedAt = Clock.GameTime;
            else
                answeredAt = Clock.GameTime;
        }
    }

    /// <summary>
    /// Whether a press follows a tap at the same spot too soon: its target has come since, or an answer may have changed it. What stays as it
    /// is can be clicked as fast as one likes.
    /// </summary>
    private static bool IsUnseen(TouchBox target)
    {
        if (!Display.HasWindow || lastTap is not { } tap || !IsAt(tap))
            return false;
        double newSince = Math.Max(Math.Max(target.NewSince, answeredAt), Display.SceneSeenSince);
        bool isSame = HitTest(tap.Point) == tap.Clicked;
        if (isSame && newSince < tap.Time)
            return false;

        double now = Clock.GameTime;
        double seen = now - Math.Max(newSince, tap.Time);
        double rest = now - tap.LastTime;
        bool isMeant = tap.IsInVain
            ? Math.Min(seen, rest) >= RestSeconds || (seen >= LongestLook && !isSame)
            : seen >= DoubleClickSeconds && (rest >= BurstGap || seen >= LongestLook);
        if (!isMeant)
            lastTap = tap with { LastTime = now };
        return !isMeant;
    }

    private static void NoteWaitingTap()
    {
        double now = Clock.GameTime;
        Tap tap = lastTap is { } before && IsAt(before) ? before : new Tap(null, Position, now);
        // The second half of a double click is no impatience yet, and neither is a click that meets a request by chance.
        lastTap = tap with { LastTime = now, IsInVain = tap.IsInVain || now - askedAt >= DoubleClickSeconds };
    }

    private static bool IsAt(Tap tap) => Vector2.Distance(Position, tap.Point) <= SpotSize;

    /// <summary>A click, and the taps after it that have reached nothing.</summary>
    /// <param name="Clicked">None when already the first reached nothing.</param>
    private readonly record struct Tap(ViewObject? Clicked, Vector2 Point, double Time)
    {
        public double LastTime { get; init; } = Time;

        /// <summary>The player has tapped on while an answer was awaited.</summary>
        public bool IsInVain { get; init; }
    }
}
