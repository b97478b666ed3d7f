namespace Game.App.Boot;

/// <summary>Where the servers are. Answers "GameService.getUrl".</summary>
public class URLVO : BaseVO
{
    public string? serverUrl;
    public string? appUrl;
    public string? cdnUrl;
    public ZPushSet? zpush;
}
