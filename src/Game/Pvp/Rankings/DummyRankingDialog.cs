namespace Game.Pvp.Rankings;

/// <summary>Who has won the most of the special item that arena battles bring for a while.</summary>
public sealed class DummyRankingDialog : ArenaDialog
{
    public ItemIcon itemIcon = null!;
    public Label lb_title = null!;
    public Label lb_desc = null!;
    public Label lb_day = null!;
    public Label lb_downcount = null!;
    public DownCounting go_timer = null!;
    public RankingList list = null!;
    public DummyRankingItem myself = null!;

    /// <summary>No more players are listed.</summary>
    public int nMax = 120;

    private ArenaRankingListVO? data;

    public void setList(ArenaRankingListVO avo)
    {
        data = avo;
        SetActive(true);
        SetHeader(avo.specialItemId);
        list.Show<DummyRankingItem, ArenaRankingVO>([.. (avo.result ?? []).Take(nMax)], Fill);
        myself.SetActive(avo.self != null);
        Fill(myself, avo.self);
        go_timer.timeSecs = avo.specialItemCountdown;
        SetDowncount(avo.specialItemCountdown);

        void Fill(DummyRankingItem row, ArenaRankingVO? entry)
        {
            row.SetContent(entry);
            row.SetIcon(avo.specialItemId);
        }
    }

    public void SetHeader(int itemId)
    {
        itemIcon.ShowItem(itemId);
        lb_title.Text = DataStr.getString("dummyitem.ladder." + Utils.IntToString(itemId));
        lb_desc.Text = DataStr.getString("dummyitem.desc." + Utils.IntToString(itemId));
    }

    public void SetDowncount(int seconds)
    {
        lb_day.Text = Utils.IntToString(TimeSpan.FromSeconds(seconds).Days) + DataStr.getString("arena.listitem.downcount.day");
        lb_downcount.Text = Utils.ts2HMS(seconds);
    }

    public void OnRewardsClick()
    {
        if (data == null || GetInParents<ArenaLobby>() is not { } lobby)
            return;
        SetActive(false);
        lobby.ShowDummyRewards(data);
    }

    protected override void Created()
    {
        myself.btn_view.SetActive(false);
        go_timer.updateHandler += (_, _) => SetDowncount(go_timer.timeSecs);
    }
}
