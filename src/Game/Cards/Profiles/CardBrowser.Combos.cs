namespace Game.Cards.Profiles;

// The combos that the card forms with others: a row of icons, and the details of one.
public partial class CardBrowser
{
    private const int VisibleCombos = 6;
    private const float ComboWidth = 112;
    private const float WindowX = -17;

    /// <summary>A picture for each place of the row; its parent is the place.</summary>
    public List<OTA_Texture> comboList = [];

    public List<Sprite> comboBgList = [];
    public ScrollPanel dragPanel = null!;
    public Widget comboHighlight = null!;

    /// <summary>Stands in for a row that is empty.</summary>
    public Label noCombos = null!;

    public ViewObject comboDetail = null!;
    public Label comboName = null!;
    public Label comboDesc = null!;
    public OTA_Texture comboIcon = null!;
    public List<Card> comboCards = [];
    public Table comboCardList = null!;
    public Label lb_tip = null!;
    public Label lb_tip_single = null!;

    private readonly List<TweenPosition> comboTweenList = [];
    private List<ComboItemVO> comboVOList = [];
    private int comboCount;
    private int lastCardId;

    /// <summary>Shows the combo of a place of the row.</summary>
    public void ShowComboDetail(ViewObject slot)
    {
        int index = comboList.FindIndex(icon => icon.Object.Parent == slot);
        StopStatsCheck();
        cancelAble = true;
        if (index < 0 || index >= comboCount || (IsInComboLesson && index > 0))
            return;

        Send(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_card_stats_combo");
        var combo = comboVOList[index];
        comboDetail.Active = true;
        comboName.Text = Names.OfSkill(combo.skill);
        comboDesc.Text = DataStr.getString($"skill.effect.{combo.skill}");
        comboIcon.SetComboIcon(Utils.IntToString(combo.skill));
        lb_tip.Text = DataStr.getString(combo.needed == 0 ? "card.profile.together" : "card.profile.some", combo.needed);
        lb_tip.SetActive(combo.deckItems.Count > 1);
        lb_tip_single.SetActive(combo.deckItems.Count < 2);
        for (int i = 0; i < comboCards.Count; i++)
            ShowComboCard(comboCards[i], combo.deckItems.ElementAtOrDefault(i));
        comboCardList.Reposition();
        LetCardBeTouched(false);
        comboHighlight.SetActive(true);
        comboHighlight.Position = comboHighlight.Position with { X = slot.Position.X };
    }

    public void CloseComboDetail()
    {
        comboDetail.Active = false;
        comboHighlight.SetActive(false);
        LetCardBeTouched(true);
        Send(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_card_lock");
    }

    private static void ShowComboCard(Card widget, DeckItemVO? record)
    {
        widget.SetActive(record != null);
        widget.mData = record;
        widget._UpdateStar();
        widget._UpdateRuby();
        if (record == null)
            return;
        widget.setSmallCardId(record.id, isCardId: true, record.isFoil);
        if (widget.lb_name != null)
            widget.lb_name.Text = record.Name;
    }

    private void LetCardBeTouched(bool isTouchable)
    {
        foreach (var big in new[] { card.Object, card_ml.Object })
        {
            if (big.Get<TouchBox>() is { } box)
                box.On = isTouchable;
        }
    }

    private void CreateComboTweens()
    {
        for (int i = 0; i < comboList.Count; i++)
        {
            var slot = comboList[i].Object.Parent!;
            var tween = slot.Add<TweenPosition>();
            tween.To = PlaceOf(i);
            tween.From = tween.To + new Vector3(ComboWay, 0, 0);
            tween.Duration = ComboSeconds;
            tween.Ease = Ease.OutQuad;
            tween.JumpToEnd();
            comboTweenList.Add(tween);
            TouchEvents.Of(slot).Click = ShowComboDetail;
        }

        foreach (var widget in comboCards)
            widget.clickHandler += (_, clicked) => eventHandler?.Invoke(ComboCard, clicked.data);
    }

    private static Vector3 PlaceOf(int slot) => new(slot * ComboWidth + ComboWidth / 2, 0, 0);

    private void UpdateComboIcons(DeckItemVO shown)
    {
        if (shown.id == lastCardId)
            return;

        lastCardId = shown.id;
        comboVOList = CommonProxyProvider.DeckProxy?.GetComboListByCardID(shown.baseId) ?? [];
        comboCount = comboVOList.Count;
        noCombos.SetActive(comboCount == 0);
        noCombos.Text = DataStr.getString(shown.IsFeederCard() ? "card.profile.feeder" : "card.profile.nocombos");
        dragPanel.StopSpring();
        dragPanel.enableDrag = comboCount > VisibleCombos;
        dragPanel.LocalPosition = dragPanel.LocalPosition with { X = 0 };
        dragPanel.ClipX = WindowX;
        while (comboList.Count < comboCount)
            AddSlot();
        for (int i = 0; i < comboList.Count; i++)
        {
            comboList[i].Object.Parent!.Active = i < comboCount;
            if (i >= comboCount)
                continue;
            ShowComboIcon(i);
            comboBgList[i].SpriteName = comboVOList[i].cards.Count == 1 ? "comboIcon_bg2" : "comboIcon_bg";
        }
    }

    private void ShowComboIcon(int index) => comboList[index].SetComboIcon(Utils.IntToString(comboVOList[index].skill));

    private void AddSlot()
    {
        var first = comboList[0].Object.Parent!;
        var slot = first.Copy(first.Parent!);
        slot.Get<TweenPosition>()!.On = false;
        slot.LocalPosition = PlaceOf(comboList.Count);
        TouchEvents.Of(slot).Click = ShowComboDetail;
        comboList.Add(slot.Find("icon")!.Get<OTA_Texture>()!);
        comboBgList.Add(slot.Find("bg")!.Get<Sprite>()!);
    }
}
