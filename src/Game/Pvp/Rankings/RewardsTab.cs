namespace Game.Pvp.Rankings;

/// <summary>Switches the arena's reward dialog around it between the rewards for might and for rank.</summary>
public sealed class RewardsTab : Component
{
    private const int Might = 0;
    private const int Rank = 1;

    // Each tab as it looks when chosen, and when not.
    public Sprite sp_might = null!;
    public Sprite sp_might_bg = null!;
    public Sprite sp_rank = null!;
    public Sprite sp_rank_bg = null!;

    public void SelectTab(int id)
    {
        sp_might.Alpha = sp_rank_bg.Alpha = id == Might ? 1 : 0;
        sp_rank.Alpha = sp_might_bg.Alpha = id == Might ? 0 : 1;
    }

    public void OnClickMight()
    {
        SelectTab(Might);
        Object.SendUp("OnArenaMightClick");
    }

    public void OnClickRank()
    {
        SelectTab(Rank);
        Object.SendUp("OnArenaRankClick");
    }
}
