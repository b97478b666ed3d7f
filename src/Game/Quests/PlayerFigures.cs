namespace Game.Quests;

/// <summary>The player's level, experience and gold in a corner of the map and of a walk. Drops fly here.</summary>
public class PlayerFigures : Component
{
    public Label level = null!;
    public Slider expBar = null!;
    public Label expNum = null!;
    public Label goldNum = null!;

    public void Refresh()
    {
        RefreshExperience();
        RefreshGold();
    }

    public void RefreshExperience()
    {
        if (PlayerInfoProxy.Instance is not { data: { } player } proxy)
            return;
        level.Text = Utils.IntToString(player.level);
        expNum.Text = proxy.GetExpStringDesc();
        expBar.Value = proxy.GetExpBarScale();
    }

    public void RefreshGold() => goldNum.Text = Utils.IntToString(PlayerInfoProxy.GetPlayerInfo()?.gold ?? 0);

    private void Explain(string key) => ConfirmationExtension.Tell(key);
}
