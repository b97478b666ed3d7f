namespace Game.Ui.Gallery;

/// <summary>Fills draggable pages with numbered ones.</summary>
public sealed class PagesSample : Component
{
    public UIDraggablePages pages = null!;
    public ViewObject pageTemplate = null!;
    public Vector2 pageSize;
    public int count = 5;
    public int first;

    /// <summary>More pages than this get a scroll bar.</summary>
    public int marks = 8;

    protected override void FirstShown()
    {
        pages.InitPage(count, pageSize, 3, MakePage, FillPage, null, marks);
        pages.SetCurrentPage(first);
    }

    private bool MakePage(int pageIdx, out ViewObject? page)
    {
        page = pageTemplate.Copy(pages.Object);
        return true;
    }

    private static void FillPage(int pageIdx, ref ViewObject page, bool isCurrentPage)
    {
        int card = 1;
        foreach (var label in page.GetAll<Label>())
            label.Text = $"Page {pageIdx + 1}";
        foreach (var picture in page.GetAll<EXT_Texture>())
            picture.setTexturePath($"Cards/126_126/{pageIdx * 4 + card++}");
    }
}
