namespace Game.Player.Profiles;

/// <summary>A player's level and how far the next one is.</summary>
public sealed class PlayerInfoExpBar : Component
{
    public Label Level = null!;
    public Label CurrentRatio = null!;
    public Slider ExpSlider = null!;

    public void SetContent(PlayerInfo info)
    {
        var model = PlayerInfoProxy.Instance!;
        Level.Text = Utils.IntToString(info.level);
        CurrentRatio.Text = model.GetExpStringDesc(info);
        ExpSlider.Value = model.GetExpBarScale(info);
    }

    private void OnExpClick() => ConfirmationExtension.Tell("chrome.exp.confirmation");
}
