namespace Game.Server;

/// <summary>Lets a model look after its connections as long as its scene lives.</summary>
public sealed class SocketBehaviour : Component
{
    private const float MessagePause = 0.5f;
    private const float FirstCheck = 1f;
    private const float CheckPause = 5f;

    [SetByCode, NotCopied] public ZFSocketProxy? sproxy;

    protected override void Created()
    {
        CallLater(() => sproxy?.ProcessDataQueue(), 0, MessagePause);
        CallLater(() => sproxy?.ListenSocket(false), FirstCheck, CheckPause);
        World.Paused += OnPaused;
    }

    protected override void Destroyed() => World.Paused -= OnPaused;

    private void OnPaused(bool paused)
    {
        if (!paused)
            sproxy?.ListenSocket(true);
    }
}
