namespace Game.App.Timing;

public sealed class ZPushSet
{
    public string? serverUrl;
    public bool debug;
    public bool enable;
}
