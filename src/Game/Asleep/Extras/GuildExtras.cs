namespace Game.Asleep.Extras;

/// <summary>What the classes of Guild could do besides.</summary>
public static class GuildExtras
{
    private static readonly string[] Numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX"];

    extension(GuildBossFightRecord wins)
    {
        public string GetDesc() => wins.winCount != 0 && Numerals.ElementAtOrDefault(wins.childId - 1) is { } numeral
            ? $"[FCA902]{numeral}[-]x{Utils.IntToString(wins.winCount)}"
            : "";
    }
}
