namespace Game.Pvp.Prizes;

/// <summary>A title and a text above the tiers of a reward table.</summary>
public sealed class NoticeItem : Component
{
    private const float Margin = 14;

    public Sprite sp_bg = null!;
    public Label lb_title = null!;
    public Label lb_ctx = null!;

    private Vector3 mScale;

    /// <param name="autoSize">The ground grows downwards with the text.</param>
    public void SetContent(string title, string text, bool autoSize)
    {
        lb_title.Text = title;
        lb_ctx.Text = text;
        float needed = sp_bg.LocalPosition.Y - lb_ctx.LocalPosition.Y + lb_ctx.RelativeSize.Y * lb_ctx.LocalScale.Y + Margin;
        sp_bg.LocalScale = autoSize ? mScale with { Y = Math.Max(mScale.Y, needed) } : mScale;
    }

    /// <summary>How much the ground has grown.</summary>
    public float GetOffset() => sp_bg.LocalScale.Y - mScale.Y;

    protected override void Created() => mScale = sp_bg.LocalScale;
}
