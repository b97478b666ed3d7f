using System.Numerics;
using Game.Tests.WildPlay;

namespace Game.Tests.OpenScreens;

/// <summary>What the player has before them: which windows are open, where they have scrolled to, and what they have chosen.</summary>
internal sealed class OpenScreen
{
    private const float ScrolledPart = 0.6f;
    private const string Typed = "x";

    private readonly Dictionary<string, string> parts = [];
    private readonly Dictionary<string, Vector3> places = [];

    private OpenScreen()
    {
        parts["open"] = string.Join(" over ", ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Select(module => module.GetModuleName()) ?? []);
        foreach (string dialog in World.Root.GetAll<EscapeResponseButton>().Select(button => button.Object.Path).Distinct().Order())
            parts[$"a button for the back key at {dialog}"] = "there";
        foreach (var panel in Scrolled)
            places[$"the place in {panel.Object.Path}"] = panel.LocalPosition;
        foreach (var pages in Read.GetAll<UIDraggablePages>())
            parts[$"the page of {pages.Object.Path}"] = $"{pages.CurrentPage}";
        foreach (var box in Read.GetAll<CheckBox>())
            parts[$"the choice of {PathOf(box)}"] = $"{box.IsChecked}";
        foreach (var field in World.Root.GetAll<TextField>())
            parts[$"the text in {field.Object.Path}"] = field.Text;
    }

    private static ViewObject Read =>
        (Plays.TopModule?.ViewComponent as ViewObject ?? (Plays.TopModule?.ViewComponent as Component)?.Object) ?? World.Root;

    /// <summary>A chat goes to each new line by itself.</summary>
    private static IEnumerable<ScrollPanel> Scrolled => Read.GetAll<ScrollPanel>().Where(panel =>
        panel.enableDrag && panel.GetInChildren<CentreOnChild>() == null && panel.GetInParents<HScrollListFocus>() == null
        && panel.GetInParents<ChatPanelMessagesFeed>() == null);

    public static OpenScreen Look() => new();

    /// <summary>Goes somewhere into all lists and pages, as a reader does, and begins to type.</summary>
    public static void ReadOn()
    {
        Scroll(ScrolledPart, page: 1);
        foreach (var field in World.Root.GetAll<TextField>())
        {
            field.Select();
            TextInput.Type(Typed);
            field.Deselect();
        }
    }

    public static void GoBackToStart()
    {
        Scroll(0, page: 0);
        foreach (var field in World.Root.GetAll<TextField>().Where(field => field.Text.EndsWith(Typed, StringComparison.Ordinal)))
            field.Text = field.Text[..^Typed.Length];
    }

    private static void Scroll(float part, int page)
    {
        foreach (var panel in Scrolled)
        {
            panel.SetDragAmount(part, part);
            // A list that fits its window can't be left elsewhere.
            panel.RestrictWithinBounds(instant: true);
        }

        foreach (var pages in Read.GetAll<UIDraggablePages>())
            pages.SetCurrentPage(page);
    }

    /// <summary>What is no longer as it was.</summary>
    public IEnumerable<(string Part, string How)> ChangesTo(OpenScreen later) =>
        (from part in parts.Keys.Union(later.parts.Keys)
         let before = parts.GetValueOrDefault(part, "none")
         let after = later.parts.GetValueOrDefault(part, "none")
         where before != after
         select (part, $"{before}, then {after}")).Concat(places
            .Where(place => later.places.TryGetValue(place.Key, out var now) && Vector3.Distance(place.Value, now) > 10)
            .Select(place => (place.Key, $"{place.Value}, then {later.places[place.Key]}")));

    /// <summary>Rows of a list share their path.</summary>
    private static string PathOf(Component part) =>
        $"{part.Object.Path} {part.Object.Parent?.Children.ToList().IndexOf(part.Object)}"
        + $"/{part.Object.Parent?.Parent?.Children.ToList().IndexOf(part.Object.Parent)}";
}
