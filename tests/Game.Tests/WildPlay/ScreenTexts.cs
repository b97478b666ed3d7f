using System.Text.RegularExpressions;
using Host;

namespace Game.Tests.WildPlay;

/// <summary>What the module on top says: the texts of its labels by their paths. Times are all the same.</summary>
internal sealed partial class ScreenTexts
{
    private readonly ILookup<string, string> texts;
    private readonly DateTime day = Clock.UtcNow.Date;

    private ScreenTexts(IEnumerable<Label> labels) =>
        texts = labels.Where(Sight.IsSeen).ToLookup(label => label.Object.Path, label => Times().Replace(Sight.Read(label), "..."));

    public static ScreenTexts Read()
    {
        object? view = (ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule(0) as ModuleMediator)?.ViewComponent;
        return new ScreenTexts((view as ViewObject ?? (view as Component)?.Object)?.GetAll<Label>() ?? []);
    }

    public bool SaysTheSame(string path, ScreenTexts other) => texts[path].SequenceEqual(other.texts[path]);

    /// <summary>All that reads differently there, or is only here or only there.</summary>
    public IEnumerable<string> DifferencesTo(ScreenTexts afresh) => texts.Select(place => place.Key).Union(afresh.texts.Select(place => place.Key))
        .Where(path => !SaysTheSame(path, afresh))
        .Select(path => $"{path} says \"{string.Join(" | ", texts[path])}\", and afresh \"{string.Join(" | ", afresh.texts[path])}\"");

    /// <summary>
    /// The paths whose texts have stayed as they were before, but are different afresh, with both. Where they have changed they have
    /// followed the player, who has turned a page, say. A new day may bring others.
    /// </summary>
    public Dictionary<string, string> StaleSince(ScreenTexts before, ScreenTexts afresh) => day != afresh.day ? [] : texts
        .Select(place => (place.Key, Told: place.ToArray(), Now: afresh.texts[place.Key].ToArray()))
        .Where(place => place.Told.SequenceEqual(before.texts[place.Key]) && place.Told.Length == place.Now.Length)
        .Where(place => !place.Told.SequenceEqual(place.Now) && !HasMovedUp(place.Told, place.Now) && !HasMovedDown(place.Told, place.Now))
        .ToDictionary(place => place.Key, place => $"says \"{string.Join(" | ", place.Told)}\", and afresh \"{string.Join(" | ", place.Now)}\"");

    /// <summary>A list may keep what has been dealt with until it is opened again. Then the others move up.</summary>
    private static bool HasMovedUp(string[] told, string[] now)
    {
        int kept = 0;
        bool hasMoved = false;
        for (int i = 0; i < told.Length; i++)
        {
            if (told[i] != now[kept])
                continue;
            hasMoved |= i > kept;
            kept++;
        }

        return hasMoved;
    }

    /// <summary>What others have done meanwhile comes on top of a list of news.</summary>
    private static bool HasMovedDown(string[] told, string[] now) =>
        Enumerable.Range(1, told.Length - 1).Any(news => told.SkipLast(news).SequenceEqual(now.Skip(news)));

    [GeneratedRegex(@"\d+:\d\d(:\d\d)?|\d+ ?([dhm]|min)\b")]
    private static partial Regex Times();
}
