namespace Engine.Scene;

/// <summary>
/// A thing in the scene: a name, a place, children, and components that make it do something. A widget's local scale is
/// its size in virtual pixels, so widgets are leaves and containers keep scale 1.
/// </summary>
public sealed partial class ViewObject
{
    private readonly List<Component> components = [];
    private readonly List<ViewObject> templates = [];
    private bool isActive = true;
    private int layer;

    public ViewObject(string name = "", ViewObject? parent = null)
    {
        Name = name;
        if (parent != null)
            SetParent(parent);
    }

    public string Name { get; set; }

    /// <summary>A word by which shown objects are found anywhere in the scene.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The view files whose first element this is: several where one begins with another as a part, mostly none.</summary>
    public IReadOnlyList<string> Files { get; internal set; } = [];

    /// <summary>Cameras draw the layers that they are told to; see <see cref="Layers"/>.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            layer = value;
            Display.MarkOrder();
        }
    }

    public ViewObject? Parent { get; private set; }

    public ChildList Children { get; } = new();

    /// <summary>Objects that the view file keeps here to be copied; they have a place but don't live.</summary>
    public IReadOnlyList<ViewObject> Templates => templates;

    public IReadOnlyList<Component> Components => components;

    /// <summary>The object's own flag.</summary>
    public bool Active
    {
        get => isActive;
        set
        {
            if (isActive == value || IsGone)
                return;
            isActive = value;
            Life.Refresh(this);
        }
    }

    /// <summary>In the scene, active itself and under active parents only.</summary>
    public bool Shown { get; internal set; }

    /// <summary>Part of the running scene, hidden or not; templates are not.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>The names from the root down, for messages.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    internal bool IsGone { get; set; }

    /// <summary>The place among the parent's children.</summary>
    public int Index
    {
        get => Parent?.Children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null || IsGone)
                return;
            Parent.Children.Remove(this);
            Parent.Children.Insert(Math.Clamp(value, 0, Parent.Children.Count), this);
            Display.MarkOrder();
        }
    }

    /// <summary>
    /// Hangs the object under another one, or under none. Its local place stays, unless <paramref name="keepPlace"/>
    /// asks for the place in the world.
    /// </summary>
    public void SetParent(ViewObject? parent, bool keepPlace = false)
    {
        if (IsGone || parent == Parent || parent is { IsGone: true })
            return;
        var place = keepPlace ? Position : default;
        Parent?.Children.Remove(this);
        Parent?.templates.Remove(this);
        Parent = parent;
        parent?.Children.Insert(parent.Children.Count, this);
        MarkMoved();
        if (keepPlace)
            Position = place;
        Display.MarkOrder();
        Life.Moved(this);
    }

    /// <summary>Keeps an object here as a template: it can be read, written and copied, but doesn't live.</summary>
    public void AddTemplate(ViewObject template)
    {
        template.Parent?.Children.Remove(template);
        template.Parent = this;
        templates.Add(template);
        template.MarkMoved();
    }

    public T Add<T>() where T : Component, new() => (T)Attach(new T());

    public Component Add(Type type) => Attach((Component)Activator.CreateInstance(type)!);

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Takes a component off at once and leaves the object.</summary>
    public void Remove(Component component)
    {
        if (!components.Remove(component))
            return;
        Life.End(component);
        Display.Mark();
    }

    /// <summary>
    /// Destroys the object at the end of the frame. From now on it is gone for every search, layout and test; only its
    /// last hooks are still to run.
    /// </summary>
    public void Destroy()
    {
        if (Leave())
            Life.EndLater(this);
    }

    /// <summary>Destroys the object before the call returns.</summary>
    public void DestroyNow()
    {
        if (Leave())
            Life.End(this);
    }

    public void DestroyChildren()
    {
        foreach (var child in Children)
            child.DestroyNow();
    }

    public override string ToString() => Path;

    /// <summary>Cuts a destroyed tree into its objects, so that one which something still refers to doesn't keep all others.</summary>
    internal void TakeApart()
    {
        foreach (var child in Children.Span)
            child.TakeApart();
        foreach (var template in templates)
            template.TakeApart();
        Parent = null;
        Children.Clear();
        templates.Clear();
    }

    internal Component Attach(Component component)
    {
        component.Object = this;
        component.IsGone = IsGone;
        components.Add(component);
        if (IsLive && !IsGone)
            Life.Begin(component);
        return component;
    }

    private bool Leave()
    {
        if (IsGone)
            return false;
        Parent?.Children.Remove(this);
        Parent?.templates.Remove(this);
        MarkGone();
        Display.MarkOrder();
        return true;
    }

    private void MarkGone()
    {
        IsGone = true;
        isActive = false;
        Shown = false;
        foreach (var component in components)
            component.IsGone = true;
        foreach (var child in Children.Span)
            child.MarkGone();
        foreach (var template in templates)
            template.MarkGone();
    }
}
