namespace LocalServer.Storage;

/// <summary>One piece of stored state: a section of a player, a record of a realm, a counter.</summary>
/// <param name="Json">Null for a row that is deleted.</param>
internal readonly record struct Row(string Owner, string Name, byte[]? Json);
