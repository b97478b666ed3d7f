namespace LocalServer.Chat;

/// <summary>A line on its way into a channel.</summary>
/// <param name="Language">The one that an inhabitant speaks; none for what players write.</param>
internal readonly record struct SpokenLine(int Uid, string Text, string? Language = null);
