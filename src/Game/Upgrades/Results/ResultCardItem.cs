namespace Game.Upgrades.Results;

/// <summary>A parent of an evolved card, and what it passed on.</summary>
public sealed class ResultCardItem : Component
{
    public Card cardObj = null!;
    public Label l_lv = null!;
    public Label l_rate = null!;
    public Label l_hp = null!;
    public Label l_atk = null!;

    public void SetContent(DeckItemVO parent)
    {
        cardObj.SetDecorator(parent);
        l_rate.Text = "+" + Utils.IntToString(CardEvolveView.PercentOf(parent)) + "%";
        l_lv.Text = DataStr.getString("upgrade.Result.LV", parent.level);
        l_hp.Text = Utils.IntToString(parent.getBonusHP());
        l_atk.Text = Utils.IntToString(parent.getBonusATK());
    }
}
