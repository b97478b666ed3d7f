namespace Game.App.Lifetimes;

/// <summary>A service that exists once for the process, made at first use.</summary>
public abstract class BaseSingleton<T> where T : BaseSingleton<T>, new()
{
    public static T Instance
    {
        get
        {
            Init();
            return (T)SingletonRoot.Instances[typeof(T)];
        }
    }

    public static void Init()
    {
        if (SingletonRoot.Instances.ContainsKey(typeof(T)))
            return;
        var made = new T();
        // Kept before its start, which may ask for the instance.
        SingletonRoot.Instances.Add(typeof(T), made);
        made.OnInit();
        SingletonRoot.Instance.AddChildSystem((object)made);
    }

    protected virtual void OnInit() { }
}
