namespace Game.Social.Announcements;

/// <summary>An announcement as a row; a long one shows only its beginning until it is unfolded. Its position is that of its top edge.</summary>
public sealed class SysMessageItem : PVPBaseItem
{
    public const string AC_LAYOUT = "ac_layout";

    /// <summary>The height of a folded text.</summary>
    private const float H = 80;

    /// <summary>Letters that give way to the button.</summary>
    private const int ButtonRoom = 10;

    private const float LowestRow = 150;
    private const float BelowText = 30;

    public Label l_title = null!;
    public Label l_content = null!;
    public Sprite btn_more = null!;
    public Sprite ground = null!;

    private string Text => (data as SystemMessageVO)?.body ?? "";

    public override void updateContents(object? record)
    {
        l_title.Text = (record as SystemMessageVO)?.title;
        bool isLong = !Fits(Text.Length);
        btn_more.SetActive(isLong);
        if (isLong)
            l_content.Text = Text[..Math.Max(0, TextCut.Find(Text.Length, Fits) - ButtonRoom)];
        FitGround();
    }

    public void onMore()
    {
        l_content.Text = Text;
        btn_more.SetActive(false);
        FitGround();
    }

    private bool Fits(int length)
    {
        l_content.Text = Text[..length];
        return l_content.PixelSize.Y <= H;
    }

    private void FitGround()
    {
        float text = l_content.PixelSize.Y;
        float height = text < H ? LowestRow : text + BelowText - l_content.LocalPosition.Y;
        ground.LocalScale = ground.LocalScale with { Y = height };
        btn_more.LocalPosition = btn_more.LocalPosition with { Y = btn_more.LocalScale.Y - height };
        callHanderAction(AC_LAYOUT);
    }
}
