namespace Game.Guild.Crests;

/// <summary>Shows one of the crest's colours and opens the choice of them.</summary>
public sealed class CrestColorButton : Component
{
    public Widget colorTint = null!;

    public void SetContent(int colorid) => colorTint.Color = CrestItemCommonBase.GetColorByID(colorid);
}
