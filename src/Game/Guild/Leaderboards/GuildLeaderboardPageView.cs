namespace Game.Guild.Leaderboards;

/// <summary>The hall's page with the two rankings. Each visit begins with the war's.</summary>
public sealed class GuildLeaderboardPageView : Component
{
    public GuildLeaderboardMightPageView mightPage = null!;
    public GuildLeaderboardGvGPageView warPage = null!;
    public CheckBox togMight = null!;
    public CheckBox togWar = null!;

    public void ResetPositions()
    {
        warPage.ResetDraggablePanelPosition();
        mightPage.ResetDraggablePanelPosition();
    }

    protected override void Created()
    {
        togMight.Changed += isOn =>
        {
            if (isOn && mightPage.IsEmpty)
                mightPage.Ask(page: 0);
            mightPage.SetActive(isOn);
        };
        togWar.Changed += warPage.SetActive;
    }

    protected override void Enabled()
    {
        togWar.IsChecked = true;
        mightPage.ResetRanking();
    }

    protected override void Disabled()
    {
        mightPage.ClearList();
        warPage.ClearList();
    }
}
