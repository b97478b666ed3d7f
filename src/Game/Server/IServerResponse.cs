namespace Game.Server;

/// <summary>Whoever waits for the answer to a request.</summary>
public interface IServerResponse<in T>
{
    void OnServerResponse(T reply);

    /// <summary>The server refused.</summary>
    void OnErrorResponse(object reply);
}
