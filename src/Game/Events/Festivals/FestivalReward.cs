namespace Game.Events.Festivals;

/// <summary>A step of the reward track: a card, or its back with the number of its stars.</summary>
public sealed class FestivalReward : Component
{
    private static readonly Vector3 Turned = new(0, 180, 0);

    /// <summary>Nearly a quarter turn: next to nothing can be seen of either side.</summary>
    private static readonly Vector3 Edge = new(0, 89, 0);

    /// <summary>Both sides follow its turn.</summary>
    public ViewObject axis = null!;

    public Card card = null!;
    public Label stars = null!;

    /// <summary>The picture on the back.</summary>
    public OTA_Texture otaTex = null!;

    /// <summary>The back is to be up, or can still be seen: a turn shows the other side from its middle on.</summary>
    public bool isOpposite => !card.TouchToOpenCardProfile || MathF.Cos(float.DegreesToRadians(axis.LocalAngles.Y)) < 0;

    public void SetContent(FestivalRewardVO reward)
    {
        Tween.StopAll(axis);
        if ((reward.card?.star ?? reward.star) is >= 1 and <= 9 and var count)
            stars.Text = Utils.IntToString(count);
        axis.LocalAngles = Show(reward.card);
    }

    /// <summary>Turns the same side up from its edge. A new card that lies face down would look like the one before it.</summary>
    public void Deal(float delay)
    {
        var end = axis.LocalAngles;
        axis.LocalAngles = end + Edge;
        Turn(end).Delay(delay);
    }

    public void Flip(DeckItemVO shown) => Turn(Show(shown));

    public void FlipReverse() => Turn(Show(null));

    /// <returns>The angle at which this side is up.</returns>
    private Vector3 Show(DeckItemVO? shown)
    {
        card.TouchToOpenCardProfile = shown != null;
        if (shown == null)
            FestivalProxy.ShowArt(otaTex, "festival_card_");
        else
            card.SetDecorator(shown);
        return shown == null ? Turned : Vector3.Zero;
    }

    private Tween Turn(Vector3 angles) => Tween.Turn(axis, angles, FestivalGroup.AC_DURATION).Ease(Ease.Linear);
}
