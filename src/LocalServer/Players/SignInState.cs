using LocalServer.World;

namespace LocalServer.Players;

/// <summary>Which client speaks for the player: the one that signed in last.</summary>
public sealed class SignInState
{
    public string TokenHash { get; set; } = "";

    /// <summary>In which this client reads, for what reaches it outside an answer.</summary>
    public string Language { get; set; } = TextBook.English;

    public string NewToken()
    {
        string token = Secret.New();
        TokenHash = Secret.Hash(token);
        return token;
    }

    internal bool Accepts(string token) => TokenHash.Length > 0 && Secret.Matches(token, TokenHash);
}
