using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>Whoever renames something finds it in the docs too.</summary>
public sealed partial class DocsTests
{
    [Fact]
    public void EveryLinkLeadsSomewhere()
    {
        var broken =
            from page in SourceTree.Files(".md")
            from Match link in Link().Matches(File.ReadAllText(SourceTree.PathOf(page)))
            let path = link.Groups["path"].Value
            let target = SourceTree.PathOf(path == "" ? page : Path.Combine(Path.GetDirectoryName(page)!, path))
            let heading = link.Groups["heading"].Value
            where !Path.Exists(target) || (heading != "" && !HeadingsOf(target).Contains(heading))
            select $"{page}: {link.Value}";
        Assert.Empty(broken);
    }

    [Fact]
    public void EveryNameIsInTheSources()
    {
        string[] pages = [.. SourceTree.Files(".md").Select(page => File.ReadAllText(SourceTree.PathOf(page)))];
        string[] endings = [".cs", ".xml", ".json", ".txt", ".table", ".lua", ".csproj", ".props"];
        string[] sources = [.. endings.SelectMany(SourceTree.Files)];
        // The code of an example may use the names that it declares.
        string[] texts =
        [
            .. sources,
            .. sources.Select(file => File.ReadAllText(SourceTree.PathOf(file))),
            .. pages.SelectMany(page => Example().Matches(page)).Select(example => example.Value),
        ];
        var known = texts.AsParallel().SelectMany(text => Name().Matches(text)).Select(name => name.Value).ToHashSet();

        var quoted = pages.SelectMany(page => Quote().Matches(Example().Replace(page, ""))).SelectMany(quote => Name().Matches(quote.Value));
        Assert.Empty(quoted.Select(name => name.Value).Where(name => !known.Contains(name)).Distinct());
    }

    private static IEnumerable<string> HeadingsOf(string page) =>
        from line in File.ReadLines(page)
        where line.StartsWith('#')
        select NoPartOfAnchor().Replace(line.TrimStart('#').Trim().ToLowerInvariant(), "").Replace(' ', '-');

    [GeneratedRegex(@"\]\((?!http)(?<path>[^)#]*)#?(?<heading>[^)]*)\)")]
    private static partial Regex Link();

    [GeneratedRegex("```.*?```", RegexOptions.Singleline)]
    private static partial Regex Example();

    [GeneratedRegex("`[^`\n]+`")]
    private static partial Regex Quote();

    /// <summary>Of a class or a member: two words at least, for a single one may be any.</summary>
    [GeneratedRegex(@"\b[A-Z]\w*[a-z]{2}\w*[A-Z]\w*")]
    private static partial Regex Name();

    [GeneratedRegex(@"[^\w\- ]")]
    private static partial Regex NoPartOfAnchor();
}
