namespace Engine.Views;

/// <summary>
/// The named looks: elements that say what a thing is, defined in the files "*.looks.xml" of all Resources folders. Also
/// the named colours.
/// </summary>
internal static class Looks
{
    private const string FileEnding = ".looks";
    private const string ColorList = "colors";

    private static Dictionary<string, ViewNode>? looks;
    private static readonly Dictionary<string, Color> Colors = new(StringComparer.OrdinalIgnoreCase);
    private static readonly List<ViewProblem> FoundProblems = [];

    /// <summary>What is wrong in the files of looks.</summary>
    public static IReadOnlyList<ViewProblem> Problems
    {
        get
        {
            Load();
            return FoundProblems;
        }
    }

    public static IEnumerable<string> Names => Load().Keys;

    public static bool IsLooks(string path) => path.EndsWith(FileEnding, StringComparison.OrdinalIgnoreCase);

    public static ViewNode? Find(string name) => Load().GetValueOrDefault(name);

    public static bool TryGetColor(string name, out Color color)
    {
        Load();
        return Colors.TryGetValue(name, out color);
    }

    public static void Forget() => looks = null;

    private static Dictionary<string, ViewNode> Load()
    {
        if (looks != null)
            return looks;
        looks = [];
        Colors.Clear();
        FoundProblems.Clear();
        foreach (var file in Resources.Index.All.Where(file => IsLooks(file.Path)))
        {
            foreach (var definition in ViewFiles.Find(file.Path, FoundProblems)?.Children ?? [])
                Add(definition);
        }

        return looks;
    }

    private static void Add(ViewNode definition)
    {
        if (definition.Name == ColorList)
        {
            foreach (var color in definition.Attributes)
                AddColor(color);
            return;
        }

        if (definition.Find(ViewWords.Is) == null)
            Report(definition, $"The look {definition.Name} says by no \"is\" what it is");
        else if (!looks!.TryAdd(definition.Name, definition))
            Report(definition, $"There is another look {definition.Name} in {looks[definition.Name].File}");
    }

    private static void AddColor(ViewAttribute color)
    {
        if (Color.TryParse(color.Value, out var value))
            Colors[color.Name] = value;
        else
            FoundProblems.Add(new ViewProblem(color.File, color.Line, $"\"{color.Value}\" is no colour"));
    }

    private static void Report(ViewNode definition, string message) =>
        FoundProblems.Add(new ViewProblem(definition.File, definition.Line, message));
}
