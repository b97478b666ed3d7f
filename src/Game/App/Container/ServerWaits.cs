namespace Game.App.Container;

/// <summary>What the player waits for, mostly requests. When no answer comes they are asked to try again.</summary>
internal sealed class ServerWaits
{
    private const float UsualLimit = 20;
    private const float LongerLimit = 30;
    private const float LongestLimit = 120;

    private readonly Dictionary<ConfirmCallback, Request> requests = [];

    /// <summary>The requests that the open offer to try again is about.</summary>
    private readonly List<(ConfirmCallback Retry, Action? GiveUp)> unanswered = [];

    private ConfirmationVO? offer;

    /// <summary>Something that is no request wants the player to wait.</summary>
    public bool IsBusy { get; set; }

    /// <summary>The player waits for an answer, or is being asked to try again.</summary>
    public bool AreForServer => requests.Count > 0 || unanswered.Count > 0;

    /// <summary>While the player is asked to try again they can answer, whatever else is under way.</summary>
    public bool BlockTouch => !MainContainer.ignoreConnecting && unanswered.Count == 0 && (IsBusy || requests.Count > 0);

    /// <summary>Who blocks touch.</summary>
    public IEnumerable<string> Holders =>
        BlockTouch ? requests.Values.Select(static request => request.Action).Concat(IsBusy ? [nameof(MainContainer.ShowConnecting)] : []) : [];

    /// <summary>A request is known by its retry callback.</summary>
    /// <returns>False when it waits already.</returns>
    public bool Begin(ConfirmCallback retry, IReadOnlyDictionary<string, string?>? form, Action? giveUp, float? limit)
    {
        string action = form?.GetValueOrDefault(RequestConsts.ParameterConsts.Action) ?? "";
        return requests.TryAdd(retry, new Request(action, Clock.RealTime, limit ?? LimitOf(action), giveUp));
    }

    /// <returns>False when it was given up, and nobody wants its answer any more.</returns>
    public bool End(ConfirmCallback retry) => requests.Remove(retry);

    public void Forget()
    {
        requests.Clear();
        IsBusy = false;
    }

    /// <summary>Gives up on requests that have waited too long.</summary>
    public void Expire()
    {
        while (FindExpired() is { } retry)
        {
            requests.Remove(retry, out var request);
            OfferRetry(retry, request.GiveUp);
        }
    }

    /// <summary>Asks the player to send a request again. When another dialog takes the question's place, the request is given up.</summary>
    public void OfferRetry(ConfirmCallback retry, Action? giveUp)
    {
        // A restart has begun, and its own message must stay on the screen.
        if (!DServerConnection.connectionEnabled)
            return;

        // There is one dialog, and a new question takes the place of the old. So this one is asked on behalf of all.
        unanswered.Add((retry, giveUp));
        // Even where touch is locked, for the player has to answer.
        MainContainer.DisableTouch(false);
        offer ??= new ConfirmationVO(DataStr.getLocalString("common.network.retry"), "Error", ConfirmationVO.BUTTON_OK, RetryAll)
        {
            Dismissed = GiveUpAll,
        };
        offer.ShowConfirmView();
    }

    private static float LimitOf(string action) => action switch
    {
        "GameService.upgrade" or "UserService.askTransData2NewWorld" => LongestLimit,
        "WorldBossService.battle" => LongerLimit,
        _ => UsualLimit,
    };

    private ConfirmCallback? FindExpired()
    {
        foreach (var (retry, request) in requests)
        {
            if (request.IsExpired)
                return retry;
        }

        return null;
    }

    private void RetryAll(bool yes)
    {
        foreach (var (retry, _) in TakeUnanswered())
            retry(yes);
    }

    private void GiveUpAll()
    {
        foreach (var (_, giveUp) in TakeUnanswered())
            giveUp?.Invoke();
    }

    private (ConfirmCallback Retry, Action? GiveUp)[] TakeUnanswered()
    {
        (ConfirmCallback, Action?)[] all = [.. unanswered];
        unanswered.Clear();
        offer = null;
        return all;
    }

    private readonly record struct Request(string Action, float SentAt, float Limit, Action? GiveUp)
    {
        public bool IsExpired => Clock.RealTime - SentAt > Limit;
    }
}
