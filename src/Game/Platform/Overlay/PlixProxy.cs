namespace Game.Platform.Overlay;

/// <summary>Takes a reward of the overlay to the game server.</summary>
[StartupModel(33)]
public sealed class PlixProxy() : Proxy(NAME)
{
    public const string NAME = "PlixProxy";

    public void Redeem(string signature, string receipt) =>
        Ask<RedeemVO>("GameService.redeem", new() { ["signature"] = signature, ["receipt"] = receipt });
}
