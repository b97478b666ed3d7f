namespace Game.Towers.WorldBosses;

/// <summary>Finds a boss by its number.</summary>
public sealed class WorldBossSearch : WorldBossPopup
{
    public WorldBossItem worldBossItem = null!;
    public NumberKeyboard numberKeyboard = null!;

    public void SetContent(WorldBossItemVO? found)
    {
        SetActive(true);
        worldBossItem.SetContent(WorldBossTab.WorldReleased, found);
        numberKeyboard.SetContent(int.MaxValue);
    }

    protected override void Created() => numberKeyboard.onConfirm += code => WorldBossProxy.Instance?.Search(code);
}
