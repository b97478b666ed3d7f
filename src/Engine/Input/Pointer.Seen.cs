using System.Numerics;

namespace Engine.Input;

// A press counts only for what the player could have seen. Who clicks twice where once was meant hits with the second click what the first
// has brought there: the OK of a question that nobody read, or the same button at its next price. Who waits for an answer taps on until
// something happens, and a moment longer.
public static partial class Pointer
{
    /// <summary>Presses that are no further apart are meant for the same spot, also those of a finger.</summary>
    private const float SpotSize = 30;

    /// <summary>Who has tapped in vain rests so long when they have noticed the answer.</summary>
    private const float RestSeconds = 0.6f;

    /// <summary>Who has looked at a locked button for longer presses it again on purpose.</summary>
    private const float LongestAnswer = 2;

    private static Tap? lastTap;

    /// <summary>The player waits for an answer, and touch is locked until it comes. Tells impatience from a lock that only lets something move in.</summary>
    public static bool AwaitsAnswer { get; set; }

    /// <summary>
    /// Whether a press follows a tap at the same spot too soon: its target has come with that, or touch was locked meanwhile, as while the
    /// server was asked. What stays as it is can be clicked as fast as one likes.
    /// </summary>
    private static bool IsUnseen(TouchBox target)
    {
        if (!Display.HasWindow || lastTap is not var (clicked, spot, time) || Vector2.Distance(Position, spot) > SpotSize)
            return false;
        double now = Clock.GameTime;
        double seenSince = Math.Max(Math.Max(target.EnteredAt, Sight.CameraOf(target.Object)!.UnlockedAt), Display.SceneSeenSince);
        double rest = now - Math.Max(seenSince, time);
        if (clicked == null)
        {
            if (rest < RestSeconds)
                lastTap = new Tap(null, Position, now);
            return rest < RestSeconds;
        }

        bool isSame = HitTest(spot) == clicked;
        return rest < DoubleClickSeconds && !(isSame && (seenSince < time || now - time > LongestAnswer));
    }

    private static void NoteImpatience()
    {
        // The second half of a double click isn't.
        if (lastTap is not { Clicked: not null } click || Clock.GameTime - click.Time >= DoubleClickSeconds)
            lastTap = new Tap(null, Position, Clock.GameTime);
    }

    /// <param name="Clicked">Null when it was made in vain, during a wait.</param>
    private readonly record struct Tap(ViewObject? Clicked, Vector2 Point, double Time);
}
