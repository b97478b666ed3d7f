namespace Game.Asleep.Widgets.Lists;

/// <summary>Centres a short list as a whole; of a longer one the nearest entry, leaving out some at both ends.</summary>
public sealed class CentreOnChildEx : CentringList
{
    private const int ShortList = 6;

    public int startSkip;
    public int endSkip;

    private int Count => Object.Children.Count;

    protected override ViewObject? Choose(Vector3 aim)
    {
        if (Count == 0)
            return null;
        return Count <= ShortList ? Object.Children[Count / 2] : Nearest(aim, startSkip, Count - endSkip);
    }

    protected override Vector3 PlaceOf(ViewObject entry, ViewObject panel)
    {
        var place = base.PlaceOf(entry, panel);
        // An even number has a gap in its middle.
        return Count <= ShortList && Count % 2 == 0 ? (place + base.PlaceOf(Object.Children[entry.Index - 1], panel)) / 2 : place;
    }
}
