namespace Game.Platform.GameServices;

public class GoogleQuestTokenVO : BaseVO
{
    public string? token;
}
