namespace Game.Ui.Paging;

/// <summary>A column of page marks of which one is lit.</summary>
public sealed class PageThumbCon : Component
{
    private const int LastThumb = 6;
    private const string sprName_unchoose = "common_page";
    private const string sprName_choose = "common_page_curr";

    private static readonly Vector3 starPos = new(300, -50, 0);
    private static readonly Vector3 offset = new(0, 13, 0);

    /// <summary>Shows this many marks, in the middle of their place.</summary>
    public void SetThumbEnable(int index)
    {
        for (int i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Active = i < index;
        LocalPosition = starPos + Math.Min(LastThumb, index) * offset;
    }

    /// <summary>Lights a mark; all pages after the seventh share that one's.</summary>
    public void SetThumb(int index)
    {
        for (int i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].GetInChildren<Sprite>(hiddenToo: true) is { } sprite)
                sprite.SpriteName = i == Math.Min(LastThumb, index) ? sprName_choose : sprName_unchoose;
        }
    }
}
