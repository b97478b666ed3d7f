namespace Game.Battle.Squads;

/// <summary>The figure of a card that casts its skill. It steps out of the frame, larger than it is there, and strikes.</summary>
public sealed class ActingFigure : Component
{
    public OTA_Texture art = null!;

    /// <summary>The card's picture without the figure.</summary>
    public OTA_Texture place = null!;

    public Picture left = null!;
    public ViewObject stand = null!;
    public ClipPlayer steps = null!;
    public Bow body = null!;

    /// <summary>The body's.</summary>
    public ClipPlayer moves = null!;

    /// <summary>The part of the card's face that stays in front of the figure.</summary>
    public Picture seal = null!;

    /// <summary>
    /// Ahead of the cast, for it may still have to be painted. No battle shows other pictures of this pool, which has room for all its cards.
    /// </summary>
    public void Fetch(int imgID)
    {
        art.SetMiscRes($"card_figure_{imgID}", poolID: AssetPoolId.SHOP);
        place.SetMiscRes($"card_left_{imgID}", poolID: AssetPoolId.SHOP);
    }

    /// <summary>Follows the picture of its card.</summary>
    public void MoveAside(Picture image)
    {
        left.UvRect = image.UvRect;
        stand.LocalPosition = stand.LocalPosition with { X = -image.UvRect.Left * image.LocalScale.X };
    }

    /// <summary>A figure that isn't there yet stays in its frame this time.</summary>
    /// <param name="leaps">Nothing lies above its card.</param>
    public void StepOut(Texture? face, bool leaps, int speed)
    {
        seal.Texture = face;
        SetActive(art.Object.Active && place.Object.Active);

        // The last strike may have been cut short.
        body.Reach = 0;
        body.LocalScale = Vector3.One;
        steps.SetSpeed(speed);
        steps.Play(leaps ? "Leap" : "StepOut");
        moves.SetSpeed(speed);
    }

    /// <summary>The blow falls when the skill's lights leave.</summary>
    /// <param name="target">A point of the world.</param>
    public void Strike(Vector3 target)
    {
        // Above a card stands the name of its skill.
        var from = Position;
        body.Aim(from, target with { Y = MathF.Min(target.Y, from.Y) });
        moves.Play("Strike");
    }
}
