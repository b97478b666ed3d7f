namespace Game.Events.Festivals;

/// <summary>A tile that turns over to show an egg, or nothing.</summary>
public sealed class FestivalItem : Component
{
    private static readonly Vector3 Turned = new(0, 180, 0);

    /// <summary>Both sides follow its turn.</summary>
    public ViewObject axis = null!;

    /// <summary>The side that is up before the flip.</summary>
    public OTA_Texture positive = null!;

    public OTA_Texture opposite = null!;

    /// <summary>Moves the tile while it can be tapped.</summary>
    public TweenScale tween = null!;

    /// <summary>Bursts when the player has found the egg.</summary>
    public ViewObject sparks = null!;

    /// <summary>Sent with <see cref="index"/> when the tile is tapped.</summary>
    public string notification = "";

    /// <summary>The place in the row, from 1.</summary>
    public int index;

    public bool CanBeTapped
    {
        get => Get<TouchBox>()!.On;
        set
        {
            Get<TouchBox>()!.On = value;
            tween.ResetToStart();
            tween.PlaysOnShow = value;
            if (value)
                tween.PlayForward();
        }
    }

    public void SetContent(FestivalItemState state)
    {
        axis.LocalAngles = state == FestivalItemState.Front ? Vector3.Zero : Turned;
        SetTextures(state);
    }

    public void SetTextures(FestivalItemState state)
    {
        if (state == FestivalItemState.Front)
            FestivalProxy.ShowArt(positive, "festival_item_front_");
        else
            FestivalProxy.ShowArt(opposite, state == FestivalItemState.Get ? "festival_item_get_" : "festival_item_miss_");
    }

    /// <param name="delay">Waits until the tile that the player chose has turned.</param>
    public void Flip(FestivalItemState state, bool delay)
    {
        SetTextures(state);
        sparks.Active = state == FestivalItemState.Get && !delay;
        Tween.Turn(axis, Turned, FestivalGroup.AC_DURATION).Ease(Ease.Linear).Delay(delay ? FestivalGroup.AC_DURATION : 0);
    }

    public void MoveTo(Vector3 place) => Tween.Move(Object, place, FestivalGroup.AC_DURATION).Ease(Ease.Linear);

    public void ScaleTo(Vector3 scale) => Tween.Scale(Object, scale, FestivalGroup.AC_DURATION).Ease(Ease.Linear);

    protected override void Disabled() => sparks.Active = false;

    private void OnItemClick() => ApplicationFacade.Instance.SendNotification(notification, index);
}
