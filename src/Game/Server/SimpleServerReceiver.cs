namespace Game.Server;

/// <summary>Hands the answer to a proxy's own methods. It belongs to the reload for which it was asked, if there is one.</summary>
public sealed class SimpleServerReceiver<T>(
    CompleteCallBack<T>? callback, ErrorCallBack? errorCallBack, Action? noAnswer = null, float? timeLimit = null)
    : IServerResponse<T>
{
    public float? TimeLimit => timeLimit;

    public Reload? Reload { get; } = Reload.Current;

    public void OnServerResponse(T reply) => End(() => callback?.Invoke(reply));

    public void OnErrorResponse(object reply) => End(() => errorCallBack?.Invoke(reply));

    public void OnNoAnswer() => End(() => noAnswer?.Invoke());

    private void End(Action ending)
    {
        if (Reload == null)
            ending();
        else
            Reload.Run(ending);
    }
}
