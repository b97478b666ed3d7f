namespace Engine.Views;

/// <summary>Reads view files as the game does and lists all that is wrong in them.</summary>
public static class ViewChecker
{
    /// <summary>All view files, as messages and <see cref="ViewObject.Files"/> name them.</summary>
    public static IEnumerable<string> Files => ViewFiles.Paths.Select(ViewFiles.NameOf);

    /// <summary>Checks every view file of all Resources folders, and the looks.</summary>
    /// <param name="texts">Gives the text for a key, to find those without one.</param>
    public static IReadOnlyList<ViewProblem> CheckAll(Func<string, string?>? texts = null) =>
        Looks.Problems.Concat(ViewFiles.Paths.SelectMany(path => Check(path, texts))).Distinct().ToList();

    public static IReadOnlyList<ViewProblem> Check(string path, Func<string, string?>? texts = null)
    {
        var problems = new List<ViewProblem>();
        if (ViewFiles.Find(path, problems) is { } root)
            Check(root, problems, texts);
        else if (problems.Count == 0)
            problems.Add(new ViewProblem(path, 0, "There is no such view file"));
        return problems;
    }

    /// <summary>Checks a view that is still text.</summary>
    public static IReadOnlyList<ViewProblem> CheckText(string file, string xml)
    {
        var problems = new List<ViewProblem>();
        if (ViewFiles.Read(file, new StringReader(xml), problems) is { } root)
            Check(root, problems);
        return problems;
    }

    private static void Check(ViewNode root, List<ViewProblem> problems, Func<string, string?>? texts = null)
    {
        var builder = new ViewBuilder(problems);
        if (builder.Build(root, root.Name) is not { } template)
            return;
        foreach (var (component, place) in builder.Components)
            CheckRequired(component, place, problems);
        CheckPictures(builder.Settings, problems);
        CheckCopy(template, builder.Settings, problems);
        if (texts != null)
            CheckTexts(builder.Settings, texts, problems);
    }

    // A field that can't be null by its declaration must be there when the view lives.
    private static void CheckRequired(Component component, ViewNode place, List<ViewProblem> problems)
    {
        foreach (var member in ViewMembers.Of(component.GetType()).All)
        {
            if (!member.IsReference || member.ItemType != null || !member.IsRequired || member.Get(component) != null)
                continue;
            problems.Add(new ViewProblem(place.File, place.Line,
                $"{component.GetType().Name}.{member.Name} is not filled: mark an element inside with field=\"{member.Name}\""));
        }
    }

    private static void CheckPictures(List<ViewSetting> settings, List<ViewProblem> problems)
    {
        if (Pictures.Source == null)
            return;
        foreach ((object target, _, var member, var attribute) in settings)
        {
            bool isSprite = member.Name.EndsWith("Sprite", StringComparison.Ordinal) || member.Name.EndsWith("SpriteName", StringComparison.Ordinal);
            // Names of sprites in an atlas that code brings can't be known here.
            isSprite &= member.Type == typeof(string) && target is not Sprite { Atlas: not null };
            bool isPicture = member.Type == typeof(Texture) || (target is Picture && member.Name == nameof(Picture.Path));
            if ((isSprite || isPicture) && attribute.Value.Length > 0 && !Resources.Has(attribute.Value))
                problems.Add(new ViewProblem(attribute.File, attribute.Line, $"There is no picture \"{attribute.Value}\""));
        }
    }

    private static void CheckTexts(List<ViewSetting> settings, Func<string, string?> texts, List<ViewProblem> problems)
    {
        foreach (var setting in settings)
        {
            var attribute = setting.Attribute;
            if (setting.Member.Type == typeof(string) && attribute.Value.StartsWith(ViewBinder.TextKeyMark) && texts(attribute.Value[1..]) == null)
                problems.Add(new ViewProblem(attribute.File, attribute.Line, $"There is no text \"{attribute.Value[1..]}\""));
        }
    }

    // Screens are copies of what the file made. What a copy doesn't take over would be lost on the way to the player.
    private static void CheckCopy(ViewObject template, List<ViewSetting> settings, List<ViewProblem> problems)
    {
        var copies = new Dictionary<Component, Component>();
        Pair(template, template.CopyInPlace(null), copies);
        foreach ((object target, var component, var member, var attribute) in settings)
        {
            if (target != component || !member.CanRead || !copies.TryGetValue(component, out var copy))
                continue;
            object? before = member.Get(component);
            object? after = member.Get(copy);
            if (before == null || (after != null && (member.IsReference || member.ItemType != null || Equals(before, after))))
                continue;
            problems.Add(new ViewProblem(attribute.File, attribute.Line,
                $"{component.GetType().Name}.{member.Name} is lost when the view is copied; mark its field with [Copied]"));
        }
    }

    private static void Pair(ViewObject original, ViewObject copy, Dictionary<Component, Component> pairs)
    {
        for (int i = 0; i < original.Components.Count; i++)
            pairs[original.Components[i]] = copy.Components[i];
        for (int i = 0; i < original.Children.Count; i++)
            Pair(original.Children[i], copy.Children[i], pairs);
        for (int i = 0; i < original.Templates.Count; i++)
            Pair(original.Templates[i], copy.Templates[i], pairs);
    }
}
