namespace Game.Battle.Results;

/// <summary>The head of a result screen: won or lost.</summary>
public sealed class ResultHeading : Component
{
    public ViewObject go_won = null!;
    public ViewObject go_lost = null!;

    public void Show(bool isWon)
    {
        go_won.Active = isWon;
        go_lost.Active = !isWon;
    }
}
