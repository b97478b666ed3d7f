using System.Globalization;
using System.Numerics;

namespace Engine.Views;

/// <summary>Makes the view objects of a file's elements.</summary>
internal sealed class ViewBuilder
{
    private readonly ICollection<ViewProblem> problems;
    private readonly ViewBinder binder;

    public ViewBuilder(ICollection<ViewProblem> problems, Func<Type, string, object?>? assets = null)
    {
        this.problems = problems;
        binder = new ViewBinder(problems, assets);
    }

    /// <summary>What was set on which component, for the checker.</summary>
    public List<ViewSetting> Settings => binder.Settings;

    /// <summary>Whether the file's root has a size of its own.</summary>
    public bool HasSize { get; private set; }

    /// <summary>All components that were made, and where.</summary>
    public List<(Component Component, ViewNode Place)> Components { get; } = [];

    /// <summary>Makes a template of a file's root element.</summary>
    /// <param name="file">The root element.</param>
    /// <param name="name">The object's name unless the file gives one.</param>
    /// <param name="built">Gets the template before references to other files are followed, which may lead back here.</param>
    public ViewObject? Build(ViewNode file, string name, Action<ViewObject>? built = null)
    {
        var use = new ViewElement(new ViewNode("part", file.File, file.Line), new ViewScope(null), new ViewParameters(), []);
        var made = Make(use, file, name, null, ViewPlacement.View);
        if (made is not { Thing: var root })
            return null;
        HasSize = made.Value.Area != null;
        built?.Invoke(root);
        binder.FollowReferences();
        return root;
    }

    private Made? Make(ViewElement element, ViewNode? file, string? name, ViewObject? parent, Box2 around)
    {
        var plan = ViewPlan.Make(element, file, problems);
        void Report(string message) => problems.Add(new ViewProblem(element.Node.File, element.Node.Line, message));
        void ReportWord(string word, string wanted) => Report($"{word}=\"{plan.Value(word)}\" should be {wanted}");

        bool isTemplate = IsOn(plan, ViewWords.Template);
        string? firstField = plan.Value(ViewWords.Field)?.Split(' ')[0];
        var thing = new ViewObject(plan.Value(ViewWords.Name) ?? plan.Value(ViewWords.Id) ?? firstField ?? name ?? plan.UsualName);
        if (isTemplate && parent != null)
            parent.AddTemplate(thing);
        else
            thing.SetParent(parent);
        thing.Files = plan.Files;
        AddToScopes(thing, plan, element.Scope);

        var main = plan.ClassName == ViewPlan.Group ? null : AddComponent(thing, plan.ClassName, element.Node);
        thing.Tag = plan.Value(ViewWords.Tag) ?? "";
        thing.Layer = plan.Value(ViewWords.Layer) is { } layer ? Layers.Find(layer) : parent?.Layer ?? Layers.Default;
        thing.Active = !IsOff(plan, ViewWords.Active);
        AddOthers(thing, plan);
        SetMembers(thing, main, plan, around, Report);
        var area = ViewPlacement.Place(thing, plan, around, ReportWord);
        bool hasArea = plan.Find(ViewWords.Size) != null || main is Widget;
        if (main is UiRoot)
            area = Box2.Around(Vector2.Zero, new Vector2(Screen.Width, Screen.Height));
        AddTouch(thing, plan, hasArea && main is not Widget ? area : null);
        FitClip(main, hasArea, area);

        MakeChildren(thing, plan, area, main, Report);
        foreach (var change in plan.Inside?.Overrides ?? [])
        {
            if (!change.IsUsed)
                Report($"Nothing inside {element.Node.Name} has the id {change.Id}");
        }

        if (plan.Find(ViewWords.Field) is { } field)
            binder.FillFields(thing, field);
        bool isPlaced = isTemplate || plan.Find(ViewWords.At) != null || plan.Find(ViewWords.Anchor) != null;
        return new Made(thing, hasArea ? area : null, isPlaced);
    }

    private static void AddToScopes(ViewObject thing, ViewPlan plan, ViewScope scope)
    {
        scope.SetRoot(thing);
        if (plan.Value(ViewWords.Id) is { } id)
            scope.AddId(id, thing);
        plan.Inside?.SetRoot(thing);
        if (plan.InsideId is { } insideId)
            plan.Inside?.AddId(insideId, thing);
    }

    private Component? AddComponent(ViewObject thing, string className, ViewNode place)
    {
        var classes = ViewClasses.Find(className);
        if (classes.Count == 1)
        {
            var component = thing.Add(classes[0]);
            Components.Add((component, place));
            return component;
        }

        problems.Add(new ViewProblem(place.File, place.Line, classes.Count == 0
            ? $"There is no class or look {className}{Similar.Hint(className, ViewClasses.Names.Concat(Looks.Names))}"
            : $"{className} may be {string.Join(" or ", classes.Select(c => c.FullName))}; write a part of the namespace before it"));
        return null;
    }

    private void AddOthers(ViewObject thing, ViewPlan plan)
    {
        foreach (var addition in plan.Additions)
        {
            if (!IsWanted(addition))
                continue;
            void Report(string message) => problems.Add(new ViewProblem(addition.Node.File, addition.Node.Line, message));
            if (AddComponent(thing, addition.Node.AddedClass!, addition.Node) is not { } component)
                continue;
            foreach (var written in addition.Node.Attributes)
            {
                var attribute = written with { Value = addition.Parameters.Fill(written.Value), Scope = addition.Scope };
                if (attribute.Name == ViewWords.Field)
                    binder.FillFields(component, attribute);
                else if (attribute.Name != ViewWords.If)
                    binder.Set(component, attribute);
            }

            foreach (var inner in addition.Children())
            {
                if (!binder.TryAddRecord(component, component, inner))
                    Report($"{component.GetType().Name} has no {inner.Node.Name}; other elements belong beside it");
            }
        }
    }

    private void SetMembers(ViewObject thing, Component? main, ViewPlan plan, Box2 around, Action<string> report)
    {
        foreach (var attribute in plan.Attributes)
        {
            int dot = attribute.Name.IndexOf('.');
            if (dot > 0)
            {
                string first = attribute.Name[..dot];
                var owner = thing.Components.FirstOrDefault(c => c.GetType().Name.Equals(first, StringComparison.OrdinalIgnoreCase));
                if (owner != null)
                    binder.Set(owner, attribute with { Name = attribute.Name[(dot + 1)..] });
                else if (plan.Inside != null)
                    plan.Inside.AddOverride(attribute);
                else
                    report($"The element has no component {first}");
            }
            else if (!ViewWords.Contains(attribute.Name) && !plan.IsParameter(attribute))
            {
                if (main != null)
                    binder.Set(main, Measured(main, attribute, around));
                else if (plan.ClassName == ViewPlan.Group)
                    report($"A group has no {attribute.Name}{Similar.Hint(attribute.Name, ViewWords.All)}");
            }
        }
    }

    /// <summary>Numbers may be a part of the surrounding width, as the line width of a text is.</summary>
    private static ViewAttribute Measured(Component component, ViewAttribute attribute, Box2 around) =>
        attribute.Value.Contains('%') && ViewMembers.Of(component.GetType()).Find(attribute.Name) is { IsNumber: true }
        && ViewPlacement.TryLength(attribute.Value, around.Width, out float length)
            ? attribute with { Value = length.ToString(CultureInfo.InvariantCulture) }
            : attribute;

    private void AddTouch(ViewObject thing, ViewPlan plan, Box2? area)
    {
        string? click = plan.Value(ViewWords.Click);
        bool isButton = thing.Components.Any(c => ViewClasses.HearsTouches(c.GetType()));
        if (IsOff(plan, ViewWords.Touch) || (!isButton && click == null && !IsOn(plan, ViewWords.Touch)))
            return;
        if (thing.Get<TouchBox>() == null)
            AddTouchBox(thing, area);
        // Whoever drags a list by one of its buttons wants to scroll.
        if (thing.Parent?.GetInParents<ScrollPanel>() != null && !thing.Components.Any(c => ViewClasses.HearsDrags(c.GetType())))
            thing.Add<DragsPanel>();

        // A view that has the touches' own method hears it without a messenger.
        if (!string.IsNullOrEmpty(click) && !(click == "OnClick" && ViewBinder.HasOwnMethod(thing, click)))
            binder.Set(thing.Add<ButtonMessage>(), plan.Find(ViewWords.Click)! with { Name = nameof(ButtonMessage.Method) });
    }

    private static void AddTouchBox(ViewObject thing, Box2? area)
    {
        var box = thing.Add<TouchBox>();
        // By itself the box fits what is drawn, and a panel's window, which moves in the panel.
        if (area is not { } own || thing.Get<Panel>() != null)
            return;
        box.FitsWidgets = false;
        box.Center = new Vector3(own.Center, 0);
        box.Size = new Vector3(own.Size, 0);
    }

    private static void FitClip(Component? main, bool hasArea, Box2 area)
    {
        if (!hasArea || main is not Panel { Clip: not ClipKind.None } panel || panel.ClipSize != Vector2.Zero)
            return;
        panel.ClipCenter = area.Center;
        panel.ClipSize = area.Size;
    }

    private void MakeChildren(ViewObject thing, ViewPlan plan, Box2 area, Component? main, Action<string> report)
    {
        string? flow = plan.Value(ViewWords.Flow);
        var flowing = new List<(ViewObject, Box2)>();
        foreach (var child in plan.Children)
        {
            if (!IsWanted(child) || (main != null && binder.TryAddRecord(main, main, child)))
                continue;
            if (main is Widget)
                report($"A {plan.ClassName} has no elements inside, for its size is their scale; put them together in a group");
            foreach (var one in Repeated(child, report))
            {
                if (Make(one, null, null, thing, area) is { IsPlaced: false } made && flow != null)
                    flowing.Add((made.Thing, made.Area ?? Bounds.Of(made.Thing, hiddenToo: true)));
            }
        }

        if (flowing.Count > 0)
            ViewPlacement.Flow(flow!, plan.Find(ViewWords.Size) != null ? area.Center : Vector2.Zero, flowing, report);
    }

    /// <summary>The element as often as it says, each time with its number for {n}; for templates also samples of copies.</summary>
    private static IEnumerable<ViewElement> Repeated(ViewElement element, Action<string> report)
    {
        bool isTemplate = element.Value(ViewWords.Template) == "true";
        if (isTemplate)
            yield return element;
        string? times = element.Value(isTemplate ? ViewWords.Sample : ViewWords.Repeat);
        if (times == null)
        {
            if (!isTemplate)
                yield return element;
            yield break;
        }

        if (!int.TryParse(times, NumberStyles.None, CultureInfo.InvariantCulture, out int count))
            report($"\"{times}\" is no number of elements");
        if (isTemplate && !Views.ShowsSamples)
            yield break;
        var source =
            isTemplate ? element with { Node = element.Node.Without(ViewWords.Template, ViewWords.Sample, ViewWords.Field, ViewWords.Id) } : element;
        for (int n = 1; n <= count; n++)
            yield return source with { Parameters = element.Parameters.With("n", n.ToString(CultureInfo.InvariantCulture)) };
    }

    private static bool IsWanted(ViewElement element) => element.Value(ViewWords.If) is not ("" or "false");

    private static bool IsOn(ViewPlan plan, string word) => plan.Value(word) == "true";

    private static bool IsOff(ViewPlan plan, string word) => plan.Value(word) == "false";

    private readonly record struct Made(ViewObject Thing, Box2? Area, bool IsPlaced);
}
