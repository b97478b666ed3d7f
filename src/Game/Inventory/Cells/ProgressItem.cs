namespace Game.Inventory.Cells;

/// <summary>Lets the player choose how much of a material goes towards a target. One item is one step.</summary>
public sealed class ProgressItem : Component
{
    /// <summary>What the player drags.</summary>
    public Slider sliProgress = null!;

    /// <summary>What has been reached already.</summary>
    public Slider sliOwnProgress = null!;

    public Sprite sprProgress = null!;
    public Sprite sprOwnProgress = null!;
    public Label progressLabel = null!;
    public Label itemCountLabel = null!;
    public ItemIcon progressIcon = null!;

    /// <summary>Hears how many items the chosen progress takes.</summary>
    [SetByCode] public Action<int>? onUpdateHandler;

    /// <summary>When set, tells how many items the player has.</summary>
    [SetByCode] public Func<int>? getItemCount;

    private int baseValue;
    private int currentValue;
    private int maxValue;
    private int itemsOwned;

    public int ItemUsed => currentValue - baseValue;

    private int Owned => getItemCount?.Invoke() ?? itemsOwned;

    public void InitContent(int reached, int target, int owned)
    {
        itemsOwned = owned;
        maxValue = Math.Max(target, 0);
        currentValue = baseValue = Math.Clamp(reached, 0, maxValue);
        ShowShare(ShareOf(baseValue));
        OnSliderChange(sliProgress.Value);
    }

    public void OnSliderChange(float value)
    {
        if (value == 1 && maxValue != 0)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);

        float lower = ShareOf(baseValue);
        float allowed = Math.Clamp(value, lower, Math.Min(ShareOf((long)Math.Max(Owned, 0) + baseValue), 1));
        if (allowed != value)
        {
            // The slider reports again, with a value that is allowed.
            sliProgress.Value = allowed;
            return;
        }

        currentValue = value == lower ? baseValue : Math.Max((int)MathF.Round(value * maxValue), baseValue);
        string current = Utils.IntToString(currentValue);
        string chosen = ItemUsed == 0 ? current : $"[00FF00]{current}[-]";
        progressLabel.Text = $"{DataStr.getString("foil.foil.foilProgress")} {chosen}/{Utils.IntToString(maxValue)}";
        itemCountLabel.Text = Utils.IntToString(Owned - ItemUsed);
        sliOwnProgress.Value = lower;
        onUpdateHandler?.Invoke(ItemUsed);
    }

    /// <summary>What was chosen counts as reached from now on.</summary>
    public void ConfirmValue()
    {
        baseValue = currentValue;
        ShowShare(maxValue == 0 ? 0 : ShareOf(currentValue));
    }

    public void ResetValue() => ConfirmValue();

    /// <summary>Takes what the player has now. What is chosen stays, as far as that suffices.</summary>
    public void SetItemOwn(int count)
    {
        itemsOwned = count;
        OnSliderChange(sliProgress.Value);
    }

    public void ShowProgress(bool isShown)
    {
        sliProgress.SetActive(isShown);
        sliOwnProgress.SetActive(isShown);
        progressLabel.SetActive(isShown);
    }

    public void SetItemIcon(int itemId) => progressIcon.ShowItem(itemId);

    protected override void Created() => sliProgress.Changed += OnSliderChange;

    private float ShareOf(long steps) => maxValue == 0 ? 1 : (float)steps / maxValue;

    private void ShowShare(float share)
    {
        sliOwnProgress.Value = share;
        sliProgress.Value = share;
        sliOwnProgress.ForceUpdate();
        sliProgress.ForceUpdate();
    }
}
