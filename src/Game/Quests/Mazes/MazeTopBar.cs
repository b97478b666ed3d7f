namespace Game.Quests.Mazes;

/// <summary>The keys of both mazes, and the chests found in the present one.</summary>
public sealed class MazeTopBar : Component
{
    public ViewObject go_chest = null!;
    public Label lab_chest = null!;
    public Label lab_goldenItem = null!;
    public Label lab_silverItem = null!;
    public ItemIcon ota_goldenIcon = null!;
    public ItemIcon ota_silverIcon = null!;
    public ItemIcon ota_chestIcon = null!;
    public TweenPosition tween_fadeOut = null!;

    private int goldItemid;
    private int silverItemId;
    private int chests;

    public event Action<int>? OnBuyItem;

    public void SetKeys(int golden, int silver)
    {
        (goldItemid, silverItemId) = (golden, silver);
        ota_goldenIcon.ShowItem(golden);
        ota_silverIcon.ShowItem(silver);
    }

    public void SetChestItem(int count) => Utils.SetLabel(lab_chest, chests = count);

    public void AddItemCount(int count) => SetChestItem(chests + count);

    public void MoveUp(bool isUp) => tween_fadeOut.Play(isUp);

    protected override void Created()
    {
        lab_goldenItem.Counts(() => goldItemid);
        lab_silverItem.Counts(() => silverItemId);
    }

    private void BuyGolden() => OnBuyItem?.Invoke(goldItemid);

    private void BuySilver() => OnBuyItem?.Invoke(silverItemId);
}
