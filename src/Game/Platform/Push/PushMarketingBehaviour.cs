namespace Game.Platform.Push;

/// <summary>Hears the device's token where the platform sends it as a message.</summary>
public sealed class PushMarketingBehaviour : Component
{
    [SetByCode] public Action<string>? tokenRegistedAction;

    public void remoteTokenRegisted(string token) => tokenRegistedAction?.Invoke(token);

    protected override void Created() => Scenes.Keep(Object);
}
