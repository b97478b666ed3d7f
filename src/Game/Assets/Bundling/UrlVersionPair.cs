namespace Game.Assets.Bundling;

/// <summary>By what loaded bundles are told apart: the address and the version that the game's data gives.</summary>
public sealed record UrlVersionPair(string Url, int Version);
