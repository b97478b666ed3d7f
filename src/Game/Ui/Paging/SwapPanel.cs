namespace Game.Ui.Paging;

/// <summary>Shows the content of one page at a time.</summary>
public sealed class SwapPanel : UIPageDataContainer
{
    private static readonly Vector3 Hidden = new(0, 10000, 0);

    private ViewObject? currentContent;

    public override void AddPageAt(int index, string id, string? title, ViewObject? content)
    {
        ArgumentNullException.ThrowIfNull(content);
        base.AddPageAt(index, id, title, content);
        var scale = content.LocalScale;
        content.SetParent(Object);
        content.LocalScale = scale;
        content.LocalPosition = Hidden;
    }

    public void AddPageAt(int index, string id, ViewObject? content) => AddPageAt(index, id, null, content);

    public override void OpenPageAt(int index, object? data = null)
    {
        base.OpenPageAt(index, data);
        if (currentContent.IsAlive())
        {
            currentContent.LocalPosition = Hidden;
            currentContent.Get<IUIPage>()?.Close();
        }

        currentContent = pages[index].Content!;
        currentContent.LocalPosition = Vector3.Zero;
        if (currentContent.Get<IUIPage>() is not { } page)
            return;
        page.Data = data;
        page.Open();
    }

    protected override void Created() => Size = new Vector2(100, 100);
}
