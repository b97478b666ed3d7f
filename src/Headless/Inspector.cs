using System.Text.RegularExpressions;

namespace Headless;

/// <summary>Looks over the player's shoulder and notes the mistakes that no error in the log tells of.</summary>
public sealed partial class Inspector : IDisposable
{
    // Walking the whole tree costs more than a frame does.
    private const int FramesBetweenLooks = 8;

    /// <summary>In world units, of which the screen is 2 high: about three pixels.</summary>
    private const float Overhang = 0.008f;

    /// <summary>In virtual pixels. The rule is 12; half a pixel less is hardly seen where a text shrinks to its line.</summary>
    private const float SmallestPrint = 11.5f;

    // The name on a small card has only two lines as wide as the card, and a click shows the card large.
    private const float SmallestCardName = 10;

    private readonly GameHost game;
    private readonly SortedSet<string> findings = new(StringComparer.Ordinal);
    private int frames;

    public Inspector(GameHost game)
    {
        this.game = game;
        game.Stepped += OnStepped;
        Json.MemberSkipped += OnMemberSkipped;
    }

    public IReadOnlyCollection<string> Findings => findings;

    /// <summary>Notes labels that show a key in place of its text, or a placeholder in place of its value.</summary>
    public void CheckTexts()
    {
        foreach (var label in World.Root.GetAll<Label>())
        {
            if (Unfinished().IsMatch(label.Text) && Sight.IsSeen(label))
                findings.Add($"{label.Object} shows the unfinished text \"{label.Text}\"");
        }
    }

    /// <summary>
    /// Notes texts that are wider than their room or too small to read, and pictures that nobody made. For a screen that has come to rest.
    /// </summary>
    public void CheckLooks()
    {
        CheckTexts();
        CheckSizes();
        foreach (var widget in World.Root.GetAll<Widget>().Where(Sight.IsSeen))
        {
            if (widget is Label { Text.Length: > 0 } label && RoomLeftBy(label) is { } room)
                findings.Add($"The text \"{label.Text}\" of {label.Object} is wider than {room}");
            else if (UnmadePicture(widget) is { } name)
                findings.Add($"{widget.Object} shows the picture \"{name}\", which has no recipe");
        }
    }

    public void Dispose()
    {
        game.Stepped -= OnStepped;
        Json.MemberSkipped -= OnMemberSkipped;
    }

    // The copies of a row or a card share its fault: the smallest speaks for them.
    private void CheckSizes()
    {
        (Label Label, float Size)[] small =
        [
            .. World.Root.GetAll<Label>().Where(IsTooSmall).Select(label => (label, label.PrintedSize))
                .OrderBy(print => print.PrintedSize).DistinctBy(print => print.label.Object.ToString()),
        ];
        if (small.Length == 0)
            return;

        // What is just growing, such as the cards of a squad whose turn begins, will be large enough.
        game.Step(0.1f);
        foreach ((var label, float size) in small.Where(print => print.Label.IsAlive() && print.Label.PrintedSize == print.Size))
            findings.Add($"The text \"{label.Text}\" of {label.Object} is printed at {size:0.0} pixels, too small to read");
    }

    /// <summary>What is turned or folded away prints at no size and doesn't count.</summary>
    private static bool IsTooSmall(Label label)
    {
        float smallest = label.GetInParents<Card>()?.lb_name == label ? SmallestCardName : SmallestPrint;
        return label.Text.Length > 0 && label.PrintedSize is > 1 and var size && size < smallest && Sight.IsSeen(label);
    }

    private static string? UnmadePicture(Widget widget) => widget switch
    {
        Sprite { SpriteName.Length: > 0, IsValid: false } sprite => sprite.SpriteName,
        Picture { Path: { Length: > 0 } path, Texture: var texture } when !Pictures.Has(path) && texture != null
            && texture == Pictures.Find(path) => path,
        _ => null,
    };

    /// <summary>The ground or the screen over whose sides the label reaches; null when it fits.</summary>
    private static string? RoomLeftBy(Label label)
    {
        var text = Bounds.InWorld(label.Object);
        for (var group = label.Object.Parent; group != null; group = group.Parent)
        {
            // The nearest frame under the middle of the text is what it was written on; of a bar, the whole and not its filling.
            var ground = group.Children
                .Where(child => child.Get<Sprite>() is { Kind: SpriteKind.Sliced } sprite && Sight.IsSeen(sprite)
                    && Bounds.InWorld(child).Contains(text.Center))
                .MaxBy(child => Bounds.InWorld(child).Width);
            if (ground != null)
                return Fits(text, Bounds.InWorld(ground)) ? null : ground.ToString();
            // What scrolls may reach as far as it likes.
            if (group.Get<Panel>() is { IsClipping: true } || group.Get<ScrollPanel>() != null)
                return null;
        }

        return Fits(text, Sight.ScreenOf(Sight.CameraOf(label.Object)!)) ? null : "the screen";
    }

    private static bool Fits(Box2 text, Box2 room) => text.Left >= room.Left - Overhang && text.Right <= room.Right + Overhang;

    [GeneratedRegex(@"@_|\{\d\}")]
    private static partial Regex Unfinished();

    private void OnStepped()
    {
        if (++frames % FramesBetweenLooks == 0)
            CheckTexts();
    }

    private void OnMemberSkipped(Type record, string member)
    {
        // Whoever reads the bare envelope doesn't care about the rest of the reply.
        if (record == typeof(BaseVO))
            return;
        lock (findings)
            findings.Add($"The client's {record.Name} has no member \"{member}\"");
    }
}
