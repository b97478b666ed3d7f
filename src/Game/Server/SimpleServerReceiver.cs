namespace Game.Server;

/// <summary>Hands the answer to a proxy's own methods.</summary>
public sealed class SimpleServerReceiver<T>(
    CompleteCallBack<T>? callback, ErrorCallBack? errorCallBack, Action? noAnswer = null, float? timeLimit = null)
    : IServerResponse<T>
{
    public float? TimeLimit => timeLimit;

    public void OnServerResponse(T reply) => callback?.Invoke(reply);

    public void OnErrorResponse(object reply) => errorCallBack?.Invoke(reply);

    public void OnNoAnswer() => noAnswer?.Invoke();
}
