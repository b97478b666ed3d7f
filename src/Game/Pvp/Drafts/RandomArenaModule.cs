namespace Game.Pvp.Drafts;

public sealed class RandomArenaModule : BaseView
{
    public RandomArenaEnrollView m_enrollView = null!;
    public ViewObject go_MainView = null!;
    public Label optionTitle = null!;
    public RA_SelectController clansSelector = null!;
    public RA_SelectController comboSelector = null!;
    public RA_SelectController cardSelector = null!;
    public CommonDialog comboDialog = null!;
    public ComboDescView comboDescView = null!;

    private int[] pickedCombos = [];

    /// <summary>The numbers are those of the steps.</summary>
    public enum SelectorType
    {
        Enroll = 0,
        Clan = 1,
        Clan_2 = 2,
        Combo = 3,
        Card = 4,
    }

    public void SetContent(EntranceStatusVO step)
    {
        var type = (SelectorType)step.status;
        SetSelectorActive(type);
        switch (type)
        {
            case SelectorType.Clan or SelectorType.Clan_2:
                optionTitle.Text = DataStr.getString("RandomArena.step." + Utils.IntToString(step.status));
                clansSelector.SetContent(Array.ConvertAll(step.options ?? [], option => option.id));
                break;

            case SelectorType.Combo:
                pickedCombos = step.selected ?? [];
                Offer(comboSelector, step);
                break;

            case SelectorType.Card:
                Offer(cardSelector, step);
                break;

            default:
                m_enrollView.SetContent(step);
                break;
        }
    }

    protected override void Created()
    {
        clansSelector.OnClanSelected += index => SendMsg(ApplicationConstants.RANDOM_ARENA_CLAN_SLECETED, index);
        clansSelector.OnDetailSelected += ShowClanDetail;
        comboSelector.OnClanSelected += index => SendMsg(ApplicationConstants.RANDOM_ARENA_COMBO_SLECETED, index);
        comboSelector.OnDetailSelected += index => ShowComboDetail(comboSelector.itemIds.ElementAtOrDefault(index));
        comboSelector.slots?.OnSlotItemClick = slot => ShowComboDetail(pickedCombos.ElementAtOrDefault(slot));
        cardSelector.OnClanSelected += index => SendMsg(ApplicationConstants.RANDOM_ARENA_CARDS_SLECETED, index);
        cardSelector.OnDetailSelected += ShowCardDetail;
        m_enrollView.ViewClosed += CloseView;
        m_enrollView.EnrollWithGems += () => SendMsg(ApplicationConstants.RANDOM_ARENA_ENROLL, 1);
        m_enrollView.EnrollWithItem += () => SendMsg(ApplicationConstants.RANDOM_ARENA_ENROLL, 0);
    }

    private static void Offer(RA_SelectController selector, EntranceStatusVO step)
    {
        selector.SetContent(step.candidates ?? []);
        selector.SetSlotContent(step.selected ?? []);
    }

    private void SetSelectorActive(SelectorType type)
    {
        m_enrollView.SetActive(type == SelectorType.Enroll);
        go_MainView.Active = type != SelectorType.Enroll;
        clansSelector.SetActive(type is SelectorType.Clan or SelectorType.Clan_2);
        comboSelector.SetActive(type == SelectorType.Combo);
        cardSelector.SetActive(type == SelectorType.Card);
    }

    private void ShowClanDetail(int index) =>
        ConfirmationExtension.Tell("ChooseClan.Tips." + Utils.IntToString(clansSelector.itemIds[index]));

    private void ShowComboDetail(int comboId)
    {
        comboDialog.SetActive(comboId != 0);
        if (comboId != 0)
            comboDescView.SetContent(comboId);
    }

    private void ShowCardDetail(int index) =>
        SendMsg(ApplicationFacade.SHOW_CARD_BROWSER, GDSProxy.Instance.GetCardDeckItemVO(cardSelector.itemIds[index]));

    private void OnRewardsPreviewClick() => SendMsg(ApplicationConstants.SHOW_REWARDS_PREVIEW);
}
