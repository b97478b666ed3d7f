namespace Game.Home.Tutorial;

/// <summary>Explains currencies: a picture and a line for each. A touch anywhere on it closes it.</summary>
public sealed class FTECurrency : Component
{
    private static readonly Vector3 bg1Small = new(630, 274, 1);
    private static readonly Vector3 bg1Big = new(630, 417, 1);
    private static readonly Vector3 bg2Small = new(638, 280, 1);
    private static readonly Vector3 bg2Big = new(638, 424, 1);

    public Label titleLabel = null!;

    /// <summary>Says how it is closed.</summary>
    public Label hint = null!;
    public Sprite bg1 = null!;
    public Sprite bg2 = null!;
    public Table itemTable = null!;
    public FTECurrencyItem currencyItemPrefab = null!;

    [SetByCode] public Action<ViewObject>? clickHandler;

    private readonly List<FTECurrencyItem> currencyItemList = [];

    /// <param name="entries">A picture and the key of a text each, joined by "-".</param>
    public void ShowCurrencyIntro(IReadOnlyList<string>? entries)
    {
        if (entries is not { Count: > 0 })
            return;
        foreach (string entry in entries)
        {
            var item = currencyItemPrefab.Copy(itemTable.Object);
            item.ShowItem(entry);
            item.clickHandler = OnItemClick;
            currencyItemList.Add(item);
        }

        bool isSmall = entries.Count == 1;
        bg1.LocalScale = isSmall ? bg1Small : bg1Big;
        bg2.LocalScale = isSmall ? bg2Small : bg2Big;
        titleLabel.LocalPosition = titleLabel.LocalPosition with { Y = bg1.LocalScale.Y / 2 - 44 };
        hint.LocalPosition = hint.LocalPosition with { Y = 36 - bg1.LocalScale.Y / 2 };
        itemTable.Reposition();
    }

    public void OnClick()
    {
        currencyItemList.Clear();
        clickHandler?.Invoke(Object);
        if (this.IsAlive())
            Object.Destroy();
    }

    private void OnItemClick(ViewObject item) => OnClick();
}
