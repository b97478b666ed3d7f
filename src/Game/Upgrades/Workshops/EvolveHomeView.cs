namespace Game.Upgrades.Workshops;

/// <summary>The hall behind the Upgrade button, with a door to each workshop.</summary>
[StartupView(6, ApplicationFacade.MODULE_EVOLVE_HOME)]
public sealed class EvolveHomeView : Component
{
    public TopStatusBar TopBar = null!;

    /// <summary>Covers the foil's door until its level.</summary>
    public ViewObject foilLock = null!;

    public Label foilLevel = null!;
    public NumberTip decomposeTip = null!;

    public void SetContent(PlayerInfo? player, LoadInfoVO? home)
    {
        TopBar.HideAll();
        TopBar.ShowTitle(true, DataStr.getString("upgrade.hall.title"));
        TopBar.SetStatusValue(EStatusComponentID.ESC_Gold);
        TopBar.SetStatusValue(EStatusComponentID.ESC_CardNum);
        foilLock.Active = player?.level < CardFoilView.UnlockLevel;
        foilLevel.Text = DataStr.getString("common.card.lv", CardFoilView.UnlockLevel);
        decomposeTip.SetContent(home?.sacrificeLeft ?? 0);
    }

    private void Enter(string place)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, place);
    }

    private void OnLockClick() => SoundHelper.PlaySFX(SoundName.ON_QUEST_MAP_LOCKED);
}
