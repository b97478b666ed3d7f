namespace LocalServer.Login;

/// <summary>A password for a letter, and what is kept of it.</summary>
internal sealed record NewPassword(string Text, string Hash);
