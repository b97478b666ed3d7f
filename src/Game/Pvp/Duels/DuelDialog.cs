namespace Game.Pvp.Duels;

/// <summary>A dialog of the duel screen, which shows its own mask behind it.</summary>
public abstract class DuelDialog : Component
{
    public void ShowIn(bool isShown)
    {
        SetActive(isShown);
        PlayerBattleUtil.ShowMask(isShown);
    }

    protected void OnCloseButtonClick() => ShowIn(false);
}
