namespace Game.Upgrades.Results;

/// <summary>What all results have: the card that came out, the way home, and a tap anywhere to go on.</summary>
public abstract class UpgradeResultView : Component
{
    public Card card = null!;
    public Action? clickHandler;

    public void OnClick() => clickHandler?.Invoke();

    public void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    protected static void Write(Label label, int value) => label.Text = Utils.IntToString(value);
}
