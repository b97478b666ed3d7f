namespace Game.Upgrades.Enhance;

/// <summary>A scrolling list of feeders in rows of three, with their count and price. A row always waits for the next ones.</summary>
public sealed class FollowerSlot : MaskSlot
{
    public const int MAX_CARD = 30;

    private const int Columns = 3;
    private const int LeastItems = 6;

    /// <summary>How far the list scrolls in a frame.</summary>
    private const int MOVE_OFFSET = 16;

    /// <summary>For less than this part of a row the list doesn't move.</summary>
    private const float LeastWay = 0.8f;

    public TrashCard template = null!;
    public Grid grid = null!;
    public Label lb_cardNum = null!;
    public Label lb_totalCost = null!;
    public ScrollPanel dragPanel = null!;

    private readonly List<TrashCard> items = [];
    private float BASEY;
    private int totalCost;
    private int framesToScroll;

    public bool isCardFull() => getSelectedNum() >= MAX_CARD;

    public List<int> getTrashCards() => [.. items.Select(item => item.data).OfType<DeckItemVO>().Select(card => card.gid)];

    public int getTotalCost() => totalCost;

    public int getSelectedNum() => items.Count(item => item.data != null);

    public TrashCard getChildItemAt(int i) => items[i];

    public override void SetActive(bool isActive) => mask.Active = !isActive;

    public bool AddCard(DeckItemVO? card, int cost)
    {
        if (card == null || isCardFull())
            return false;
        (items.Find(item => item.data == null) ?? AddItem()).SetContent(card);
        totalCost += cost;
        int count = getSelectedNum();
        if (count == items.Count && count % Columns == 0)
            Resize(Math.Min(count + Columns, MAX_CARD));
        Refresh();
        if (items.Count > LeastItems)
            ScrollToRow(count / Columns - 1);
        return true;
    }

    /// <summary>Takes a cell's card out; those behind it move up.</summary>
    public void DelCard(TrashCard item, int cost)
    {
        if (item.data != null)
            totalCost -= cost;
        item.SetContent(null);
        DeckItemVO[] cards = [.. items.Select(cell => cell.data).OfType<DeckItemVO>()];
        for (int i = 0; i < items.Count; i++)
            items[i].SetContent(cards.ElementAtOrDefault(i));
        if (items.Count > LeastItems && cards.Length % Columns == Columns - 1)
            Resize(Math.Max(LeastItems, cards.Length + 1));
        Refresh();
        ScrollToRow((items.Count - 1) / Columns - 1);
    }

    public void Clear()
    {
        Resize(LeastItems);
        items.ForEach(item => item.SetContent(null));
        (totalCost, framesToScroll) = (0, 0);
        Refresh();
        dragPanel.ResetPosition();
    }

    protected override void Created()
    {
        BASEY = dragPanel.LocalPosition.Y;
        Resize(LeastItems);
    }

    protected override void Enabled() => SetActive(false);

    protected override void Frame()
    {
        if (framesToScroll == 0)
            return;
        framesToScroll--;
        dragPanel.MoveRelative(new Vector2(0, MOVE_OFFSET));
    }

    private TrashCard AddItem()
    {
        var item = template.Copy(grid.Object);
        item.SetContent(null);
        items.Add(item);
        return item;
    }

    private void Resize(int count)
    {
        while (items.Count < count)
            AddItem();
        items[count..].ForEach(item => item.Object.Destroy());
        items.RemoveRange(count, items.Count - count);
    }

    private void Refresh()
    {
        lb_cardNum.Text = Utils.IntToString(getSelectedNum());
        lb_totalCost.Text = DataStr.getString("common.costgold", totalCost);
        grid.Reposition();
    }

    /// <summary>The list only ever scrolls towards its end by itself.</summary>
    private void ScrollToRow(int row)
    {
        float way = grid.CellHeight * row + BASEY - dragPanel.LocalPosition.Y;
        if (way >= LeastWay * grid.CellHeight)
            framesToScroll = (int)(way - MOVE_OFFSET / 2f) / MOVE_OFFSET + 1;
    }
}
