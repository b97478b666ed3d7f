namespace Game.Server;

/// <summary>Whoever waits for the answer to a request.</summary>
public interface IServerResponse<in T>
{
    /// <summary>Seconds to wait for the answer; null for the usual time.</summary>
    float? TimeLimit => null;

    /// <summary>
    /// When the line breaks or the time is up, the game itself tries once more before <see cref="OnNoAnswer"/>. The server knows the request
    /// by its number and repeats what it answered, so nothing is done twice.
    /// </summary>
    bool IsSentAgain => false;

    /// <summary>Set when an open screen has asked by itself.</summary>
    Reload? Reload => null;

    void OnServerResponse(T reply);

    /// <summary>The server refused.</summary>
    void OnErrorResponse(object reply);

    /// <summary>No answer came, and the request will not be sent again. The server may have carried it out all the same.</summary>
    void OnNoAnswer() { }
}
