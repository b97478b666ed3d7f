namespace Game.Towers.WorldBosses;

/// <summary>Lets the finder of a boss call the guild or the world for help.</summary>
public sealed class WorldBossRelease : WorldBossPopup
{
    private const int Released = 1, Possible = 0;

    public CheckBox checkboxGuild = null!;
    public CheckBox checkboxWorld = null!;
    public Label labelGuild = null!;
    public Label labelWorld = null!;

    private WorldBossItemVO data = new();

    public void SetContent(WorldBossItemVO boss)
    {
        SetActive(true);
        data = boss;
        Show(checkboxGuild, labelGuild, boss.guildRelease);
        Show(checkboxWorld, labelWorld, boss.worldRelease);
    }

    private static void Show(CheckBox box, Label caption, int flag)
    {
        box.IsChecked = flag == Released;
        box.Get<TouchBox>()!.On = flag == Possible;
        caption.Color = flag < Possible ? new Color(0.5f, 0.5f, 0.5f) : Color.White;
    }

    private void OnClickRelease()
    {
        if (checkboxGuild.IsChecked == (data.guildRelease == Released) && checkboxWorld.IsChecked == (data.worldRelease == Released))
            OnClickClose();
        else
            WorldBossProxy.Instance?.Release(data.battleId, checkboxGuild.IsChecked, checkboxWorld.IsChecked);
    }
}
