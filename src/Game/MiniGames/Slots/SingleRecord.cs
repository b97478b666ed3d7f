namespace Game.MiniGames.Slots;

/// <summary>One result of the <see cref="HistoryRecord"/>.</summary>
public sealed class SingleRecord : Component
{
    public Sprite sprite = null!;

    /// <param name="name">Empty for none.</param>
    public void SetSprite(string name)
    {
        sprite.SetActive(name.Length > 0);
        if (name.Length > 0)
            sprite.SpriteName = name;
    }

    public void Pop()
    {
        var tween_goScale = Get<TweenScale>()!;
        tween_goScale.ResetToStart();
        tween_goScale.PlayForward();
    }
}
