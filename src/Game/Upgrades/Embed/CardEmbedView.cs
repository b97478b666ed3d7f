namespace Game.Upgrades.Embed;

/// <summary>Stones make a card faster. Of the two buttons, the one whose panel is hidden is the tab that shows it.</summary>
[StartupView(8, ApplicationFacade.MODULE_CARD_EMBED, Template = "Views/Upgrades/Embed")]
public sealed partial class CardEmbedView : SingleCardWorkshopView
{
    public ViewObject objCardContent = null!;
    public Label labelCurSpeed = null!;
    public Label labelEmbedSpeed = null!;

    /// <summary>One mark for each step of speed.</summary>
    public ViewObject[] speedLevel = [];

    public PictureButton buttonEmbed = null!;

    /// <summary>The stones that the player has.</summary>
    public ViewObject objItemStorage = null!;

    public CommonReward[] listItemStorage = [];
    public ViewObject objEmbedCost = null!;

    /// <summary>The price itself, which a card at its highest speed doesn't have.</summary>
    public ViewObject objEmbedItemsNode = null!;

    /// <summary>Stones, and gold.</summary>
    public CommonReward[] listEmbedCost = [];

    private static ItemProxy Items => CommonProxyProvider.ItemProxy!;

    public void ClearContent()
    {
        curFuse = null;
        fuseResultView.SetActive(false);
        ShowPanel(isFusing: false);
        SetCard(null);
    }

    public void SetContent()
    {
        var cards = CommonProxyProvider.DeckProxy!.getCardAll();
        picker.SetPageContents(cards.FindAll(card => GDSProxy.Instance.GetSpeedUpConfig(card) != null), 0, UICardPage.ResetRareType.Reset);
        BindRecipes();
    }

    public void OnEmbedFinish(DeckItemVO card)
    {
        card.parted = curCard?.parted ?? card.parted;
        SetCard(card);
    }

    protected override PageEventHandlerResult? Refuse(DeckItemVO card) => objCardContent.Active ? null : default(PageEventHandlerResult);

    protected override void OnCardStorageUpdate()
    {
        var card = objCardContent.Active ? curCard : null;
        var step = card == null ? null : GDSProxy.Instance.GetSpeedUpConfig(card);
        objItemStorage.Active = card == null;
        objEmbedCost.Active = card != null;
        objEmbedItemsNode.Active = step != null;
        foreach ((var cell, int id) in listItemStorage.Zip(GDSProxy.Instance.GetSpeedUpItemsId()))
            cell.ShowStock(id, Items.GetItemCount(id));
        for (int i = 0; i < speedLevel.Length; i++)
            speedLevel[i].Active = i < card?.speedlv;
        labelCurSpeed.Text = card?.GetSpeedDesc(0) ?? "-";
        labelEmbedSpeed.Text = card == null ? "-" : step == null ? "Max" : card.GetSpeedDesc(1);
        buttonEmbed.isEnabled = objFuseContent.Active || (step != null && ShowEmbedCost(step));
        UpdateFuseButtonState();
    }

    /// <summary>Returns whether the player can pay.</summary>
    private bool ShowEmbedCost(GDS_SpeedUp step)
    {
        bool hasStones = Items.GetItemCount(step.stone_id) >= step.stone_cost, hasGold = Gold >= step.gold_cost;
        Show(listEmbedCost[0], GDS_TYPE.T_ITEM, step.stone_id, step.stone_cost, hasStones);
        Show(listEmbedCost[1], GDS_TYPE.T_PLAYERINFO, PLAYER_SUBTYPE.ST_GOLD, step.gold_cost, hasGold);
        return hasStones && hasGold;

        static void Show(CommonReward cell, int type, int id, int count, bool isThere)
        {
            cell.SetContentCustomly(type, id, count, showName: true);
            cell.SetNumberLabel(CommonReward.Amount(count), isThere ? Color.White : Means.Lacking);
        }
    }

    private void ShowPanel(bool isFusing)
    {
        // The tab's button does something else from now on, which a second tap on it doesn't mean.
        MainContainer.ChangeScene();
        objFuseContent.Active = isFusing;
        objCardContent.Active = !isFusing;
        ShowTab(buttonEmbed, !isFusing);
        ShowTab(buttonFuse, isFusing);
        OnCardStorageUpdate();
    }

    private void OnButtonEmbedClicked()
    {
        if (objFuseContent.Active)
            ShowPanel(isFusing: false);
        else if (curCard != null)
            ProxyManager.GetProxy<EvolveProxy>()?.EmbedCard(curCard.gid);
    }
}
