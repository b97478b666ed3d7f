namespace Game.Decks.Editor;

/// <summary>A line of text that opens above cards.</summary>
public sealed class DeckTip : Component
{
    public Label lb_context = null!;

    /// <summary>Opens the line from <see cref="Reset"/>'s flat one.</summary>
    public TweenScale ani = null!;

    public void ShowTip(string? tip)
    {
        lb_context.Text = tip;
        ani.ResetToStart();
        ani.PlayForward();
    }

    public void Reset() => LocalScale = new Vector3(1, 0, 1);

    protected override void Created() => Reset();

    protected override void Disabled() => Reset();
}
