namespace Game.Platform.Overlay;

/// <summary>Takes a reward of the overlay to the game server.</summary>
[StartupModel(33)]
public sealed class PlixProxy() : BaseProxy(NAME)
{
    public const string NAME = "PlixProxy";

    public void Redeem(string signature, string receipt) => DServerConnection.instance.Post<RedeemVO>(
        ApplicationProxy.PathOr("api/game/redeem.php"),
        new() { ["action"] = "GameService.redeem", ["signature"] = signature, ["receipt"] = receipt });
}
