namespace Game.Home;

public class FTEServerDataVO
{
    public Dictionary<string, object?>? serverData;
}
