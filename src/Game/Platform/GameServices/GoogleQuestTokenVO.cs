namespace Game.Platform.GameServices;

public sealed class GoogleQuestTokenVO : BaseVO
{
    public string? token;
}
