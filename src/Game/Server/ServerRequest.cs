namespace Game.Server;

/// <summary>One request, however often it has to be sent.</summary>
/// <param name="Address">Where it goes, from the server's base address on.</param>
/// <param name="Form">None for a request that says all in its address.</param>
/// <param name="Parameters">The request's own map: the sender may long have filled theirs for the next request.</param>
/// <param name="Receiver">Who waits for the answer, if anybody does.</param>
internal sealed record ServerRequest<T>(
    string Address, RequestForm? Form, IReadOnlyDictionary<string, string?> Parameters, IServerResponse<T>? Receiver)
{
    public string? Action { get; } = Parameters.GetValueOrDefault(RequestConsts.ParameterConsts.Action);

    /// <summary>The player waits for it, behind the overlay, and is asked to try again when no answer comes.</summary>
    public bool IsWatched { get; } = !Parameters.IsOn("ignoreRetry");

    public bool OffersRetry => IsWatched || Parameters.IsOn("showErrorNotice");
}
