namespace Game.Decks.TopBars;

/// <summary>Tells which side of the wheel war is edited and what its group costs, and switches between the three groups.</summary>
public sealed class DeckTopWheelWarInfo : DeckTopBaseInfo
{
    public Label labelType = null!;
    public Label groupCost = null!;

    /// <summary>The group on show can't be clicked.</summary>
    public PictureButton[] buttons = [];

    public override void SetContent()
    {
        if (TournamentProxy.Instance?.curWheelWarEdit is not { } edit)
            return;
        labelType.Text = DataStr.getString(edit.isAttack ? "ga.wheelwar.attackgroup" : "ga.wheelwar.defendgroup");
        for (int group = 0; group < buttons.Length; group++)
            buttons[group].isEnabled = group != edit.curGroup;
        ShowCost();
    }

    protected override void Created() => Follow(() => Limit, _ => ShowCost());

    private void ShowCost()
    {
        int cost = CommonProxyProvider.DeckProxy!.CalculateTotalCost();
        groupCost.Text = $"{DataStr.getString("deck.cost")} {Utils.IntToString(cost)}/{Utils.IntToString(Limit)}";
        groupCost.Color = cost > Limit ? tooCostly : Color.White;
    }

    private void OnClickParty(int group)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP, group);
        SetContent();
    }
}
