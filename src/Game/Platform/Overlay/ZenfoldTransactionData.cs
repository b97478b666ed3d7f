namespace Game.Platform.Overlay;

/// <summary>A purchase as the overlay counts it for revenue.</summary>
public sealed class ZenfoldTransactionData
{
    public string? PackageName { get; init; }

    public string? OrderId { get; init; }

    public string? ProductId { get; init; }

    public string? DeveloperPayload { get; init; }

    public string? PurchaseTime { get; init; }

    public string? PurchaseState { get; init; }

    public string? PurchaseToken { get; init; }
}
