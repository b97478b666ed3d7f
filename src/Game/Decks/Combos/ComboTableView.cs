namespace Game.Decks.Combos;

/// <summary>A row of icons: combos, team buffs, or in a battle the skills that last for some rounds.</summary>
public sealed class ComboTableView : Component
{
    public Grid grid = null!;
    public ComboItemView comboItemTemplate = null!;
    public int maxItem = 7;

    /// <summary>With it, combos are shown in pages, however many there are.</summary>
    public MultiComboTable? muliteComboTableTemplate;

    private readonly List<ComboItemView> mComboList = [];
    private readonly OrderedDictionary<string, int> m_skillMap = [];
    private MultiComboTable? muliteComboTable;

    // Each comes with the icon.
    public event EventHandler<SimpleEventArgs>? singleClickHandler;

    public event EventHandler<SimpleEventArgs>? longPressStartHandler;

    public event EventHandler<SimpleEventArgs>? longPressOverHandler;

    public event EventHandler<SimpleEventArgs>? aniOverHandler;

    public IReadOnlyList<ComboItemView> items => mComboList;

    public ComboItemView? GetItem(int index) => mComboList.ElementAtOrDefault(index);

    /// <summary>Shows as many of the combos as there are icons.</summary>
    public void SetContent(IReadOnlyList<ComboItemVO?>? combos, bool showBorder)
    {
        if (muliteComboTableTemplate != null)
        {
            muliteComboTable ??= muliteComboTableTemplate.Copy(Object);
            muliteComboTable.SetContent(combos ?? []);
            grid.SetActive(false);
            return;
        }

        for (int i = 0; i < mComboList.Count; i++)
            mComboList[i].SetContent(combos?.ElementAtOrDefault(i), showBorder);
        grid.Reposition();
    }

    public void Clear(bool showBorder)
    {
        foreach (var icon in mComboList)
        {
            icon.SetContent(null, showBorder);
            icon.ClearSkillIcon(false);
        }

        m_skillMap.Clear();
    }

    /// <summary>Adds rounds to a lasting skill. Each skill keeps the icon that it got first.</summary>
    public void UpdateSkillRounds(string skillType, int rounds)
    {
        m_skillMap[skillType] = m_skillMap.GetValueOrDefault(skillType) + rounds;
        foreach (((string type, int total), var icon) in m_skillMap.Zip(mComboList))
        {
            icon.SetSkillIcon(type, total, 0);
            icon.PlayAni(1);
        }
    }

    public void OnComboClick(ComboItemView icon) => singleClickHandler?.Invoke(this, new SimpleEventArgs(icon));

    public void OnComboLongPress(ComboItemView icon) => longPressStartHandler?.Invoke(this, new SimpleEventArgs(icon));

    public void OnComboLongPressOver(ComboItemView icon) => longPressOverHandler?.Invoke(this, new SimpleEventArgs(icon));

    public void OnComboAniEnd(ComboItemView icon) => aniOverHandler?.Invoke(this, new SimpleEventArgs(icon));

    protected override void Created()
    {
        for (int i = 0; i < maxItem; i++)
            mComboList.Add(comboItemTemplate.Copy(grid.Object, -Vector3.UnitZ));
        grid.Reposition();
    }
}
