namespace Game.Asleep.Screens;

public sealed class FTEServerDataVO
{
    public Dictionary<string, object?>? serverData;
}
