namespace Game.Cards.Catalog;

/// <summary>What both screens of the catalog have: a top bar with the way home, and a count of what a filter shows.</summary>
public abstract class CatalogPageView : Component
{
    public TopStatusBar TopBar = null!;

    /// <summary>Seen while a filter is on.</summary>
    public ViewObject CurCatalogGroupNumObj = null!;

    public Label CurCatalogGroupNumLabel = null!;

    /// <summary>The key of the screen's title.</summary>
    protected abstract string Title { get; }

    /// <summary>What the top bar counts.</summary>
    protected abstract EStatusComponentID Count { get; }

    /// <summary>The tag of the button that claims all rewards.</summary>
    protected abstract string ClaimButton { get; }

    protected abstract bool HasRewards { get; }

    /// <summary>Marks the button while rewards wait. A menu begins without marks, so this is due at each return too.</summary>
    public void MarkClaimButton() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(ClaimButton, HasRewards ? 1 : 0));

    /// <summary>Shows how many of the things on show the player has. Returns whether there was reason to.</summary>
    public bool RefreshTopSelectValue(int curNum, int maxNum, bool isShow)
    {
        CurCatalogGroupNumObj.Active = isShow;
        if (isShow)
            CurCatalogGroupNumLabel.Text = DeckStatus.CountOf(curNum, maxNum);
        return isShow;
    }

    protected override void Enabled()
    {
        TopBar.HideAll();
        TopBar.ShowTitle(true, DataStr.getString(Title));
        TopBar.SetStatusValue(Count);
        TopBar.TakeBackKey(true);
    }

    protected override void Disabled() => TopBar.TakeBackKey(false);
}

