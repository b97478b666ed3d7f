using System.Collections;

namespace Game.Server;

/// <summary>Requests on their way.</summary>
public partial class DServerConnection
{
    private const string FormType = "application/x-www-form-urlencoded";

    /// <summary>Seconds after which a broken line may be whole again.</summary>
    private const float RepeatPause = 1;

    /// <summary>Beyond the longest time that the player is made to wait; by then the game has given up on the answer.</summary>
    private static readonly TimeSpan LongestSilence = TimeSpan.FromMinutes(3);

    private long lastSending;

    /// <summary>The latest sending that has its answer.</summary>
    private long lastAnswered;

    /// <summary>How the game speaks to its own server.</summary>
    internal static WebOptions Options => new()
    {
        // Without a key no server passes, rather than any.
        PinnedKey = ApplicationVO.disablePinning ? null : ApplicationVO.pinnedKey,
        Timeout = LongestSilence,
    };

    /// <summary>It travels on the root container, so that a restart of the game ends it.</summary>
    private void Send<T>(ServerRequest<T> request, bool isRepeated = false) =>
        MainContainer.instance?.StartRoutine(WaitForRequest(request, isRepeated));

    private IEnumerator WaitForRequest<T>(ServerRequest<T> request, bool isRepeated)
    {
        // Each sending has a callback of its own: by it an answer that comes too late is told from the next try's.
        ConfirmCallback retry = _ => Send(request, isRepeated: true);
        Action giveUp = () =>
        {
            request.Receiver?.OnNoAnswer();
            CatchUp(request);
        };
        float? timeLimit = request.Receiver?.TimeLimit;
        long sending = ++lastSending;
        request.Form?.Sign(ApplicationVO.signatureKey);
        if (request.IsWatched && !MainContainer.ShowConnecting(true, retry, request.Parameters, giveUp, timeLimit))
            yield break;

        // The overlay keeps the time of the requests that the player waits for.
        float deadline = !request.IsWatched && timeLimit is { } seconds ? Clock.RealTime + seconds : float.PositiveInfinity;
        using var exchange = Begin(request.Address, request.Form);
        yield return Wait.Until(() => exchange.IsDone || Clock.RealTime > deadline);

        bool isLate = request.IsWatched && !MainContainer.ShowConnecting(false, retry);
        if (isLate || !connectionEnabled)
            yield break;

        if (exchange is { IsDone: true, Error: null } && !string.IsNullOrWhiteSpace(exchange.Text))
        {
            SuccessReceiveData(exchange.Text, request);
            // The server repeats what it answered the first time, and that may be older than what has come since. So is an
            // answer that others have overtaken.
            if (isRepeated || sending < lastAnswered)
                CatchUp(request);
            lastAnswered = Math.Max(lastAnswered, sending);
        }
        else if (request.OffersRetry)
        {
            MainContainer.OfferRetry(retry, giveUp);
        }
        else if (request.Receiver?.IsSentAgain == true && !isRepeated)
        {
            yield return Wait.Seconds(RepeatPause);
            if (connectionEnabled)
                Send(request, isRepeated: true);
        }
        else
        {
            giveUp();
        }
    }

    private static void CatchUp<T>(ServerRequest<T> request)
    {
        if (request.Action != ServerProxy.ClientErrorAction)
            ProxyManager.GetProxy<ServerProxy>()?.CatchUp();
    }

    private static WebRequest Begin(string address, RequestForm? form)
    {
        string url = ApplicationVO.apiServer + address;
        return form == null ? Web.Get(url, Options) : Web.Post(url, form.ToBytes(), FormType, Options);
    }
}
