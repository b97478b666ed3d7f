namespace Game.Decks.Gallery;

/// <summary>The ways to show combos. A tap on an icon opens it.</summary>
public sealed class ComboSample : Component
{
    private const int FirstCombos = 9;

    public ComboTableView row = null!;
    public ComboTableView pages = null!;
    public ComboTableView lasting = null!;
    public ComboSimpleView single = null!;
    public ComboDescView block = null!;
    public SkillDialog dialog = null!;
    public ComboDetailView detail = null!;

    private List<ComboItemVO> combos = [];

    public void ShowDetail()
    {
        detail.SetActive(true);
        detail.SetContent(combos[^1]);
    }

    protected override void FirstShown()
    {
        DeckProxy.skillGds = GDSProxy.Instance.gdsVO?.skill;
        new DeckProxy().GenerateCardComboList();
        combos = [.. DeckProxy.comboMap.Values.OrderByDescending(combo => combo.cards.Count).Take(FirstCombos)];
        if (combos.Count == 0)
            return;
        row.SetContent(combos[..4], showBorder: true);
        pages.SetContent(combos, showBorder: true);
        lasting.Clear(false);
        lasting.UpdateSkillRounds("stun", 2);
        lasting.UpdateSkillRounds("poison", 3);
        single.SetContent(combos[0].skill);
        block.SetContent(combos[0]);
        row.singleClickHandler += Open;
        pages.singleClickHandler += Open;
    }

    private void Open(object? sender, SimpleEventArgs click)
    {
        if (click.data is ComboItemView { data: { } combo })
            dialog.Show(combo);
    }
}
