namespace Game.Cards;

/// <summary>A button of the sort panel.</summary>
public partial class SortOption : Component
{
    public ViewObject? go_desc;
    public ViewObject? go_esc;
    public Sprite? spr_bg;

    [SetByCode] public int index;

    [SetByCode] public SortSelector? Selector { get; set; }

    public void SetContent(int i, string ctx, bool isDesc) { }
    public void ChangeDescCoin(bool isesc) { }
    public void DisableOrder() { }
    public void SetBgSprite(string name) { }
    public void SetSize(float x) { }
}
