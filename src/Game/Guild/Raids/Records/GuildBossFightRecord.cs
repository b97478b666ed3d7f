namespace Game.Guild.Raids.Records;

/// <summary>A member's wins at one level.</summary>
public class GuildBossFightRecord
{
    private static readonly string[] numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX"];

    public int childId;
    public int winCount;

    public string GetDesc() =>
        winCount != 0 && numerals.ElementAtOrDefault(childId - 1) is { } numeral ? $"[FCA902]{numeral}[-]x{Utils.IntToString(winCount)}" : "";
}
