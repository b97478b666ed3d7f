namespace Game.App.Boot;

/// <summary>Sets the game clock. Answers "GameService.getTime".</summary>
public sealed class TimeVO : URLVO
{
    public int seed;
}
