namespace Game.Cards.Grids;

/// <summary>A tile of <see cref="CardPages{TItem,TTile,TPage}"/>: it shows an item, or an empty place. It is used again for other items.</summary>
public abstract class PageTile<TItem> : UIClicker where TItem : class
{
    /// <summary>Hears of the tile's check box.</summary>
    public Action<TItem?, CheckBox?>? listenerMarkHandler;

    /// <summary>The pages that the tile stands on; they follow its drags and the wheel.</summary>
    [SetByCode] public UIDraggablePages pages = null!;

    /// <param name="needSetCard">Draws the cards too; without it only what lies around them.</param>
    public abstract void SetContent(TItem? dataVo, bool needSetCard);

    /// <summary>A new tile begins as an empty place.</summary>
    public virtual void OnCreatedReset() => SetContent(null, false);

    // What a lesson wants dragged stays where it is lit.
    private void OnScroll(float notches)
    {
        if (!IsForDragsOnly)
            pages.Scroll(notches);
    }
}
