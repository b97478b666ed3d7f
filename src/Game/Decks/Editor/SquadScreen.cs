namespace Game.Decks.Editor;

/// <summary>What both editors have: a squad, the party's totals above it, and a slide in and out.</summary>
public abstract class SquadScreen : Component
{
    public TweenPosition aniPos = null!;
    public SquadEditor editor = null!;
    public SkillDialog squadComboDlg = null!;

    private bool bClosing;

    /// <summary>The screen has slid out.</summary>
    public event EventHandler<SimpleEventArgs>? editEndHandler;

    public StorageDeck storage => editor.storage;

    /// <summary>The squad's slots have changed.</summary>
    public abstract void UpdateTop();

    public void ShowCombo(ComboItemVO combo) => squadComboDlg.Show(combo);

    /// <summary>Slides in.</summary>
    public void GetOut()
    {
        bClosing = false;
        aniPos.ResetToStart();
        aniPos.PlayForward();
    }

    /// <summary>Slides out.</summary>
    public virtual void OnClickGoBack()
    {
        bClosing = true;
        aniPos.PlayBackward();
    }

    protected abstract void OnSlidIn();

    protected override void Enabled() => squadComboDlg.SetActive(false);

    protected void OnAniEnd()
    {
        if (bClosing)
            editEndHandler?.Invoke(this, new SimpleEventArgs());
        else
            OnSlidIn();
    }
}
