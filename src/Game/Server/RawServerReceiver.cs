namespace Game.Server;

/// <summary>Gets answers as they were written, for scripts, which read them on their own.</summary>
public sealed class RawServerReceiver : IServerResponse<string>
{
    public CompleteCallBack<string>? Callback;
    public ErrorCallBack? errorCallBack;

    public void OnServerResponse(string reply) => Callback?.Invoke(reply);

    public void OnErrorResponse(object reply) => errorCallBack?.Invoke(reply);
}
