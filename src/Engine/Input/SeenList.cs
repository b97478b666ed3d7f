using System.Numerics;

namespace Engine.Input;

/// <summary>
/// What could be touched in a list when the player last clicked there. The rows behind one that goes away close up, and a player
/// who keeps tapping means what was there before.
/// </summary>
internal sealed class SeenList
{
    private readonly ViewObject list;
    private readonly List<Entry> entries;

    private SeenList(ViewObject list)
    {
        this.list = list;
        entries = [.. TouchBox.Running.Where(box => box.Object.IsUnder(list))
            .Select(static box => new Entry(box.Object.Name, box.ScreenBox, NamesIn(box.Object)))];
    }

    /// <summary>When something last left the list.</summary>
    public double ClosedUpAt { get; private set; } = double.MinValue;

    /// <summary>The list that a thing stands in, if any.</summary>
    public static SeenList? Around(ViewObject thing) => thing.GetInParents<ScrollPanel>() is { } panel ? new SeenList(panel.Object) : null;

    public void NoteLeaving(ViewObject thing)
    {
        if (thing.IsUnder(list))
            ClosedUpAt = Clock.GameTime;
    }

    /// <summary>
    /// Whether another of its kind was where this one is touched now. The row that said most of what this one says counts as the same, for a
    /// list may have been filled anew.
    /// </summary>
    public bool HasMoved(ViewObject thing, Vector2 point)
    {
        if (!thing.IsUnder(list))
            return false;
        string[] names = NamesIn(thing);
        var alike = entries.FindAll(entry => entry.Name == thing.Name);
        var there = alike.FindAll(entry => entry.Area.Contains(point));
        return there.Count > 0 && alike.Max(Likeness) > there.Max(Likeness);

        int Likeness(Entry entry) => entry.Names.Intersect(names).Count();
    }

    /// <summary>What is said around a thing, but for numbers: those of rows and counts change.</summary>
    private static string[] NamesIn(ViewObject thing) => [.. Words.Around(thing).Split('\n').Where(static line => line.Any(char.IsLetter))];

    private readonly record struct Entry(string Name, Box2 Area, string[] Names);
}
