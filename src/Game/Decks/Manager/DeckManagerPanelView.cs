namespace Game.Decks.Manager;

/// <summary>The whole party: its totals, its three squads, which can be dragged into another order, and its buffs.</summary>
[StartupView(24, ApplicationFacade.MODULE_DECK_MANAGER)]
public sealed class DeckManagerPanelView : Component
{
    /// <summary>The skills from here on stand for the buffs that the party hasn't earned, and tell how to earn them.</summary>
    public const int FirstMissingBuff = 10000;

    private const int PulsesOfNewBuff = 3;

    public ComboTableView comboTable = null!;
    public DeckTableView deckTable = null!;
    public SquadList squadList = null!;
    public DeckTopBaseInfo topInfo = null!;
    public SkillDialog teamBuffDlg = null!;
    public DeckSelector deckSelector = null!;
    public DeckOptionPromote addPromote = null!;

    private List<ComboItemVO> combos = [];
    private List<ComboItemVO> combosBeforeEdit = [];

    public void SetContent()
    {
        var decks = CommonProxyProvider.DeckProxy!;
        var slots = deckTable.GetSlots();
        for (int i = 0; i < slots.Count; i++)
            slots[i].SetContent(DeckProxy.cardSlots.ElementAtOrDefault(i), i < decks.GetTeamSize());
        MarkLeader();
        deckTable.SetUnlock(DeckProxy.maxSquadIndex);

        SkillVO?[] buffs =
        [
            decks.CalculateSkillByStar(), decks.CalculateSkillByLevel(), decks.CalculateSkillByHp(), decks.CalculateSkillByATK(),
            decks.CalculateSkillByTeamFull(), decks.CalculateSkillByFoil(), decks.CalculateSkillByEvolveLevel(),
        ];
        combos = [.. buffs.Select((buff, place) => new ComboItemVO { skill = buff?.skillId ?? FirstMissingBuff + place })];
        ResetTeamBuff();
        squadList.SetConent();
        topInfo.SetContent();
    }

    /// <summary>Shows the buffs again, and asks again for pictures that have not come.</summary>
    public void ResetTeamBuff() => comboTable.SetContent(combos, true);

    public void RememberBuffs() => combosBeforeEdit = combos;

    /// <summary>Shows the edited party; buffs that have changed pulse.</summary>
    public void OnEditBack()
    {
        SetContent();
        foreach (var (before, now, icon) in combosBeforeEdit.Zip(combos, comboTable.items))
        {
            if (before.skill != now.skill)
                icon.PlayAni(PulsesOfNewBuff);
        }
    }

    public void ShowSelector()
    {
        deckSelector.SetActive(true);
        deckSelector.SetContent();
    }

    public void showAddPromote() => addPromote.SetActive(true);

    public void CloseProfiles()
    {
        deckSelector.Discard();
        addPromote.SetActive(false);
    }

    protected override void Created()
    {
        deckTable.switchHandler += OnSquadsReordered;
        deckTable.clickHandler += OpenCard;
        deckTable.doubleClickHandler += OpenCard;
        comboTable.singleClickHandler += OpenBuff;
    }

    protected override void Enabled() => teamBuffDlg.SetActive(false);

    private static void OpenCard(object? sender, SimpleEventArgs click)
    {
        if (click.data is DeckColumnItemView { data: { } card })
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }

    private void OpenBuff(object? sender, SimpleEventArgs click)
    {
        if (click.data is ComboItemView { data: { } buff })
            teamBuffDlg.Show(buff);
    }

    private void OnSquadsReordered(object? sender, EventArgs args)
    {
        var slots = deckTable.GetSlots();
        for (int i = 0; i < Math.Min(slots.Count, DeckProxy.cardSlots.Count); i++)
            DeckProxy.cardSlots[i] = slots[i].data;
        MarkLeader();
        squadList.SetConent();
    }

    private void MarkLeader()
    {
        var slots = deckTable.GetSlots();
        for (int i = 0; i < slots.Count; i++)
            slots[i].ShowLeader(i == 0);
    }
}
