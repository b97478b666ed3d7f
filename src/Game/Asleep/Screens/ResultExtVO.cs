namespace Game.Asleep.Screens;

/// <summary>A further value of a result, by its name.</summary>
public sealed class ResultExtVO : PVPBaseVO
{
    public string? key;
    public string? val;
}
