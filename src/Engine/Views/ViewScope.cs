namespace Engine.Views;

/// <summary>
/// A file, or one use of a look or part: its ids are its own. Fields and methods are looked for up to the root of the
/// file, so a look's elements can call its user's methods, a part's can't.
/// </summary>
internal sealed class ViewScope(ViewScope? user)
{
    private readonly Dictionary<string, ViewObject> ids = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<ViewOverride> overrides = [];
    private readonly List<ViewNode> definitions = [];
    private ViewObject? root;

    public bool IsFile { get; set; }

    public ViewObject? FileRoot => IsFile || user == null ? root : user.FileRoot;

    public IReadOnlyList<ViewOverride> Overrides => overrides;

    /// <summary>The file, look or part that stands here.</summary>
    public void AddDefinition(ViewNode definition) => definitions.Add(definition);

    /// <summary>Whether what is written here belongs to this definition, or to one that this one uses.</summary>
    public bool IsWithin(ViewNode definition) => definitions.Contains(definition) || user?.IsWithin(definition) == true;

    public void SetRoot(ViewObject thing) => root ??= thing;

    public void AddId(string id, ViewObject thing) => ids[id] = thing;

    /// <summary>The element of this id, here or where the look is used.</summary>
    public ViewObject? Find(string id) => ids.TryGetValue(id, out var thing) ? thing : IsFile ? null : user?.Find(id);

    /// <summary>Takes "id.attribute" for the element of that id inside.</summary>
    public void AddOverride(ViewAttribute attribute)
    {
        int dot = attribute.Name.IndexOf('.');
        overrides.Add(new ViewOverride(attribute.Name[..dot], attribute with { Name = attribute.Name[(dot + 1)..] }));
    }
}
