namespace Game.App.Lifetimes;

/// <summary>Knows all services that exist once for the process, and holds those that are components over scene changes.</summary>
public sealed class SingletonRoot : BaseSingleton<SingletonRoot>
{
    private static ViewObject? root;

    private readonly List<Component> m_childs = [];
    private readonly List<object> m_childsObject = [];

    public static ViewObject Root
    {
        get
        {
            if (root.IsAlive())
                return root;
            root = new ViewObject("SingletonRoot", World.Root);
            Scenes.Keep(root);
            return root;
        }
    }

    /// <summary>
    /// The services themselves. They lie here and not in their generic bases, so that one place holds all that lives as
    /// long as the process.
    /// </summary>
    internal static Dictionary<Type, object> Instances { get; private set; } = [];

    public void AddChildSystem(Component child) => m_childs.Add(child);

    public void AddChildSystem(object child) => m_childsObject.Add(child);

    /// <summary>Asks all services to drop what they hold for the moment; they stay registered.</summary>
    public void Release()
    {
        foreach (var service in m_childs.Where(child => child.IsAlive()).Concat(m_childsObject).OfType<IRelease>().ToArray())
            service.Release();
    }
}
