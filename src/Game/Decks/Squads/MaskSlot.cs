namespace Game.Decks.Squads;

/// <summary>A slot that lies under a cover until the player taps it.</summary>
public class MaskSlot : Component
{
    public ViewObject mask = null!;
    public ViewObject? shine;

    public event EventHandler? maskClickHandler;

    /// <summary>Gives the slot the player's attention, or takes it away. The object itself stays as it is.</summary>
    public new virtual void SetActive(bool isActive)
    {
    }

    public void OnMaskClick()
    {
        SetActive(true);
        maskClickHandler?.Invoke(this, EventArgs.Empty);
    }

    protected override void FirstShown() => TouchEvents.Of(mask).Click = _ => OnMaskClick();
}
