namespace Game.Inventory.Vaults;

/// <summary>A list of things to look over and confirm. It is a module, and a part of screens that set the handlers themselves.</summary>
public sealed class TotalListView : BaseView
{
    private const float OpeningScale = 0.3f;
    private const float OpeningSeconds = 0.3f;

    public CommonReward itemViewPrefab = null!;
    public Grid itemContainer = null!;
    public ScrollPanel draggpanel = null!;
    public ViewObject box = null!;
    public ViewObject emptyHint = null!;

    /// <summary>Below the title.</summary>
    public Label hint = null!;

    /// <summary>Runs once; whoever wants it again sets it again.</summary>
    [SetByCode, NotCopied] public Action? ConfirmHandler;

    /// <summary>Runs after the view has closed.</summary>
    [SetByCode, NotCopied] public Action? CloseClick;

    public void SetContent(IReadOnlyCollection<BaseItemVO>? items)
    {
        Fill(items ?? [], (cell, item) => cell.SetItem(item));
        ShowInAnim();
    }

    public void SetContent(IReadOnlyCollection<DeckItemVO> cards) => Fill(cards, (cell, card) => cell.SetCardContent(card));

    public void ShowInAnim()
    {
        box.LocalScale = new Vector3(OpeningScale, OpeningScale, 1);
        Tween.Scale(box, Vector3.One, OpeningSeconds);
    }

    public void ClearItem() => itemContainer.Object.DestroyChildren();

    public override void CloseView()
    {
        SetActive(false);
        CloseClick?.Invoke();
    }

    public void OnCloseClick() => CloseView();

    public void OnConfirmClick()
    {
        var confirmed = ConfirmHandler;
        ConfirmHandler = null;
        confirmed?.Invoke();
    }

    protected override void Disabled() => MainContainer.ShowScreenMaskWithCounter(this, false);

    private void Fill<T>(IReadOnlyCollection<T> things, Action<CommonReward, T> draw)
    {
        SetActive(true);
        MainContainer.ShowScreenMaskWithCounter(this, true);
        ClearItem();
        foreach (var thing in things)
            draw(Utils.AddChild(itemContainer.Object, itemViewPrefab), thing);
        emptyHint.Active = things.Count == 0;
        itemContainer.Reposition();
        draggpanel.ResetPosition();
    }
}
