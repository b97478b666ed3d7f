namespace Game.Asleep.Helpers;

/// <summary>Calls its members each frame and every half second, whatever scene is loaded.</summary>
public sealed class ZBehaviourMgr : Component
{
    public const string NAME = "Zenfold_LAB_BEHAVIOUR_MGR";

    private const float HalfSecond = 0.5f;

    private static ZBehaviourMgr? _instance;

    private readonly List<IZBehaviour> list = [];

    public static ZBehaviourMgr GetInstance() =>
        _instance.OrNone() ?? (_instance = new ViewObject(NAME, World.Root).Add<ZBehaviourMgr>());

    public void HookIZBehaviour(IZBehaviour ikb, bool hook = true)
    {
        if (hook)
            Add(ikb);
        else
            Remove(ikb);
    }

    public void Add(IZBehaviour ikb)
    {
        if (!list.Contains(ikb))
            list.Add(ikb);
    }

    public void Remove(IZBehaviour ikb) => list.Remove(ikb);

    public void CleanAll() => list.Clear();

    protected override void Created()
    {
        Scenes.Keep(Object);
        CallLater(() => CallAll(static member => member.ZLoopHalfSecond()), HalfSecond, HalfSecond);
    }

    protected override void Frame() => CallAll(static member => member.ZUpdate());

    /// <summary>Members may come and go meanwhile; one that fails doesn't keep the others waiting.</summary>
    private void CallAll(Action<IZBehaviour> call)
    {
        for (int i = 0; i < list.Count; i++)
        {
            var member = list[i];
            try
            {
                call(member);
            }
            catch (Exception e)
            {
                Log.Exception(e, $"A step of {member}");
            }
        }
    }
}
