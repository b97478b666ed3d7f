namespace Game.Cards.Sorting;

/// <summary>A button of the sort panel.</summary>
public sealed class SortOption : Component
{
    public ViewObject? go_desc;
    public ViewObject? go_esc;
    public Sprite? spr_bg;

    /// <summary>Follows the text of buttons that choose a number of stars.</summary>
    public ViewObject? star;

    /// <summary>The button's number within its panel.</summary>
    [SetByCode] public int index;

    private Label? lb_context;

    [SetByCode] public SortSelector? Selector { get; set; }

    public void SetContent(int i, string ctx, bool isDesc)
    {
        index = i;
        if (lb_context != null)
            lb_context.Text = ctx;
        if (go_desc != null)
            go_desc.Active = isDesc;
        if (go_esc != null)
            go_esc.Active = !isDesc;
    }

    /// <summary>Shows the order just applied, given the next one.</summary>
    public void ChangeDescCoin(bool isesc)
    {
        if (go_desc != null)
            go_desc.Active = !isesc;
        if (go_esc != null)
            go_esc.Active = isesc;
    }

    public void DisableOrder()
    {
        if (go_desc != null)
            go_desc.Active = false;
        if (go_esc != null)
            go_esc.Active = false;
    }

    public void SetBgSprite(string name)
    {
        if (spr_bg != null)
            spr_bg.SpriteName = name;
    }

    /// <summary>Makes the button narrower or wider.</summary>
    public void SetSize(float x)
    {
        if (x >= 0 && spr_bg != null)
            spr_bg.LocalScale = spr_bg.LocalScale with { X = spr_bg.LocalScale.X * x };
    }

    protected override void Created() => lb_context = GetInChildren<Label>(hiddenToo: true);

    private void OnClick() => Selector?.OnSelected(this);
}
