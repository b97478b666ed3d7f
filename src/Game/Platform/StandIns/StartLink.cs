namespace Game.Platform.StandIns;

/// <summary>On a desktop a link is the word that the program was started with.</summary>
public sealed class StartLink() : StandIn("links")
{
    /// <summary>The host sets it before the game starts. It is delivered once.</summary>
    public static string Word { get; set; } = "";

    public override object? Call(string method, params object?[] arguments)
    {
        if (Word != "")
            Tell(nameof(DeepLinkReceiver), nameof(DeepLinkReceiver.receiveDeepLink), Word);
        Word = "";
        return null;
    }
}
