namespace Game.Battle.Squads;

/// <summary>The figure of a card that casts its skill. It steps out of the frame, larger than it is there, and strikes.</summary>
public class ActingFigure : Component
{
    public OTA_Texture art = null!;
    public ClipPlayer steps = null!;
    public Bow body = null!;

    /// <summary>The body's.</summary>
    public ClipPlayer moves = null!;

    /// <summary>The parts of the card's face that stay before the figure.</summary>
    public List<Picture> fronts = [];

    /// <summary>Ahead of the cast, for it may still have to be painted. No battle shows other pictures of this pool.</summary>
    public void Fetch(int imgID) => art.SetMiscRes($"card_figure_{imgID}", poolID: AssetPoolId.CARD_640);

    /// <summary>A figure that isn't there yet stays in its frame for this time.</summary>
    /// <param name="leaps">Nothing lies above its card.</param>
    public void StepOut(Texture? face, bool leaps, int speed)
    {
        foreach (Picture front in fronts)
            front.Texture = face;
        SetActive(art.Object.Active);

        // The last strike may have been cut short.
        body.Reach = 0;
        body.LocalScale = Vector3.One;
        steps.SetSpeed(speed);
        steps.Play();
        moves.SetSpeed(speed);
        if (leaps)
            moves.Play("Leap");
    }

    /// <summary>The blow falls when the skill's lights leave.</summary>
    /// <param name="target">A point of the world.</param>
    public void Strike(Vector3 target)
    {
        body.Aim(Position, target);
        moves.Play("Strike");
    }
}
