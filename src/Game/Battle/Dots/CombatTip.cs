namespace Game.Battle.Dots;

/// <summary>Explains the dot game before a battle.</summary>
public sealed class CombatTip : Component
{
    /// <summary>Runs when the player has read it.</summary>
    [SetByCode, NotCopied] public Action? okayCallback;

    public void show()
    {
        SetActive(true);
        MainContainer.ShowScreenMask(true, owner: this);
    }

    private void OnOk()
    {
        MainContainer.ShowScreenMask(false, owner: this);
        SetActive(false);
        okayCallback?.Invoke();
    }
}
