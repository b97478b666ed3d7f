namespace Game.Server;

/// <summary>Lets a model look after its connections as long as its scene lives.</summary>
public sealed class SocketBehaviour : Component
{
    private const float messagePause = 0.5f;
    private const float firstCheck = 1f;
    private const float checkPause = 5f;

    [SetByCode, NotCopied] public ZFSocketProxy? sproxy;

    protected override void Created()
    {
        CallLater(() => sproxy?.ProcessDataQueue(), 0, messagePause);
        CallLater(() => sproxy?.ListenSocket(false), firstCheck, checkPause);
        World.Paused += OnPaused;
    }

    protected override void Destroyed() => World.Paused -= OnPaused;

    private void OnPaused(bool paused)
    {
        if (!paused)
            sproxy?.ListenSocket(true);
    }
}
