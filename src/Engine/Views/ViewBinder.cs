namespace Engine.Views;

/// <summary>Sets what the attributes say: values, references to other elements and files, names of methods.</summary>
internal sealed class ViewBinder(ICollection<ViewProblem> problems, Func<Type, string, object?>? assets)
{
    /// <summary>Before the path of another view file, whose template a field takes.</summary>
    public const string FilePrefix = "view:";

    /// <summary>Before the key of a text in the player's language.</summary>
    public const char TextKeyMark = '@';

    private readonly List<ViewSetting> references = [];

    public List<ViewSetting> Settings { get; } = [];

    /// <summary>Whether a component of the game on this very object has a method.</summary>
    public static bool HasOwnMethod(ViewObject thing, string method)
    {
        foreach (var own in thing.Components)
        {
            if (own.GetType().Assembly != typeof(Component).Assembly && own.Kind.FindMethod(method) != null)
                return true;
        }

        return false;
    }

    public void Set(Component component, ViewAttribute attribute) => Set(component, component, attribute);

    /// <summary>
    /// Takes an element that stands for a plain record, such as a clip: it goes to the member of its owner that has that
    /// type or lists it.
    /// </summary>
    public bool TryAddRecord(object target, Component owner, ViewElement element)
    {
        var member = ViewMembers.Of(target.GetType()).All.FirstOrDefault(m => m.RecordType?.Name == element.Node.Name);
        if (member == null)
            return false;
        object record = Activator.CreateInstance(member.RecordType!)!;
        foreach (var attribute in element.Node.Attributes)
            Set(record, owner, attribute with { Value = element.Parameters.Fill(attribute.Value), Scope = element.Scope });
        foreach (var inner in element.Children())
        {
            if (!TryAddRecord(record, owner, inner))
                problems.Add(new ViewProblem(inner.Node.File, inner.Node.Line, $"{element.Node.Name} has no {inner.Node.Name}"));
        }

        Fill(new ViewSetting(target, owner, member, new ViewAttribute(member.Name, "", element.Node.File, element.Node.Line)), record);
        return true;
    }

    private void Set(object target, Component owner, ViewAttribute attribute)
    {
        var members = ViewMembers.Of(target.GetType());
        if (members.Find(attribute.Name) is not { } member)
        {
            Report(attribute, $"{target.GetType().Name} has no {attribute.Name}"
                + Similar.Hint(attribute.Name, members.All.Select(m => m.Name).Concat(ViewWords.All)));
            return;
        }

        var setting = new ViewSetting(target, owner, member, attribute);
        if (member.IsReference)
            references.Add(setting);
        else if (member.Calls is { } calls)
            BindCall(setting, calls);
        else if (member.Type == typeof(string) && target == owner && attribute.Value.StartsWith(TextKeyMark))
            BindText(setting);
        else if (ViewValues.Read(member.Type, attribute.Value, assets) is { } value)
            Apply(setting, value);
        else
            Report(attribute, $"{member.Name}=\"{attribute.Value}\" should be {Describe(member.Type)}");
    }

    /// <summary>Fills the fields that an element is marked with, each in the nearest component above that has it.</summary>
    public void FillFields(ViewObject thing, ViewAttribute names) =>
        FillFields(names, Above(thing, names.Scope), wanted => FindPart(thing, wanted));

    /// <summary>The same for a further component: the one that its element stands for counts as above it.</summary>
    public void FillFields(Component component, ViewAttribute names) =>
        FillFields(
            names,
            component.Object.Components.Where(own => own != component).Concat(Above(component.Object, names.Scope)),
            wanted => wanted.IsInstanceOfType(component) ? component : null);

    /// <summary>Once all objects are there: references by id, and to the templates of other files.</summary>
    public void FollowReferences()
    {
        foreach (var reference in references)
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
            FillField(reference, wanted => FindPart(thing, wanted));
        else
            Report(reference.Attribute, name.StartsWith(FilePrefix, StringComparison.Ordinal)
                ? $"There is no view file \"{name[FilePrefix.Length..]}\""
                : $"No element has the id {name}");
    }

    private void FillFields(ViewAttribute names, IEnumerable<Component> above, Func<Type, object?> findPart)
    {
        foreach (string name in names.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (above.FirstOrDefault(c => HasField(c, name)) is not { } owner)
            {
                var others = above.SelectMany(c => ViewMembers.Of(c.GetType()).All).Where(m => m.IsReference).Select(m => m.Name);
                Report(names, $"No component above has a field {name}{Similar.Hint(name, others)}");
                continue;
            }

            var member = ViewMembers.Of(owner.GetType()).Find(name)!;
            FillField(new ViewSetting(owner, owner, member, names), findPart);
        }
    }

    private void FillField(ViewSetting setting, Func<Type, object?> findPart)
    {
        var member = setting.Member;
        var wanted = member.ItemType ?? member.Type;
        if (member.IsReference && findPart(wanted) is { } part)
            Fill(setting, part);
        else
            Report(setting.Attribute, $"{setting.Target.GetType().Name}.{member.Name} takes {Describe(wanted)}, not this element");
    }

    /// <summary>Sets a member, or adds to the list that it holds.</summary>
    private void Fill(ViewSetting setting, object value)
    {
        var member = setting.Member;
        if (member.ItemType == null)
            Apply(setting, value);
        else if (member.Type.IsArray)
            Apply(setting, Append((Array?)member.Get(setting.Target), member.ItemType, value));
        else
            AddToList(setting, value);
    }

    private void AddToList(ViewSetting setting, object item)
    {
        var list = (System.Collections.IList?)setting.Member.Get(setting.Target);
        if (list == null)
        {
            list = (System.Collections.IList)Activator.CreateInstance(setting.Member.Type)!;
            Apply(setting, list);
        }

        list.Add(item);
    }

    private static Array Append(Array? items, Type itemType, object item)
    {
        int count = items?.Length ?? 0;
        var longer = Array.CreateInstance(itemType, count + 1);
        items?.CopyTo(longer, 0);
        longer.SetValue(item, count);
        return longer;
    }

    private void BindCall(ViewSetting setting, CallsAttribute calls)
    {
        var attribute = setting.Attribute;
        string method = attribute.Value;
        int bracket = method.IndexOf('(');
        if (bracket > 0 && method.EndsWith(')'))
        {
            SetArgument(setting, calls, method[(bracket + 1)..^1]);
            method = method[..bracket];
        }

        Apply(setting, method);
        if (method.Length == 0)
            return;
        if (FindReceiver(setting.Owner, method, attribute.Scope) is not { } receiver)
        {
            Report(attribute, $"No component above has a method {method}");
            return;
        }

        if (calls.Receiver == null)
            return;
        var target = ViewMembers.Of(setting.Target.GetType()).Find(calls.Receiver)!;
        target.Set(setting.Target, target.Type == typeof(ViewObject) ? receiver : receiver.Components.First(c => c.Kind.FindMethod(method) != null));
    }

    private void SetArgument(ViewSetting setting, CallsAttribute calls, string argument)
    {
        if (calls.Argument == null)
            Report(setting.Attribute, $"{setting.Attribute.Name} takes a method without an argument");
        else
            ViewMembers.Of(setting.Target.GetType()).Find(calls.Argument)!.Set(setting.Target, argument);
    }

    private void BindText(ViewSetting setting)
    {
        Apply(setting, setting.Attribute.Value);
        var text = setting.Owner.Object.Add<LocalText>();
        text.Target = setting.Owner;
        text.Member = setting.Member.Name;
        text.Key = setting.Attribute.Value[1..];
    }

    private void Apply(ViewSetting setting, object value)
    {
        try
        {
            setting.Member.Set(setting.Target, value);
            Settings.Add(setting);
        }
        catch (Exception exception)
        {
            Report(setting.Attribute, $"{setting.Member.Name} can't be set: {(exception.InnerException ?? exception).Message}");
        }
    }

    private static bool HasField(Component component, string field) =>
        ViewMembers.Of(component.GetType()).Find(field) is { } member && (member.IsReference || component is not Widget);

    private static IEnumerable<Component> Above(ViewObject thing, ViewScope? scope)
    {
        var end = scope?.FileRoot;
        for (var place = thing; place != end && place.Parent is { } parent; place = parent)
        {
            foreach (var component in parent.Components)
                yield return component;
        }
    }

    // A view's root may be clicked itself, so the object's own components count, except the engine's.
    private static ViewObject? FindReceiver(Component caller, string method, ViewScope? scope) =>
        HasOwnMethod(caller.Object, method)
            ? caller.Object
            : Above(caller.Object, scope).FirstOrDefault(c => c.Kind.FindMethod(method) != null)?.Object;

    private static object? FindPart(ViewObject thing, Type wanted)
    {
        if (wanted == typeof(ViewObject))
            return thing;
        foreach (var component in thing.Components)
        {
            if (wanted.IsInstanceOfType(component))
                return component;
        }

        foreach (var child in thing.Children)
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
