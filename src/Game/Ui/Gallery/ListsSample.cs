namespace Game.Ui.Gallery;

/// <summary>Fills the lists that are given ready-made items.</summary>
public sealed class ListsSample : Component
{
    private const string Words = "The gate of the old keep has been shut for a hundred years. Tonight a light was seen behind it, and nobody slept.";

    public DScrollList? feed;
    public ViewObject? messageTemplate;
    public HScrollList? shelf;
    public HScrollListFocus? track;
    public ViewObject? stepTemplate;
    public Label? focused;
    public CommonList? pool;
    public DScrollList? menu;
    public DListItem? entryTemplate;
    public CircleScrollList? circle;
    public int chosen = 3;

    protected override void FirstShown()
    {
        for (int i = 0; i < 30 && feed != null; i++)
        {
            var message = messageTemplate!.Copy(null);
            message.GetInChildren<Label>()!.Text = $"[FFE9A0]Hero {i + 1}[-]: {Words[..(20 + i * 37 % 90)]}";
            feed.AddItem(message);
        }

        for (int i = 0; i < 12 && shelf != null; i++)
            shelf.AddItem(MakeStep(i));
        FillTrack();
        pool?.SetContent([.. Enumerable.Range(1, 5).Select(i => $"Boss {i}")], 1.5f);
        FillMenu();
        for (int i = 0; i < 12 && circle != null; i++)
            circle.AddItem(MakeStep(i));
        if (circle == null)
            return;
        circle.Layout();
        circle.focusIndex = chosen;
    }

    private void FillTrack()
    {
        if (track == null)
            return;
        track.focusCallback = item => focused!.Text = $"In focus: {item.Find("number")!.Get<Label>()!.Text}";
        for (int i = 0; i < 12; i++)
            track.AddItem(MakeStep(i));
        track.focusIndexAlways = chosen;
    }

    private void FillMenu()
    {
        for (int i = 0; i < 6 && menu != null; i++)
        {
            var entry = entryTemplate!.Copy(null);
            entry.UpdateContent(i % 2 == 0 ? "icon_coin" : "icon_gem", null, $"Topic {i + 1}", "More about it", i != 2);
            entry.data = i + 1;
            entry.clickHandler += (_, e) => entry.description!.Text = $"Touched: {e.body}";
            menu.AddItem(entry.Object);
        }
    }

    private ViewObject MakeStep(int index)
    {
        var step = stepTemplate!.Copy(null);
        step.Find("number")!.Get<Label>()!.Text = $"{index + 1}";
        return step;
    }
}
