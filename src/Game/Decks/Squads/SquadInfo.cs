namespace Game.Decks.Squads;

/// <summary>A row of a <see cref="SquadList"/>.</summary>
public sealed class SquadInfo : Component
{
    /// <summary>Of the button of a squad that can't be edited; a touch says why.</summary>
    private const float LockedAlpha = 0.3f;

    public Sprite squadLock = null!;
    public Label squadIndex = null!;
    public Label totalATK = null!;
    public Label totalHP = null!;

    /// <summary>Holds the totals.</summary>
    public ViewObject topInfo = null!;

    /// <summary>Holds the number.</summary>
    public ViewObject leftInfo = null!;

    public Label lockTip = null!;
    public ViewObject highlight = null!;

    /// <summary>Only rows for editing have one.</summary>
    public ViewObject? editButton;

    private int nIndex;

    /// <summary>With the squad.</summary>
    public event EventHandler<SimpleEventArgs>? clickHandler;

    public void SetIndex(int squad)
    {
        nIndex = squad;
        squadIndex.Text = Utils.IntToString(squad + 1);
    }

    /// <param name="unlockLevel">Above 0 where the player's level opens the squad.</param>
    public void SetInfo(int attack, int health, bool isLocked, int unlockLevel)
    {
        bool waitsForLevel = isLocked && unlockLevel > 0;
        totalATK.Text = Utils.IntToString(attack);
        totalHP.Text = Utils.IntToString(health);
        lockTip.Text = DataStr.getString("deck.locktip", [unlockLevel]);
        lockTip.SetActive(waitsForLevel);
        squadLock.SetActive(isLocked);
        topInfo.Active = !waitsForLevel;
        leftInfo.Active = !isLocked;
        editButton?.GetInChildren<Sprite>(hiddenToo: true)?.Alpha = isLocked ? LockedAlpha : 1;
        SetHighlight(false);
    }

    public void SetHighlight(bool isOn) => highlight.Active = isOn;

    public void OnEditClick() => clickHandler?.Invoke(this, new SimpleEventArgs(nIndex));
}
