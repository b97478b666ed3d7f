namespace Game.Decks.TopBars;

/// <summary>The party's rank, totals and cost. A tap on any of them explains it.</summary>
public sealed class DeckTopInfo : DeckTopBaseInfo
{
    private const int RulePages = 3;

    public JumpingNumber totalATK = null!;
    public JumpingNumber totalHP = null!;

    /// <summary>Hidden where the party may cost anything.</summary>
    public ViewObject costGroup = null!;

    /// <summary>What the party may cost.</summary>
    public Label totalCost = null!;

    public Label teamCost = null!;
    public Slider costBar = null!;
    public Label lb_rank = null!;

    /// <summary>Plays when the rank changes.</summary>
    public TweenScale rankPulse = null!;

    private bool bExceedCost;

    public override void SetContent()
    {
        var decks = CommonProxyProvider.DeckProxy!;
        totalATK.number = decks.GetSumByProperty(DeckProxy.Attack);
        totalHP.number = decks.GetSumByProperty(DeckProxy.Health);
        ShowRank(DeckRankUtil.GetDeckRank(decks.GetDeckRank(DeckProxy.cardSlots)));
        ShowCost();
    }

    public override bool IsCostExceed() => bExceedCost;

    public void HandleSaveAndBackHome() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_GO_HOME);

    protected override void Created() => Follow(() => Limit, _ => ShowCost());

    private void ShowCost()
    {
        var decks = CommonProxyProvider.DeckProxy!;
        int cost = decks.CalculateTotalCost();
        int limit = Limit;
        costGroup.Active = decks.Mode.HasCostLimit;
        bExceedCost = costGroup.Active && cost > limit;
        teamCost.Text = Utils.IntToString(cost);
        teamCost.Color = bExceedCost ? tooCostly : Color.White;
        totalCost.Text = Utils.IntToString(limit);
        costBar.Value = Math.Clamp(cost / (float)Math.Max(limit, 1), 0, 1);
    }

    private void ShowRules() => ApplicationFacade.Instance.SendNotification(
        ApplicationConstants.MODULE_FEATURE_HELP_RAW,
        new HelpPages { TitleKey = "deck.help.title", ContentPreKey = "deck.help", PicPreKey = "", TotalPages = RulePages });

    private void Explain(string textKey) => ConfirmationExtension.Tell(textKey);

    private void ShowRank(string rank)
    {
        if (lb_rank.Text == rank)
            return;
        lb_rank.Text = rank;
        rankPulse.ResetToStart();
        rankPulse.PlayForward();
    }
}
