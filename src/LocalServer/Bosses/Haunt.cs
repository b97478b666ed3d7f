namespace LocalServer.Bosses;

/// <summary>Where a boss is met.</summary>
public enum Haunt { Quest, Tower, Raid, Castle, World, Dragon }
