using System.Globalization;

namespace LocalServer.Cards;

/// <summary>
/// How cards grow with their levels. The client reckons with the same tables, so both multiply the same rounded factors in
/// single precision and drop the fraction once, at the end.
/// </summary>
public static class Growth
{
    /// <summary>A few more than any card reaches, for previews of an evolution look further.</summary>
    private const int Levels = 80;

    private const int Stars = 9;

    /// <summary>Of the level-1 value, what each level adds in the columns "multiple1" to "multiple3".</summary>
    private static readonly double[] Paces = [0.045, 0.055, 0.07];

    private static readonly double[][] Factors = [.. Paces.Select(FactorsOf)];

    /// <summary>A card's health or attack at this level.</summary>
    public static int At(int level, int atFirst, int column)
    {
        float value = atFirst;
        for (int i = 1; i <= level; i++)
            value *= (float)Factors[column - 1][i];
        return (int)value;
    }

    /// <summary>Experience that a card of this many stars needs for its next level.</summary>
    public static int ExperienceFrom(int level, int stars) => (int)((8 + 4 * stars) * Math.Pow(level, 1.15));

    /// <summary>What a card's level adds to the price of evolving it.</summary>
    public static int FatherPrice(int level) => 40 * level;

    /// <summary>The same for the copy that goes into it.</summary>
    public static int MotherPrice(int level) => 20 * level;

    /// <summary>What a card's level adds to the price of enhancing it.</summary>
    public static int TargetPrice(int level) => 10 * level;

    /// <summary>About as much as the feeder would bring when it is sold: lessons are what most gold goes into.</summary>
    public static int FeederPrice(int level, int stars) => stars * stars * (60 + 2 * level);

    internal static JsonObject Table()
    {
        var table = new JsonObject();
        for (int level = 1; level <= Levels; level++)
        {
            var row = new JsonObject
            {
                ["Level"] = level,
                ["exp"] = ExperienceFrom(level, 3),
                ["sellPrice"] = PriceFactor(level),
                ["fatherprice"] = FatherPrice(level),
                ["motherprice"] = MotherPrice(level),
                ["targetprice"] = TargetPrice(level),
                ["feederprice"] = FeederPrice(level, 3),
            };
            for (int column = 1; column <= Paces.Length; column++)
                row[$"multiple{column}"] = Factors[column - 1][level];
            for (int stars = 1; stars <= Stars; stars++)
            {
                row[$"exp{stars}"] = ExperienceFrom(level, stars);
                row[$"feederprice{stars}"] = FeederPrice(level, stars);
            }

            table.Add(level.ToString(CultureInfo.InvariantCulture), row);
        }

        return table;
    }

    /// <summary>How much more gold a card brings at this level than at the first.</summary>
    internal static double PriceFactor(int level) => Math.Round(1 + 0.1 * (level - 1), 1);

    private static double[] FactorsOf(double pace)
    {
        double[] factors = new double[Levels + 1];
        factors[0] = factors[1] = 1;
        for (int level = 2; level <= Levels; level++)
            factors[level] = Math.Round((1 + pace * (level - 1)) / (1 + pace * (level - 2)), 5);
        return factors;
    }
}
