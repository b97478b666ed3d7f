using System.Globalization;

namespace Game.Cards;

/// <summary>A group of cards in the catalog. While its reward waits, a tap on any card claims it; else it opens the card's profile.</summary>
public class UICardGroupPageItem : PageTile<UICardGroupPageItemVO>
{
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
            GroupName.Text = DataStr.getString("skill.name." + dataVo.GroupName);
        if (needSetCard || dataVo == null)
            ShowCards(dataVo?.Datas ?? []);
    }

    /// <summary>The card with this number was tapped.</summary>
    public void OnClickCardDetail(int index)
    {
        if (_canGetReward)
        {
            var claim = new ReplayCatalogRewardVO { rewardId = [cardGroupData!.GroupId.ToString(CultureInfo.InvariantCulture)] };
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.CATALOG_GROUP_REWARD, claim);
        }
        else if (card[index].mData is { } shown)
        {
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, shown);
        }
    }

    public override void OnDragging() => pages.OnDragging(mOffset);

    public override void OnDragOver() => pages.OnDragOver(mOffset);

    /// <summary>The tile takes the touches for its cards, so that pages can be turned from anywhere.</summary>
    protected override void OnClick()
    {
        base.OnClick();
        Vector3 finger = Pointer.WorldPoint;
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

        // Four cards make a square, all other numbers rows of three.
        uiTable.Columns = cards.Count == 4 ? 2 : 3;
        uiTable.Reposition();
    }
}
