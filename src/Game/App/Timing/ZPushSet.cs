namespace Game.App.Timing;

public class ZPushSet
{
    public string? serverUrl;
    public bool debug;
    public bool enable;
}
