namespace Game.Data;

/// <summary>A player value shown like an item: the key of its name and its icon in the shared atlas.</summary>
public sealed record VItemConfig(string name, string iconNameInSprite);
