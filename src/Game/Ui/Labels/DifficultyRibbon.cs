namespace Game.Ui.Labels;

/// <summary>Easy is green, normal blue and anything harder red, wherever a player chooses between them.</summary>
public static class DifficultyRibbon
{
    /// <param name="difficulty">1 for the easiest.</param>
    public static string Of(int difficulty) => difficulty switch
    {
        <= 1 => "ribbon_green",
        2 => "ribbon_blue",
        _ => "ribbon_red",
    };
}
