namespace Game.Quests.Mazes;

/// <summary>An event of a room that shows something, and knows by itself when it is over.</summary>
public abstract class ViewMazeEvent : Component
{
    private Action? ended;

    protected MazeEventManager eventManager { get; private set; } = null!;

    public void Trigger(MazeEventManager manager, DropVO? drop, Action? callback)
    {
        (eventManager, ended) = (manager, callback);
        SetActive(true);
        Execute(drop);
    }

    protected abstract void Execute(DropVO? drop);

    protected void End()
    {
        SetActive(false);
        ended?.Invoke();
    }
}
