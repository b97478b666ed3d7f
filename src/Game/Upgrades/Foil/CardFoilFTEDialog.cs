namespace Game.Upgrades.Foil;

/// <summary>The lesson's page that presents the materials.</summary>
public sealed class CardFoilFTEDialog : Component
{
    public CommonReward summonStone = null!;
    public CommonReward[] clanStones = [];
    public Label tip = null!;
    public Label clanTitle = null!;

    /// <param name="isFoil">False presents those of a recast.</param>
    public void Open(bool isFoil)
    {
        SetActive(true);
        tip.Text = DataStr.getString(isFoil ? "foil.fte.awakenUse" : "foil.fte.ascendUse");
        clanTitle.Text = DataStr.getString(isFoil ? "foil.fte.awakenShard" : "foil.fte.ascendSoul");
        if (PlayerInfoProxy.GetPlayerInfo()?.foilItems is not { Count: > 0 } clans)
            return;
        Show(summonStone, clans[0].commonItemId);
        foreach (var (cell, clan) in clanStones.Zip(clans))
            Show(cell, isFoil ? clan.rareItemId : clan.recastItemId);
    }

    public void OnDialogClose()
    {
        SetActive(false);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_close_foil_dialog");
    }

    private static void Show(CommonReward cell, int itemId) =>
        cell.SetContentCustomly(GDS_TYPE.T_ITEM, itemId, 1, showNumber: false, showName: true);
}
