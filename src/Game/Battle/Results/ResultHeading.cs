namespace Game.Battle.Results;

/// <summary>The head of a result screen: won or lost, and against whom.</summary>
public class ResultHeading : Component
{
    public ViewObject go_won = null!;
    public ViewObject go_lost = null!;
    public Label lb_opponent = null!;

    /// <param name="opponent">Null when the reply doesn't tell.</param>
    public void Show(bool isWon, string? opponent = null)
    {
        go_won.Active = isWon;
        go_lost.Active = !isWon;
        lb_opponent.Text = string.IsNullOrEmpty(opponent) ? "" : DataStr.getString("battle.result.against", opponent);
    }
}
