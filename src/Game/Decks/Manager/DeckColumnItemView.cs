namespace Game.Decks.Manager;

/// <summary>A slot of a <see cref="DeckColumnView"/>, to which it hands its gestures.</summary>
public sealed class DeckColumnItemView : UIClicker
{
    private const float Faded = 0.3f;

    public Sprite sp_border = null!;
    public Card card = null!;
    public ViewObject go_leader = null!;

    public DeckItemVO? data { get; private set; }

    /// <summary>Its squad.</summary>
    public int index => column.mIndex;

    private DeckColumnView column => GetInParents<DeckColumnView>()!;

    /// <param name="isShown">Without it the slot holds the card but looks empty.</param>
    public void SetContent(DeckItemVO? record, bool isShown)
    {
        data = record;
        var shown = isShown ? record : null;
        sp_border.SpriteName = BorderSpriteName.getSpriteByBorderType1(shown?.borderType ?? 0);
        card.SetActive(shown != null);
        card.SetDecorator(shown);
    }

    public void ShowLeader(bool isLeader) => go_leader.Active = isLeader;

    public void SetAlpha(bool isFaded) => sp_border.Alpha = isFaded ? Faded : 1;

    public override void OnDragging()
    {
        // The slot stays under the finger, so only the distance covered shows that this wasn't a tap.
        Pointer.ClickNeedsStillness = true;
        column.OnDragging(mLastDelta, mOffset);
    }

    public override void OnDragOver() => column.OnDrop();

    public override void OnDbClick() => column.OnDbClick(this);

    public override void OnLongPressed() => column.OnLongPress(true);

    public override void OnLongPressOver() => column.OnLongPress(false);

    protected override void OnClick() => column.OnOneClick(this);
}
