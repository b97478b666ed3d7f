namespace Game.Platform.Links;

/// <summary>Hears the platform's links.</summary>
public sealed class DeepLinkReceiver : Component
{
    internal static Action<string>? _onReceive;

    public void receiveDeepLink(string link)
    {
        if (_onReceive == null)
            Log.Warning("A link came before anybody listened, and is dropped");
        _onReceive?.Invoke(link);
    }

    protected override void Created() => Scenes.Keep(Object);
}
