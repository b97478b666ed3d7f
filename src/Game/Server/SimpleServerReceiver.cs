namespace Game.Server;

/// <summary>Hands the answer to a proxy's own methods. It belongs to the reload for which it was asked, if there is one.</summary>
public sealed class SimpleServerReceiver<T>(
    CompleteCallBack<T>? callback, ErrorCallBack? errorCallBack, Action? noAnswer = null, float? timeLimit = null)
    : IServerResponse<T>
{
    private readonly Reload? reload = Reload.Current;

    public float? TimeLimit => timeLimit;

    public void OnServerResponse(T reply) => End(() => callback?.Invoke(reply));

    public void OnErrorResponse(object reply)
    {
        if (reply is BaseVO refused)
            refused.isOfReload = reload != null;
        End(() => errorCallBack?.Invoke(reply));
    }

    public void OnNoAnswer() => End(() => noAnswer?.Invoke());

    private void End(Action ending)
    {
        if (reload == null)
            ending();
        else
            reload.Run(ending);
    }
}
