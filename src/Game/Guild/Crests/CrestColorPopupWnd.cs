namespace Game.Guild.Crests;

/// <summary>The colours for one of the crest's two areas.</summary>
public sealed class CrestColorPopupWnd : CrestChoice
{
    /// <summary>The <see cref="GDS_CrestColor.CrestColorType"/> that it offers.</summary>
    public int MyType;

    public void SetContent(bool withPremium) => Fill<CrestColorTintItem, GDS_CrestColor>(
        GuildProxy.CrestColor.Where(color => color.CrestColorType == MyType && (withPremium || !color.IsPremium)),
        (cell, color) => cell.SetContent(color),
        canDrag: withPremium);
}
