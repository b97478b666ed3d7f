namespace Game.App.Lifetimes;

/// <summary>A component that exists once: the one that a scene holds, or else one made at first use that outlives scenes.</summary>
public abstract class BaseSceneSingleton<T> : Component where T : BaseSceneSingleton<T>, new()
{
    public static T Instance
    {
        get
        {
            Init();
            return Existing!;
        }
        protected set => SingletonRoot.Instances[typeof(T)] = value;
    }

    private static T? Existing => (SingletonRoot.Instances.GetValueOrDefault(typeof(T)) as T).OrNone();

    public static void Init()
    {
        if (Existing != null)
            return;
        if (World.FindComponent<T>() is { } found)
        {
            Instance = found;
            return;
        }

        var root = SingletonRoot.Root;
        Instance = new ViewObject(typeof(T).Name, root) { Layer = root.Layer }.Add<T>();
        SingletonRoot.Instance.AddChildSystem(Existing!);
        Existing!.OnInit();
    }

    protected virtual void OnInit() { }
}
