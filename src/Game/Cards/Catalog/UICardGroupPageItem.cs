namespace Game.Cards.Catalog;

/// <summary>A group of cards in the catalog. While its reward waits, a tap on any card claims it; else it opens the card's profile.</summary>
public sealed class UICardGroupPageItem : PageTile<UICardGroupPageItemVO>
{
    private const float PairZoom = 1.5f;

    public Card[] card = [];
    public Label GroupName = null!;

    /// <summary>Holds the cards that there are in the middle.</summary>
    public Table uiTable = null!;

    /// <summary>The red point.</summary>
    public ViewObject sprintRedObj = null!;

    /// <summary>All that a group shows besides its cards.</summary>
    public ViewObject nameRoot = null!;

    private UICardGroupPageItemVO? cardGroupData;
    private bool _canGetReward;

    public override void SetContent(UICardGroupPageItemVO? dataVo, bool needSetCard)
    {
        cardGroupData = dataVo;
        nameRoot.Active = dataVo != null;
        _canGetReward = dataVo != null && MergeProxy.CanGetRewardGroup(dataVo.GroupId);
        sprintRedObj.Active = _canGetReward;
        if (dataVo != null)
            GroupName.Text = Names.OfSkill(dataVo.GroupName);
        if (needSetCard || dataVo == null)
            ShowCards(dataVo?.Datas ?? []);
    }

    /// <summary>The card with this number was tapped.</summary>
    public void OnClickCardDetail(int index)
    {
        if (_canGetReward)
        {
            var claim = new ReplayCatalogRewardVO { rewardId = [Utils.IntToString(cardGroupData!.GroupId)] };
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.CATALOG_GROUP_REWARD, claim);
        }
        else if (card[index].mData is { } shown)
        {
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, shown);
        }
    }

    public override void OnDragging() => pages.OnDragging(mOffset);

    public override void OnDragOver() => pages.OnDragOver(mOffset);

    protected override void Created()
    {
        base.Created();
        uiTable.Repositioned += CentreLastRow;
    }

    /// <summary>The tile takes the touches for its cards, so that pages can be turned from anywhere.</summary>
    protected override void OnClick()
    {
        base.OnClick();
        var finger = Pointer.WorldPoint;
        int index = Array.FindIndex(card, item => item.Object.Active && Bounds.InWorld(item.Object).Contains(new Vector2(finger.X, finger.Y)));
        if (index >= 0)
            OnClickCardDetail(index);
    }

    private void ShowCards(IReadOnlyList<DeckItemVO> cards)
    {
        for (int i = 0; i < card.Length; i++)
        {
            card[i].SetActive(i < cards.Count);
            if (i >= cards.Count)
                continue;
            card[i].IsGrayCard = cards[i].get < 1;
            card[i].SetDecorator(cards[i]);
        }

        // Up to four cards stand in pairs, more in rows of three. A single row has room for larger ones.
        uiTable.Columns = cards.Count > 4 ? 3 : 2;
        uiTable.LocalScale = cards.Count > 2 ? Vector3.One : new Vector3(PairZoom, PairZoom, 1);
        uiTable.Reposition();
    }

    /// <summary>The table begins each row at the left, even a last one that isn't full.</summary>
    private void CentreLastRow()
    {
        int shown = card.Count(item => item.Object.Active);
        int last = shown % uiTable.Columns;
        if (last == 0 || last == shown)
            return;
        float shift = (card[1].LocalPosition.X - card[0].LocalPosition.X) * (uiTable.Columns - last) / 2;
        for (int i = shown - last; i < shown; i++)
            card[i].LocalPosition += new Vector3(shift, 0, 0);
    }
}
