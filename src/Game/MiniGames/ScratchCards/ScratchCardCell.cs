namespace Game.MiniGames.ScratchCards;

/// <summary>A piece of the foil over the card. Its place is its top left corner.</summary>
public sealed class ScratchCardCell : Component
{
    public OTA_Texture mask = null!;

    public event Action<ScratchCardCell>? OnClickEvent;

    public int Index { get; private set; }

    public TouchBox ClickArea => Get<TouchBox>()!;

    public void Place(int index, int perRow, Vector2 size)
    {
        Index = index;
        LocalPosition = new Vector3(size.X * (index % perRow), -size.Y * (index / perRow), 0);
        mask.LocalScale = new Vector3(size, 1);
        ClickArea.Size = new Vector3(size, 0);
        ClickArea.Center = new Vector3(size.X / 2, -size.Y / 2, 0);
    }

    public void SetState(int state)
    {
        SetActive(state == ScratchCardsMainVO.MAP_STATE_MASK);
        if (Object.Active)
            mask.SetMiscRes("scratch_grid_" + Utils.IntToString(Index % 2), needActive: true);
    }

    private void OnClick() => OnClickEvent?.Invoke(this);
}
