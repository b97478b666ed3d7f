namespace Game.Home.Tutorial;

public class FTEServerDataVO
{
    public Dictionary<string, object?>? serverData;
}
