namespace Game.App;

public class ZPushSet
{
    public string? serverUrl;
    public bool debug;
    public bool enable;
}
