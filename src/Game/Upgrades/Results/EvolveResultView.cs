namespace Game.Upgrades.Results;

/// <summary>An evolved card with what its parents passed on, or a foiled one with its bonus.</summary>
[StartupView(12, ApplicationFacade.MODULE_EVOLVE_RESULT, Template = "Views/Upgrades/EvolveResult")]
[StartupView(13, ApplicationFacade.MODULE_FOIL_RESULT, Template = "Views/Upgrades/FoilResult")]
public sealed class EvolveResultView : UpgradeResultView
{
    public Label title = null!;
    public ResultCardItem? citem1;
    public ResultCardItem? citem2;

    // The values before, and after.
    public Label bl_hp = null!;
    public Label bl_atk = null!;
    public Label br_hp = null!;
    public Label br_atk = null!;
    public Label? l_statFrom;
    public Label? l_statTo;

    public void showCards(DeckItemVO first, DeckItemVO? second, DeckItemVO newVO, bool isFoil)
    {
        citem1?.SetContent(first);
        if (second != null)
            citem2?.SetContent(second);
        card.SetDecorator(newVO);
        Write(bl_hp, isFoil ? first.HP : newVO.HP - first.getBonusHP() - (second?.getBonusHP() ?? 0));
        Write(bl_atk, isFoil ? first.ATK : newVO.ATK - first.getBonusATK() - (second?.getBonusATK() ?? 0));
        Write(br_hp, newVO.HP);
        Write(br_atk, newVO.ATK);
        if (isFoil)
            ShowBonus(first.foilBonus, newVO.foilBonus);
    }

    private void ShowBonus(int before, int after)
    {
        bool isRecast = before != 0;
        title.Text = DataStr.getString(isRecast ? "foil.foil.recastResult" : "foil.foil.foilResult");
        l_statFrom?.Text = isRecast ? Utils.IntToString(before) + "%" : DataStr.getString("foil.status.standard");
        l_statTo?.Text = (isRecast ? "" : DataStr.getString("foil.foil.name") + "+") + Utils.IntToString(after) + "%";
    }
}
