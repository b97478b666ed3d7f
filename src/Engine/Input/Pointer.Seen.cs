using System.Numerics;

namespace Engine.Input;

// A press counts only for what the player could have seen. Whoever clicks twice where once was meant, or keeps tapping until something
// happens, hits what has come there since: the OK of a question that nobody read, or the same button at its next price.
public static partial class Pointer
{
    /// <summary>How long something new must have been in sight, and the pause by which those who keep tapping show that they noticed it.</summary>
    public const float LookSeconds = 0.7f;

    /// <summary>Presses that are no further apart are meant for the same spot, also those of a finger.</summary>
    private const float SpotSize = 30;

    /// <summary>Enough for what only leads on.</summary>
    private const float GlanceSeconds = 0.2f;

    /// <summary>Clicks that follow each other more closely are one burst, which is meant for what lay there at its beginning.</summary>
    private const float BurstGap = 0.2f;

    /// <summary>Whoever has had something before their eyes for this long means it, however fast they tap.</summary>
    private const float LongestLook = 2;

    private static Tap? lastTap;
    private static bool awaitsAnswer;
    private static double askedAt;
    private static double answeredAt;

    /// <summary>Whether a click on an object does what the back key would do now. So it only leads on and costs nothing.</summary>
    public static Func<ViewObject, bool> LeadsBack { get; set; } = static _ => false;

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

    /// <summary>Why the last press was ignored, for whoever looks for a dead button; empty when it wasn't.</summary>
    public static string IgnoredPress { get; private set; } = "";

    /// <summary>The player has just paid. Unless all words around the clicked thing are the same again, it asks for something else now.</summary>
    public static void NotePayment()
    {
        answeredAt = Clock.GameTime;
        if (lastTap is { } tap)
            lastTap = tap with { HasPaid = true };
    }

    /// <summary>A thing is hidden or gone. In a list others may take its place.</summary>
    internal static void NoteLeaving(ViewObject thing) => lastTap?.List?.NoteLeaving(thing);

    /// <summary>Whether a press comes before the player can have seen what it would reach.</summary>
    private static bool IsUnseen(TouchBox target)
    {
        if (!Display.HasWindow)
            return false;
        double now = Clock.GameTime;
        if (lastTap is not { } tap)
            return now < target.NewSince;

        double newSince = Math.Max(Math.Max(target.NewSince, answeredAt), Math.Max(Display.SceneSeenSince, tap.List?.ClosedUpAt ?? 0));
        if (!IsAt(tap))
            return now < target.NewSince || (now - newSince < LookSeconds && HasMovedUp(target, tap, newSince) && !OnlyLeadsOn(target));

        double seenSince = Math.Max(newSince, tap.Time);
        double seen = now - seenSince;
        double rest = now - tap.LastTime;
        return NewsOf(target, tap, newSince) switch
        {
            News.None => false,
            News.NextPage => now - Math.Max(target.NewSince, tap.Time) < GlanceSeconds,
            News.SameAgain => seen < DoubleClickSeconds || (rest < BurstGap && seen < LongestLook),
            News.NextRow => seen < LookSeconds || (rest < BurstGap && seen < LongestLook),
            _ => seen < LookSeconds || (rest < LookSeconds && tap.RestedAt < seenSince),
        };
    }

    /// <param name="newSince">When anything last changed that could make the target another one.</param>
    private static News NewsOf(TouchBox target, Tap tap, double newSince)
    {
        if (OnlyLeadsOn(target))
            return News.NextPage;
        if (newSince < tap.Time && HitTest(tap.Point) == tap.Clicked)
            return News.None;
        if (tap.IsInVain || !IsLikeClicked(target.Object, tap))
            return News.Other;
        return HasMovedUp(target, tap, newSince) ? News.NextRow : News.SameAgain;
    }

    private static bool OnlyLeadsOn(TouchBox target) => target.LeadsOn || LeadsBack(target.Object);

    /// <summary>Whether a row of the list has gone since the click, and the target is another one that has taken its place.</summary>
    private static bool HasMovedUp(TouchBox target, Tap tap, double newSince) =>
        newSince >= tap.Time && tap.List?.HasMoved(target.Object, Position) == true;

    /// <summary>Whether a thing is the clicked one with the same words as then, or its like, such as the button of the next row.</summary>
    private static bool IsLikeClicked(ViewObject thing, Tap tap) =>
        Words.On(thing) == tap.Words && (thing == tap.Clicked || (tap.Words.Length > 0 && thing.Name == tap.Clicked?.Name))
        && (!tap.HasPaid || Words.Around(thing) == tap.WordsAround);

    /// <summary>The player has turned the wheel, and knows that other rows stand there now.</summary>
    private static void ForgetList()
    {
        if (lastTap is { List: not null } tap)
            lastTap = tap with { List = null };
    }

    /// <summary>A press has reached nothing.</summary>
    private static void NoteTap()
    {
        if (lastTap is not { } tap || !IsAt(tap))
            return;
        bool hasRested = pressedAt - tap.LastTime >= LookSeconds;
        lastTap = tap with { LastTime = pressedAt, RestedAt = hasRested ? pressedAt : tap.RestedAt };
    }

    private static void NoteWaitingTap()
    {
        double now = Clock.GameTime;
        var tap = lastTap is { } before && IsAt(before) ? before : new Tap(null, Position, now);
        // The second half of a double click is no impatience yet, and neither is a click that meets a request by chance.
        lastTap = tap with { LastTime = now, IsInVain = tap.IsInVain || now - askedAt >= DoubleClickSeconds };
    }

    private static bool IsAt(Tap tap) => Vector2.Distance(Position, tap.Point) <= SpotSize;

    /// <summary>What the player's last click has brought to where they tap again.</summary>
    private enum News
    {
        /// <summary>All is as it was, and can be clicked as fast as one likes.</summary>
        None,

        /// <summary>It only leads on, and what it may cost comes back by itself: a glance is enough.</summary>
        NextPage,

        /// <summary>The same thing or its like once more, and no sign of impatience: only a double click or a burst isn't meant for it.</summary>
        SameAgain,

        /// <summary>Its like in another row, which has moved up: whoever works through a list looks at each, but needn't pause.</summary>
        NextRow,

        /// <summary>Anything else wants a look and a pause.</summary>
        Other,
    }

    /// <summary>A click, and the taps after it that have reached nothing.</summary>
    /// <param name="Clicked">None when even the first reached nothing.</param>
    private readonly record struct Tap(ViewObject? Clicked, Vector2 Point, double Time)
    {
        public double LastTime { get; init; } = Time;

        /// <summary>When the player last tapped after a pause.</summary>
        public double RestedAt { get; init; }

        /// <summary>What stood on the clicked thing.</summary>
        public string Words { get; init; } = "";

        public string WordsAround { get; init; } = "";

        /// <summary>The list that it stood in.</summary>
        public SeenList? List { get; init; }

        /// <summary>The click has cost something.</summary>
        public bool HasPaid { get; init; }

        /// <summary>The player has kept tapping while an answer was awaited.</summary>
        public bool IsInVain { get; init; }
    }
}
