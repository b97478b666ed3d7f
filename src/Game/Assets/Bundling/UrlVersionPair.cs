namespace Game.Assets.Bundling;

/// <summary>What loaded bundles are told apart by: the address and the version that the game's data gives.</summary>
public sealed record UrlVersionPair(string Url, int Version);
