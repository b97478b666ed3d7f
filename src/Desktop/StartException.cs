namespace Desktop;

/// <summary>The game can't start, and the message tells the player why and what to do.</summary>
internal sealed class StartException(string message, Exception? inner = null) : Exception(message, inner);
