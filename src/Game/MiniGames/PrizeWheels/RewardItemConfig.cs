using System.Globalization;

namespace Game.MiniGames.PrizeWheels;

/// <summary>A segment of the wheel.</summary>
/// <param name="range">What it pays, in percent of the cost. A spin's reply names the segment by it.</param>
public sealed record RewardItemConfig(int range, int weight)
{
    public static RewardItemConfig Parse(string text)
    {
        string[] parts = text.Split('_');
        return new RewardItemConfig(int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }

    public int GetPrize(int cost) => (int)((long)cost * range / 100);
}
