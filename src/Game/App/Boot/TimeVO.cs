namespace Game.App.Boot;

/// <summary>Sets the game clock. Answers "GameService.getTime".</summary>
public class TimeVO : URLVO
{
    public int seed;
}
