namespace Game.Decks.Finder;

/// <summary>The combos that the squad could complete. It lies on the tray, so that the grid stays in sight.</summary>
public sealed class ComboEditorView : BaseView
{
    public ComboTableView m_cooboTable = null!;
    public TweenScale appear = null!;

    /// <summary>The name of the chosen combo.</summary>
    public Label chosenName = null!;

    /// <summary>What the chosen combo does, and how many of its cards it wants if not all; before that, what to do.</summary>
    public Label hint = null!;

    /// <summary>Says that the grid offers only the chosen combo's cards, even once the finder is closed.</summary>
    public Label narrowed = null!;

    private bool hasCombos;

    /// <summary>With the combo.</summary>
    public event EventHandler<SimpleEventArgs>? ComboClick;

    public event EventHandler? ResetClick;

    public void SetContent(IReadOnlyList<ComboItemVO> combos)
    {
        m_cooboTable.SetContent(combos, showBorder: true);
        hasCombos = combos.Count > 0;
        Describe(null);
    }

    public override void ActiveAnimation(bool _active = true)
    {
        appear.ResetToStart();
        appear.PlayForward();
    }

    protected override void Created() => m_cooboTable.singleClickHandler += Choose;

    private void Choose(object? sender, SimpleEventArgs click)
    {
        if (click.data is not ComboItemView { data: { } combo } icon)
            return;
        icon.PlayAni(1);
        Describe(combo);
        ComboClick?.Invoke(this, new SimpleEventArgs(combo));
    }

    private void OnResetClick()
    {
        Describe(null);
        ResetClick?.Invoke(this, EventArgs.Empty);
    }

    private void Describe(ComboItemVO? combo)
    {
        narrowed.SetActive(combo != null);
        chosenName.Text = combo == null ? "" : SkillTexts.Name(combo.skill);
        hint.Text = combo switch
        {
            null => DataStr.getString(hasCombos ? "deck.finder.choose" : "deck.finder.none"),
            { needed: 0 } => SkillTexts.Effect(combo.skill),
            _ => $"{SkillTexts.Effect(combo.skill)} {DataStr.getString("deck.combo.some", combo.needed)}",
        };
    }
}
