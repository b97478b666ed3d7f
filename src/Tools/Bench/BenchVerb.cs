using System.Globalization;
using Host;

namespace Tools.Bench;

/// <summary>Prints a line for each figure, "name value unit". Words given as arguments choose the names that have them.</summary>
internal static class BenchVerb
{
    public static int Run(string[] words)
    {
        EngineFonts.Register();
        int failed = 0;
        foreach (Figure figure in FindFigures(words))
        {
            World.Reset();
            try
            {
                string value = figure.Measure().ToString("0.###", CultureInfo.InvariantCulture);
                Console.WriteLine($"{figure.Name} {value} {figure.Unit}");
            }
            catch (Exception exception)
            {
                failed++;
                Console.Error.WriteLine($"{figure.Name} failed: {exception}");
            }
        }

        World.Reset();
        return failed == 0 ? 0 : 1;
    }

    private static IEnumerable<Figure> FindFigures(string[] words) => typeof(Figure).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Figure)) && !type.IsAbstract)
        .Select(type => (Figure)Activator.CreateInstance(type)!)
        .Where(figure => words.Length == 0 || words.Any(word => figure.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        .OrderBy(figure => figure.Name, StringComparer.Ordinal);
}
