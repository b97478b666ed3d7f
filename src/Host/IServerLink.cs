namespace Host;

/// <summary>
/// How the client reaches its servers: requests and downloads travel through <see cref="Transport"/>, the chat over
/// <see cref="OpenChat"/>.
/// </summary>
public interface IServerLink : IDisposable
{
    IWebTransport Transport { get; }

    /// <summary>How many answers wait for the clock that client and server share.</summary>
    int HeldBack => 0;

    /// <summary>False while a chat line is on its way. Only a link within the process can know.</summary>
    bool IsChatAtRest => true;

    /// <summary>Tells the client where its server is and by what keys they know each other.</summary>
    void Introduce();

    /// <summary>Lets the client sign in as one whose guest the server knows, instead of asking who plays.</summary>
    void RememberGuest() { }

    /// <summary>A connection to the chat at the address that the game server named.</summary>
    Task<Stream> OpenChat(string host, int port, CancellationToken stop);
}
