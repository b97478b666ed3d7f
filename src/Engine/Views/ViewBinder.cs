namespace Engine.Views;

/// <summary>Sets what the attributes say: values, references to other elements and files, names of methods.</summary>
internal sealed class ViewBinder(ICollection<ViewProblem> problems)
{
    /// <summary>Before the path of another view file, whose template a field takes.</summary>
    public const string FilePrefix = "view:";
    private const char TextKeyMark = '@';

    private readonly List<ViewSetting> references = [];

    public List<ViewSetting> Settings { get; } = [];

    /// <summary>Whether a component of the game on this very object has a method.</summary>
    public static bool HasOwnMethod(ViewObject thing, string method)
    {
        foreach (Component own in thing.Components)
        {
            if (own.GetType().Assembly != typeof(Component).Assembly && own.Kind.FindMethod(method) != null)
                return true;
        }

        return false;
    }

    public void Set(Component component, ViewAttribute attribute)
    {
        ViewMembers members = ViewMembers.Of(component.GetType());
        if (members.Find(attribute.Name) is not { } member)
        {
            Report(attribute, $"{component.GetType().Name} has no {attribute.Name}{Similar.Hint(attribute.Name, members.All.Select(m => m.Name).Concat(ViewWords.All))}");
            return;
        }

        var setting = new ViewSetting(component, member, attribute);
        if (member.IsReference)
            references.Add(setting);
        else if (member.Calls is { } calls)
            BindCall(component, member, attribute, calls);
        else if (member.Type == typeof(string) && attribute.Value.StartsWith(TextKeyMark))
            BindText(component, member, attribute);
        else if (ViewValues.Read(member.Type, attribute.Value) is { } value)
            Apply(setting, value);
        else
            Report(attribute, $"{member.Name}=\"{attribute.Value}\" should be {Describe(member.Type)}");
    }

    /// <summary>Fills the fields that an element is marked with, each in the nearest component above that has it.</summary>
    public void FillFields(ViewObject thing, ViewAttribute names)
    {
        foreach (string name in names.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (FindOwner(thing, name, names.Scope) is not { } owner)
            {
                Report(names, $"No component above has a field {name}{Similar.Hint(name, NamesAbove(thing, names.Scope))}");
                continue;
            }

            ViewMember member = ViewMembers.Of(owner.GetType()).Find(name)!;
            FillField(new ViewSetting(owner, member, names), thing);
        }
    }

    /// <summary>Once all objects are there: references by id, and to the templates of other files.</summary>
    public void FollowReferences()
    {
        foreach (ViewSetting reference in references)
        {
            string text = reference.Attribute.Value;
            if (reference.Member.ItemType == null)
            {
                FollowReference(reference, text);
                continue;
            }

            foreach (string item in ViewValues.Items(text))
                FollowReference(reference, item);
        }
    }

    private void FollowReference(ViewSetting reference, string name)
    {
        ViewObject? thing;
        if (name.StartsWith(FilePrefix, StringComparison.Ordinal))
            thing = Resources.Template(name[FilePrefix.Length..]);
        else
            thing = reference.Attribute.Scope?.Find(name);
        if (thing != null)
            FillField(reference, thing);
        else
            Report(reference.Attribute, name.StartsWith(FilePrefix, StringComparison.Ordinal) ? $"There is no view file \"{name[FilePrefix.Length..]}\"" : $"No element has the id {name}");
    }

    private void FillField(ViewSetting setting, ViewObject thing)
    {
        (Component owner, ViewMember member, ViewAttribute attribute) = setting;
        Type wanted = member.ItemType ?? member.Type;
        if (!member.IsReference || FindPart(thing, wanted) is not { } part)
        {
            Report(attribute, $"{owner.GetType().Name}.{member.Name} takes {Describe(wanted)}, not this element");
            return;
        }

        if (member.ItemType == null)
            Apply(setting, part);
        else if (member.Type.IsArray)
            Apply(setting, Append((Array?)member.Get(owner), wanted, part));
        else
            AddToList(setting, part);
    }

    private void AddToList(ViewSetting setting, object part)
    {
        var list = (System.Collections.IList?)setting.Member.Get(setting.Component);
        if (list == null)
        {
            list = (System.Collections.IList)Activator.CreateInstance(setting.Member.Type)!;
            Apply(setting, list);
        }

        list.Add(part);
    }

    private static Array Append(Array? items, Type itemType, object item)
    {
        int count = items?.Length ?? 0;
        Array longer = Array.CreateInstance(itemType, count + 1);
        items?.CopyTo(longer, 0);
        longer.SetValue(item, count);
        return longer;
    }

    private void BindCall(Component component, ViewMember member, ViewAttribute attribute, CallsAttribute calls)
    {
        string method = attribute.Value;
        string? argument = null;
        int bracket = method.IndexOf('(');
        if (bracket > 0 && method.EndsWith(')'))
        {
            argument = method[(bracket + 1)..^1];
            method = method[..bracket];
        }

        Apply(new ViewSetting(component, member, attribute), method);
        ViewMembers members = ViewMembers.Of(component.GetType());
        if (argument != null)
            SetArgument(component, calls, argument, attribute);
        if (FindReceiver(component, method, attribute.Scope) is not { } receiver)
        {
            Report(attribute, $"No component above has a method {method}");
            return;
        }

        ViewMember target = members.Find(calls.Receiver)!;
        target.Set(component, target.Type == typeof(ViewObject) ? receiver : receiver.Components.First(c => c.Kind.FindMethod(method) != null));
    }

    private void SetArgument(Component component, CallsAttribute calls, string argument, ViewAttribute attribute)
    {
        if (calls.Argument == null)
            Report(attribute, $"{attribute.Name} takes a method without an argument");
        else
            ViewMembers.Of(component.GetType()).Find(calls.Argument)!.Set(component, argument);
    }

    private void BindText(Component component, ViewMember member, ViewAttribute attribute)
    {
        Apply(new ViewSetting(component, member, attribute), attribute.Value);
        var text = component.Object.Add<LocalText>();
        text.Target = component;
        text.Member = member.Name;
        text.Key = attribute.Value[1..];
    }

    private void Apply(ViewSetting setting, object value)
    {
        try
        {
            setting.Member.Set(setting.Component, value);
            Settings.Add(setting);
        }
        catch (Exception exception)
        {
            Report(setting.Attribute, $"{setting.Member.Name} can't be set: {(exception.InnerException ?? exception).Message}");
        }
    }

    private static Component? FindOwner(ViewObject thing, string field, ViewScope? scope) =>
        Above(thing, scope).FirstOrDefault(c => ViewMembers.Of(c.GetType()).Find(field) is { } member && (member.IsReference || c is not Widget));

    private static IEnumerable<string> NamesAbove(ViewObject thing, ViewScope? scope) =>
        Above(thing, scope).SelectMany(c => ViewMembers.Of(c.GetType()).All).Where(m => m.IsReference).Select(m => m.Name);

    private static IEnumerable<Component> Above(ViewObject thing, ViewScope? scope)
    {
        ViewObject? end = scope?.FileRoot;
        for (ViewObject? place = thing; place != end && place.Parent is { } parent; place = parent)
        {
            foreach (Component component in parent.Components)
                yield return component;
        }
    }

    // A view's root may be clicked itself, so the object's own components count, except the engine's.
    private static ViewObject? FindReceiver(Component caller, string method, ViewScope? scope) =>
        HasOwnMethod(caller.Object, method) ? caller.Object : Above(caller.Object, scope).FirstOrDefault(c => c.Kind.FindMethod(method) != null)?.Object;

    private static object? FindPart(ViewObject thing, Type wanted)
    {
        if (wanted == typeof(ViewObject))
            return thing;
        foreach (Component component in thing.Components)
        {
            if (wanted.IsInstanceOfType(component))
                return component;
        }

        foreach (ViewObject child in thing.Children)
        {
            if (FindPart(child, wanted) is { } part)
                return part;
        }

        return null;
    }

    private static string Describe(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return "one of " + string.Join(", ", Enum.GetNames(type));
        return type == typeof(Color) ? "a colour: \"#FFE9A0\" or a name from the looks"
            : type == typeof(System.Numerics.Vector2) || type == typeof(System.Numerics.Vector3) ? "numbers with spaces between them"
            : $"a {type.Name}";
    }

    private void Report(ViewAttribute attribute, string message) =>
        problems.Add(new ViewProblem(attribute.File, attribute.Line, message));
}
