namespace Game.Asleep.Screens;

public class FTEServerDataVO
{
    public Dictionary<string, object?>? serverData;
}
