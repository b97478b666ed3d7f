namespace LocalServer.Content;

/// <summary>Knows one sort of bundles by their paths without extension, such as "card/card_s1_17". Used by many threads.</summary>
internal interface IShelf
{
    /// <summary>The bundles that are sure to be asked for.</summary>
    IEnumerable<string> Paths { get; }

    /// <summary>How to make the bundle at a path, letter case ignored; none when it is of another sort.</summary>
    BundlePlan? Find(string path);
}
