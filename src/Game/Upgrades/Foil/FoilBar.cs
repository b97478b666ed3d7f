namespace Game.Upgrades.Foil;

/// <summary>One of a card's two foil bars. Its knob moves between the points that the card has and those that the player can afford.</summary>
public sealed class FoilBar : Component
{
    public Slider slider = null!;

    /// <summary>The points that the card has.</summary>
    public Slider own = null!;

    public Label progressLabel = null!;

    /// <summary>The materials that will be left.</summary>
    public Label remainLabel = null!;

    public ItemIcon icon = null!;

    private int points;
    private int limit;
    private int materials;
    private int doubleItems;

    public event Action? Changed;

    /// <summary>The points chosen, doubled ones included.</summary>
    [NotCopied]
    public int Count { get; private set; }

    /// <summary>The double items that they take.</summary>
    public int DoubleCount => Math.Min(doubleItems, Count / 2);

    private int Reachable => Math.Max(points, Math.Min(limit, points + materials + Math.Min(materials, doubleItems)));

    /// <summary>Shows a bar with nothing chosen.</summary>
    public void SetContent(DeckItemVO card, DeckItemVO.FoilType type, int itemId)
    {
        card.GetFoilProgress(type, out points, out limit);
        icon.ShowItem(itemId);
        own.Value = ShareOf(points);
        slider.Value = own.Value;
        UpdateSlider(own.Value);
    }

    /// <summary>Takes what the player has now. What is chosen stays, as far as that suffices.</summary>
    /// <param name="usableDoubles">Each of these makes one material count twice.</param>
    public void SetStock(int itemCount, int usableDoubles = 0)
    {
        (materials, doubleItems) = (itemCount, usableDoubles);
        if (points + Count > Reachable)
            slider.Value = ShareOf(Reachable);
        else
            Choose(points + Count);
    }

    protected override void Created() => slider.Changed += UpdateSlider;

    private float ShareOf(int value) => limit == 0 ? 0 : value / (float)limit;

    private void UpdateSlider(float value)
    {
        int reachable = Reachable;
        float allowed = Math.Clamp(value, ShareOf(points), ShareOf(reachable));
        if (allowed != value)
        {
            // This comes back here with the value that is allowed.
            slider.Value = allowed;
            return;
        }

        if (value == 1)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);
        Choose(value == ShareOf(reachable) ? reachable : Math.Max(points, (int)(limit * value)));
    }

    private void Choose(int target)
    {
        Count = target - points;
        string shown = Count == 0 ? Utils.IntToString(target) : $"[00FF00]{Utils.IntToString(target)}[-]";
        progressLabel.Text = limit == 0 ? "" : $"{DataStr.getString("foil.foil.foilProgress")} {shown}/{Utils.IntToString(limit)}";
        remainLabel.Text = Utils.IntToString(materials - (Count - DoubleCount));
        Changed?.Invoke();
    }
}
