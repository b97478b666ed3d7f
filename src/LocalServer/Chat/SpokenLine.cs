namespace LocalServer.Chat;

/// <summary>A line on its way into a channel.</summary>
internal readonly record struct SpokenLine(int Uid, string Text);
