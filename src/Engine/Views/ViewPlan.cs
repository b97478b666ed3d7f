namespace Engine.Views;

/// <summary>
/// An element after its looks and parts were opened: the class that is behind them, all attributes, all elements inside.
/// </summary>
internal sealed class ViewPlan
{
    /// <summary>An element without a component of its own.</summary>
    public const string Group = "group";

    private const string Part = "part";
    // What a sample stands in for.
    private const string SampledAttribute = "text";

    private readonly ICollection<ViewProblem> problems;
    private readonly ViewNode node;
    private readonly ViewParameters parameters = new();
    private readonly HashSet<string> usedParameters = new(StringComparer.OrdinalIgnoreCase);

    private ViewPlan(ViewNode node, ICollection<ViewProblem> problems)
    {
        this.node = node;
        this.problems = problems;
        UsualName = node.Name;
    }

    /// <summary>The class of the element's component, or <see cref="Group"/>.</summary>
    public string ClassName { get; private set; } = "";

    /// <summary>The object's name when the element gives none: what the element is.</summary>
    public string UsualName { get; private set; }

    /// <summary>Those of the looks first, so that the element's own ones come last.</summary>
    public List<ViewAttribute> Attributes { get; } = [];

    public List<ViewElement> Additions { get; private set; } = [];

    public List<ViewElement> Children { get; private set; } = [];

    /// <summary>The inside of the element's looks and parts; none when it has neither.</summary>
    public ViewScope? Inside { get; private set; }

    /// <summary>The view files whose first element this is.</summary>
    public IReadOnlyList<string> Files { get; private set; } = [];

    /// <summary>The id that the element has for those inside it.</summary>
    public string? InsideId { get; private set; }

    public ViewAttribute? Find(string attribute) =>
        Attributes.Find(a => a.Name.Equals(attribute, StringComparison.OrdinalIgnoreCase));

    public string? Value(string attribute) => Find(attribute)?.Value;

    /// <summary>Whether the attribute only gives a value to names in braces.</summary>
    public bool IsParameter(ViewAttribute attribute) => usedParameters.Contains(attribute.Name);

    /// <param name="element">The element as it is used.</param>
    /// <param name="file">The root of the view file itself, when the element stands for it.</param>
    /// <param name="problems">Takes what is wrong.</param>
    public static ViewPlan Make(ViewElement element, ViewNode? file, ICollection<ViewProblem> problems)
    {
        var plan = new ViewPlan(element.Node, problems);
        plan.TakeOwn(element);
        plan.Open(element, file);
        return plan;
    }

    private void TakeOwn(ViewElement element)
    {
        string? id = element.Value(ViewWords.Id);
        foreach (var change in element.Scope.Overrides)
        {
            if (!change.Id.Equals(id, StringComparison.OrdinalIgnoreCase))
                continue;
            change.IsUsed = true;
            Attributes.Add(change.Attribute);
        }

        int own = 0;
        if (Views.ShowsSamples && node.Find(ViewWords.Sample) is { } sample && node.Find(ViewWords.Template) == null)
            Attributes.Insert(own++, sample with { Name = SampledAttribute, Scope = element.Scope });
        foreach (var attribute in node.Attributes)
        {
            if (Find(attribute.Name) == null)
                Attributes.Insert(own++, attribute with { Value = Fill(element.Parameters, attribute), Scope = element.Scope });
        }

        Split(element.Children());
    }

    private void Open(ViewElement element, ViewNode? file)
    {
        string name = node.Name;
        while (true)
        {
            bool isPart = name == Part;
            var definition = file ?? (isPart ? FindPart() : Looks.Find(name));
            bool usesItself = definition != null && (Inside ?? element.Scope).IsWithin(definition);
            if (usesItself)
                Report($"\"{name}\" uses itself");
            if (definition == null || usesItself)
            {
                // The fault is told; what is left is an empty place.
                ClassName = isPart || usesItself ? Group : name;
                return;
            }

            Inside ??= new ViewScope(element.Scope);
            Inside.AddDefinition(definition);
            Inside.IsFile |= isPart;
            if (isPart)
                Files = [.. Files, definition.File];
            Apply(definition, isLook: !isPart);
            name = isPart ? definition.Name : definition.Find(ViewWords.Is)!.Value;
            file = null;
        }
    }

    private ViewNode? FindPart()
    {
        if (Find(ViewWords.View) is not { } view)
        {
            Report("A part names by \"view\" the view file that it shows");
            return null;
        }

        // A part within the part names its own file.
        Attributes.Remove(view);
        UsualName = view.Value[(view.Value.LastIndexOf('/') + 1)..];
        var root = ViewFiles.Find(view.Value, problems);
        if (root == null)
            Report($"There is no view file \"{view.Value}\"");
        return root;
    }

    private void Apply(ViewNode definition, bool isLook)
    {
        foreach (var attribute in Attributes)
            parameters.TryAdd(attribute.Name, attribute.Value, false);
        foreach (var attribute in definition.Attributes)
            parameters.TryAdd(attribute.Name, attribute.Value, true);
        usedParameters.UnionWith(definition.Parameters);

        int count = 0;
        foreach (var attribute in definition.Attributes)
        {
            if (attribute.Name == ViewWords.Id)
                InsideId = attribute.Value;
            if ((isLook && attribute.Name == ViewWords.Is) || Find(attribute.Name) != null)
                continue;
            Attributes.Insert(count++, attribute with { Value = Fill(parameters, attribute), Scope = Inside });
        }

        var user = Children;
        var inner = new ViewElement(definition, Inside!, parameters, user);
        Children = [];
        Split(inner.Children());
        if (!definition.HasSlot)
            Children.AddRange(user);
    }

    private void Split(List<ViewElement> elements)
    {
        Additions = elements.Where(e => e.Node.AddedClass != null).Concat(Additions).ToList();
        foreach (var element in elements)
        {
            if (element.Node.AddedClass == null)
                Children.Add(element);
        }
    }

    private string Fill(ViewParameters values, ViewAttribute attribute)
    {
        if (!attribute.Value.Contains('{'))
            return attribute.Value;
        var missing = new List<string>();
        string filled = values.Fill(attribute.Value, missing);
        foreach (string name in missing)
            problems.Add(new ViewProblem(attribute.File, attribute.Line, $"Nothing gives a value to {{{name}}}"));
        return filled;
    }

    private void Report(string message) => problems.Add(new ViewProblem(node.File, node.Line, message));
}
