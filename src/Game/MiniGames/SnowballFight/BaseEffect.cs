namespace Game.MiniGames.SnowballFight;

/// <summary>Something that flies over the board and is used again and again. It is shown only while it flies.</summary>
public abstract class BaseEffect : Component
{
    /// <summary>Called once, when the effect has ended.</summary>
    [SetByCode] public EffectFinished? callback;

    [SetByCode] public object? Data;

    protected ViewObject? effct { get; private set; }

    public abstract void Enter(object? message);

    public abstract void Execute();

    public abstract void Exit();

    protected override void Created() => effct = Object.Children.FirstOrDefault();

    /// <summary>Goes back to its place and tells its user.</summary>
    protected void Finish()
    {
        SetActive(false);
        LocalPosition = Vector3.Zero;
        var finished = callback;
        callback = null;
        finished?.Invoke(Object, Data);
    }
}
