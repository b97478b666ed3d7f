using System.Numerics;

namespace Engine.Input;

/// <summary>
/// What could be touched in a list when the player last clicked there. The rows behind one that goes away close up, and who taps on means
/// what was there before.
/// </summary>
internal sealed class SeenList
{
    private readonly ViewObject list;
    private readonly List<Entry> entries;

    private SeenList(ViewObject list)
    {
        this.list = list;
        entries = [.. TouchBox.Running.Where(box => box.Object.IsUnder(list)).Select(static box =>
            new Entry(box.Object, box.Object.Name, box.ScreenBox, Words.Around(box.Object)))];
    }

    /// <summary>When something has last left the list.</summary>
    public double ClosedUpAt { get; private set; } = double.MinValue;

    /// <summary>The list that a thing stands in, if any.</summary>
    public static SeenList? Around(ViewObject thing) => thing.GetInParents<ScrollPanel>() is { } panel ? new SeenList(panel.Object) : null;

    public void NoteLeaving(ViewObject thing)
    {
        if (thing.IsUnder(list))
            ClosedUpAt = Clock.GameTime;
    }

    /// <summary>Whether another of its kind was where this one is touched now. Its words tell, for a list may have been filled anew.</summary>
    public bool HasMoved(ViewObject thing, Vector2 point)
    {
        if (!thing.IsUnder(list))
            return false;
        string words = Words.Around(thing);
        List<Entry> there = entries.FindAll(entry => entry.Name == thing.Name && entry.Area.Contains(point));
        return there.Count > 0 && !there.Exists(entry => entry.Words == words || (entry.Thing == thing && HasNewWords()));

        // A row that says what none has said is the same one, with another count in it.
        bool HasNewWords() => !entries.Exists(entry => entry.Words == words);
    }

    private readonly record struct Entry(ViewObject Thing, string Name, Box2 Area, string Words);
}
