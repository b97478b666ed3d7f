namespace Game.Server;

/// <summary>Hands the answer to a proxy's own methods. It belongs to the reload for which it was asked, if there is one.</summary>
public sealed class SimpleServerReceiver<T>(
    CompleteCallBack<T>? callback, ErrorCallBack? errorCallBack, Action? noAnswer = null, float? timeLimit = null)
    : IServerResponse<T>
{
    private readonly CompleteCallBack<T>? callback = callback;

    /// <summary>Others who have asked the same, and wait for this answer.</summary>
    private readonly List<SimpleServerReceiver<T>> companions = [];

    private bool hasEnded;

    public float? TimeLimit => timeLimit;

    public bool IsSentAgain { get; init; }

    public Reload? Reload { get; } = Reload.Current;

    /// <summary>Lets another receiver have this one's answer, too. That fails when it has come already, as in a lesson.</summary>
    public bool TryShareWith(SimpleServerReceiver<T> other)
    {
        if (!hasEnded)
            companions.Add(other);
        return !hasEnded;
    }

    public void OnServerResponse(T reply)
    {
        hasEnded = true;
        // The very same method need not take it twice.
        foreach (var receiver in companions.Prepend(this).DistinctBy(static receiver => receiver.callback))
            receiver.End(() => receiver.callback?.Invoke(reply));
    }

    public void OnErrorResponse(object reply)
    {
        hasEnded = true;
        End(() => errorCallBack?.Invoke(reply));
        companions.ForEach(other => other.OnErrorResponse(reply));
    }

    public void OnNoAnswer()
    {
        hasEnded = true;
        End(() => noAnswer?.Invoke());
        companions.ForEach(static other => other.OnNoAnswer());
    }

    private void End(Action ending)
    {
        if (Reload == null)
            ending();
        else
            Reload.Run(ending);
    }
}
