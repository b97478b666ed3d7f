namespace Game.Pvp.Arenas;

/// <summary>The bar above arenas and boss lists: the party's rank, health and attack, mana and tickets.</summary>
public sealed class ArenaTopInfo : ArenaHeader
{
    public Label lb_rank = null!;
    public Label totalHP = null!;
    public Label totalATK = null!;
    public Label lb_bp = null!;
    public ViewObject bpIcon = null!;
    public ItemIcon nbpIcon = null!;
    public ViewObject ticketNode = null!;

    private bool hasNightmareMana;

    private bool IsNightmare => hasNightmareMana && PlayerSettingsProxy.IsNightmareQuest;

    /// <param name="isArena">Arenas know no nightmare mana.</param>
    public void SetContent(bool isArena, bool bShowTicket)
    {
        hasNightmareMana = !isArena;
        ticketNode.Active = bShowTicket;
    }

    protected override void Created()
    {
        base.Created();
        Follow(PlayerInfoProxy.GetPlayerInfo, ShowParty);
        // Mana comes back all the time.
        Follow(() => PlayerInfoProxy.GetPlayerInfo() is { } player ? (player, IsNightmare, ManaOf(player).Points) : default, shown =>
            ShowMana(shown.player));
    }

    private void ShowParty(PlayerInfo? player)
    {
        if (player == null)
            return;
        lb_rank.Text = DeckRankUtil.GetDeckRank(player.deckRank?.ToLowerInvariant());
        Utils.SetLabel(totalHP, player.deckHP);
        Utils.SetLabel(totalATK, player.deckATK);
    }

    private RecoveringPoints ManaOf(PlayerInfo player) =>
        RecoveringPoints.ManaOf(player, IsNightmare ? QuestMode.EQM_Nightmare : QuestMode.EQM_Normal);

    private void ShowMana(PlayerInfo? player)
    {
        if (player == null)
            return;
        bool isNightmare = IsNightmare;
        bpIcon.Active = !isNightmare;
        if (isNightmare)
            nbpIcon.ShowItem(UseItemConfirmationVO.nbpItemID);
        else
            nbpIcon.Clear();

        var mana = ManaOf(player);
        string most = Utils.IntToString(mana.Most);
        if (GDSProxy.Instance.IsVipRaiseTotalEnabled(player))
            most = $"{GDSProxy.Instance.GetVipRaiseTotalEnabledString()}{most}[-]";
        lb_bp.Text = $"{Utils.IntToString(mana.Points)}/{most}";
    }

    private void Explain(string value) => ConfirmationExtension.Tell($"chrome.{value}.confirmation");
}
