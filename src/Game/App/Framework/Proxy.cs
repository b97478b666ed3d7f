namespace Game.App.Framework;

/// <summary>A model: it holds state, asks the server and tells with notifications what changed.</summary>
public class Proxy(string name, object? data = null) : Notifier
{
    public virtual string ProxyName { get; protected set; } = name;

    public virtual object? Data { get; set; } = data;

    /// <summary>
    /// Asks the game server. Either <paramref name="answered"/> runs on a later frame, or <paramref name="failed"/> and the one that says
    /// more; a restart of the game ends the request without a word. What a <see cref="Reload"/> asks twice at once is sent once, and all who
    /// have asked get the answer.
    /// </summary>
    /// <param name="action">What is asked for, such as "MailService.getMail".</param>
    /// <param name="parameters">The action's own; who is asking is added on the way.</param>
    /// <param name="answered">Gets the reply when all is well.</param>
    /// <param name="failed">Runs when the server refuses, and when no answer comes.</param>
    /// <param name="refused">Only hears refusals, and gets the server's reply. The player has been told by then.</param>
    /// <param name="noAnswer">
    /// Only hears that no answer comes: in the background when the line breaks or the time is up, otherwise when the offer to try again
    /// goes unanswered. The server may have done what was asked all the same.
    /// </param>
    /// <param name="timeLimit">Seconds to wait; a later answer is dropped.</param>
    /// <param name="inBackground">The player doesn't wait for it and isn't asked to try again.</param>
    /// <param name="isSentAgain">When no answer comes, the same request goes out once more. For what brings the player something to see.</param>
    /// <param name="address">For a request that goes elsewhere than its action does otherwise.</param>
    public static void Ask<T>(
        string action, Dictionary<string, string?> parameters, CompleteCallBack<T>? answered = null, Action? failed = null,
        Action<BaseVO>? refused = null, Action? noAnswer = null, float? timeLimit = null, bool inBackground = false, bool isSentAgain = false,
        string? address = null)
        where T : BaseVO
    {
        var form = new Dictionary<string, string?>(parameters) { [RequestConsts.ParameterConsts.Action] = action };
        if (inBackground)
            form["ignoreRetry"] = "true";
        var receiver = new SimpleServerReceiver<T>(answered, OnRefused, failed + noAnswer, timeLimit) { IsSentAgain = isSentAgain };
        if (Reload.Current?.TryShareAnswer(form, receiver) != true)
            DServerConnection.instance.PostCore(address ?? ServerActions.AddressOf(action), form, receiver);

        bool OnRefused(object reply)
        {
            failed?.Invoke();
            refused?.Invoke((BaseVO)reply);
            return true;
        }
    }

    public virtual void OnRegister() { }

    public virtual void OnRemove() { }
}
