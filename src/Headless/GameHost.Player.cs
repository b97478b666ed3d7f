using System.Numerics;

namespace Headless;

/// <summary>What a player does and sees.</summary>
public partial class GameHost
{
    private const int DragFrames = 10;
    private const float PullOut = 40;

    /// <summary>All texts that can be read on the screen, in the order of the tree.</summary>
    public IReadOnlyList<string> Texts => Sight.Texts;

    /// <summary>An object by its name or the names on the way to it ("Shop/Rows"); shown ones come first.</summary>
    public ViewObject? Find(string path)
    {
        var found = new List<ViewObject>();
        Gather(World.Root, path, found);
        return found.Find(thing => thing.Shown) ?? found.FirstOrDefault();
    }

    /// <summary>A component by the path of its object, which must be there.</summary>
    public T Get<T>(string path) where T : class =>
        (Find(path) ?? throw new InvalidOperationException($"There is no \"{path}\"")).GetInChildren<T>(hiddenToo: true)
        ?? throw new InvalidOperationException($"\"{path}\" has no {typeof(T).Name}");

    /// <summary>Touches a thing by its path or by what it reads, as a player would: what covers it gets in the way.</summary>
    public void Tap(string target) => Tap(PointOf(target));

    /// <summary>Touches the object of a component, as a player would.</summary>
    public void Tap(Component target) => Tap(target.Object);

    public void Tap(ViewObject target) => Tap(PointOf(target));

    /// <summary>Whether a touch in the middle of a thing would reach it.</summary>
    public bool CanTouch(ViewObject thing) => thing.Shown && Reaches(Pointer.HitTest(MiddleOf(thing)), thing);

    /// <summary>Touches a point in virtual pixels from the screen's bottom left.</summary>
    public void Tap(Vector2 point)
    {
        Pointer.Feed(point, true);
        Step();
        Pointer.Feed(point, false);
        Step();
    }

    /// <summary>Presses a thing, moves by some virtual pixels and lets go.</summary>
    public void Drag(string target, Vector2 by) => Drag(PointOf(target), by);

    public void Drag(Component target, Vector2 by) => Drag(PointOf(target.Object), by);

    public void Drag(Vector2 from, Vector2 by)
    {
        Pointer.Feed(from, true);
        Step();
        for (int i = 1; i <= DragFrames; i++)
        {
            Pointer.Feed(from + by * i / DragFrames, true);
            Step();
        }

        Pointer.Feed(from + by, false);
        Step();
    }

    /// <summary>Pulls a thing out sideways, carries it to a point of the screen and lets it go at rest, so that it is no flick.</summary>
    public void Carry(Component thing, Vector2 to)
    {
        var start = PointOf(thing.Object);
        foreach (var point in new[] { start, start with { X = start.X + MathF.CopySign(PullOut, to.X - start.X) }, to, to + Vector2.UnitX })
        {
            Pointer.Feed(point, true);
            Step();
        }

        Pointer.Feed(to + Vector2.UnitX, false);
        Step();
    }

    /// <summary>Types into the selected text field.</summary>
    public void Type(string text)
    {
        TextInput.Type(text);
        Step();
    }

    public void Key(Key key)
    {
        Keys.Press(key);
        Step();
    }

    /// <summary>A label with this text, or else one that has it somewhere.</summary>
    private static ViewObject? FindText(string text)
    {
        var seen = World.Root.GetAll<Label>().FindAll(Sight.IsSeen);
        var found = seen.Find(label => Sight.Read(label).Equals(text, StringComparison.OrdinalIgnoreCase))
            ?? seen.Find(label => Sight.Read(label).Contains(text, StringComparison.OrdinalIgnoreCase));
        return found?.Object;
    }

    private Vector2 PointOf(string target) => PointOf(Find(target) is { Shown: true } named ? named : FindText(target)
        ?? throw new InvalidOperationException($"The screen shows no \"{target}\", only: {string.Join(" | ", Texts)}"));

    private static Vector2 PointOf(ViewObject thing)
    {
        var point = MiddleOf(thing);
        var hit = Pointer.HitTest(point);
        if (!thing.Shown || !Reaches(hit, thing))
            throw new InvalidOperationException($"{thing} can't be touched: {WhyNot(hit)}");
        return point;
    }

    private static string WhyNot(ViewObject? hit)
    {
        if (hit != null)
            return $"{hit} is in front of it";
        string holders = string.Join(", ", MainContainer.instance?.TouchHolders ?? []);
        return holders == "" ? "nothing there takes touches" : $"touch is locked by {holders}";
    }

    private static Vector2 MiddleOf(ViewObject thing)
    {
        var box = thing.Get<TouchBox>()?.WorldBox ?? Bounds.InWorld(thing);
        return (Sight.CameraOf(thing) ?? throw new InvalidOperationException($"No camera shows {thing}")).ToScreen(new Vector3(box.Center, 0));
    }

    // A text belongs to the button that it stands on.
    private static bool Reaches(ViewObject? hit, ViewObject thing) =>
        hit != null && (hit.IsUnder(thing) || thing.IsUnder(hit) || (thing.Parent != null && hit.Parent == thing.Parent));

    private static void Gather(ViewObject place, string path, List<ViewObject> found)
    {
        if (place.Find(path) is { } thing)
            found.Add(thing);
        foreach (var child in place.Children)
            Gather(child, path, found);
    }
}
