using System.Collections;

namespace Game.Server;

/// <summary>Requests on their way.</summary>
public sealed partial class DServerConnection
{
    private const string formType = "application/x-www-form-urlencoded";

    /// <summary>Beyond the longest time that the player is made to wait; by then the game has given up on the answer.</summary>
    private static readonly TimeSpan longestSilence = TimeSpan.FromMinutes(3);

    /// <summary>How the game speaks to its own server.</summary>
    internal static WebOptions Options => new()
    {
        // Without a key no server passes, rather than any.
        PinnedKey = ApplicationVO.disablePinning ? null : ApplicationVO.pinnedKey,
        Timeout = longestSilence,
    };

    /// <summary>It travels on the root container, so that a restart of the game ends it.</summary>
    private void Send<T>(ServerRequest<T> request) => MainContainer.instance?.StartRoutine(WaitForRequest(request));

    private IEnumerator WaitForRequest<T>(ServerRequest<T> request)
    {
        // Each sending has a callback of its own: by it an answer that comes too late is told from the next try's.
        ConfirmCallback retry = _ => Send(request);
        request.Form?.Sign(ApplicationVO.signatureKey);
        if (request.IsWatched && !MainContainer.ShowConnecting(true, retry, request.Parameters))
            yield break;

        using WebRequest exchange = Begin(request.Address, request.Form);
        yield return exchange;

        bool isLate = request.IsWatched && !MainContainer.ShowConnecting(false, retry);
        if (isLate || !connectionEnabled)
            yield break;

        if (exchange.Error == null && !string.IsNullOrWhiteSpace(exchange.Text))
            SuccessReceiveData(exchange.Text, request);
        else if (request.OffersRetry)
            MainContainer.OfferRetry(retry);
    }

    private static WebRequest Begin(string address, RequestForm? form)
    {
        string url = ApplicationVO.apiServer + address;
        return form == null ? Web.Get(url, Options) : Web.Post(url, form.ToBytes(), formType, Options);
    }
}
