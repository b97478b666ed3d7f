namespace Game.Towers.Climb;

/// <summary>The player's keys, on a board that slides in from the screen's edge.</summary>
public sealed class TowerMapKeyList : Component
{
    private const int MostKeys = 7, ItemReward = 1;
    private const float Step = 74, Rim = 14;

    public TweenPosition ani = null!;
    public Sprite board = null!;
    public CommonReward keyTemplate = null!;
    public ViewObject keyHint = null!;

    private readonly List<CommonReward> rewards = [];
    private bool isFolded = true;

    public void ShowItems()
    {
        if (isFolded)
            onKnobClick();
    }

    protected override void Created() => Follow(
        static () => (TowerMapProxy.Instance?.keyList, CommonProxyProvider.ItemProxy?.Changes), shown =>
            ShowKeys([.. (shown.keyList ?? []).Take(MostKeys)]));

    private void ShowKeys(List<int> keys)
    {
        board.LocalScale = board.LocalScale with { Y = keys.Count * Step + 2 * Rim };
        Utils.SetListContent(keyTemplate, ani.Object, rewards, keys, (index, cell, key) =>
        {
            cell.LocalScale = new Vector3(0.66f, 0.66f, 1);
            cell.LocalPosition = new Vector3(0, -Rim - (index + 0.5f) * Step, -1);
            cell.SetContentCustomly(ItemReward, key, CommonProxyProvider.ItemProxy?.GetItemCount(key) ?? 0);
            TouchEvents.Of(cell).Click = _ => ConfirmationExtension.Tell("BossTower.keyInfo." + Utils.IntToString(key));
        });
    }

    private void onKnobClick()
    {
        if (isFolded)
            ani.PlayForward();
        else
            ani.PlayBackward();
        SoundHelper.PlaySFX(isFolded ? SoundName.OPEN_SIDEBAR_LEFT : SoundName.ON_SIDEBAR_LEFT_CLOSE);
        isFolded = !isFolded;
        keyHint.Active = isFolded;
    }
}
