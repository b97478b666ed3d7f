namespace Game.Asleep.Sockets;

/// <summary>Looks after connections each frame and every half second, whatever scene is loaded.</summary>
public sealed class ZSocketBehaviour : Component
{
    public const string NAME = "Zenfold_LAB_SOCKET_BEHAVIOUR";

    private const float HalfSecond = 0.5f;

    private static ZSocketBehaviour? _instance;

    private readonly List<ISocketHandler> list = [];

    public static ZSocketBehaviour getInstance() =>
        _instance.OrNone() ?? (_instance = new ViewObject(NAME, World.Root).Add<ZSocketBehaviour>());

    public void AddISocket(ISocketHandler socket)
    {
        if (!list.Contains(socket))
            list.Add(socket);
    }

    public void RemoveISocket(ISocketHandler socket) => list.Remove(socket);

    protected override void Created()
    {
        Scenes.Keep(Object);
        CallLater(DoInvoke, HalfSecond, HalfSecond);
    }

    protected override void Frame()
    {
        for (int i = 0; i < list.Count; i++)
            list[i].LoopUpdate();
    }

    private void DoInvoke()
    {
        for (int i = 0; i < list.Count; i++)
            list[i].LoopHalfSecond();
    }
}
