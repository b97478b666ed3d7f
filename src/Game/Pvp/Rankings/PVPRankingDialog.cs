namespace Game.Pvp.Rankings;

/// <summary>The ranking of an arena or a league, with the player's own line below it.</summary>
public sealed class PVPRankingDialog : ArenaDialog
{
    public Label scoreTitle = null!;
    public RankingList list = null!;
    public PlayerRankingItem myself = null!;

    /// <summary>No more players are listed.</summary>
    public int nMax = 120;

    /// <param name="type">Empty for an arena; see <see cref="PlayerRankingItem"/>.</param>
    public void setList(ArenaRankingListVO avo, string? type)
    {
        SetActive(true);
        scoreTitle.Text = DataStr.getString(type == PlayerRankingItem.Tournament ? "ga.league.wins" : "ranking.points");
        list.Show<PlayerRankingItem, ArenaRankingVO>(
            [.. (avo.result ?? []).Take(nMax)], (row, entry) => row.SetContent(entry, type, avo.scoreId, avo.isGlobal));
        myself.SetActive(avo.self != null);
        myself.SetContent(avo.self, type, avo.scoreId, avo.isGlobal, avo.globalRankLimitation);
    }

    public override void onCloseClick()
    {
        base.onCloseClick();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_EXIT_PVP_RANKING, true);
    }

    protected override void Created() => myself.btn_view.SetActive(false);
}
