namespace Game.Battle.Squads;

/// <summary>A card of a squad. It steps forward in a frame of light when it casts its skill.</summary>
public sealed class Soldier : Component
{
    private const float WoundSeconds = 0.3f;
    private const float TurnSeconds = 0.2f;
    private const float FallSeconds = 0.3f;

    /// <summary>When the clips of a skill have brought a card and its figure to where they stay.</summary>
    private const float Arrival = 0.4f;

    /// <summary>The part of a whole card by which its figure and texts move aside, to the middle of what the next card leaves free.</summary>
    private const float Aside = 0.145f;

    private const int WholeName = 174;
    private const int CoveredName = 116;
    private const float NameSize = 17;
    private const float NameSpacing = 0.85f;
    private const float LongNameSize = 16.4f;
    private const float LongNameSpacing = 0.8f;

    /// <summary>What would have to be narrower than this part of its usual width takes a third line.</summary>
    private const float NarrowestName = 0.86f;

    private const float Rim = 8;
    private const float WholeWidth = 195;
    private const float NarrowWidth = 126;

    private static readonly Color Casting = Color.Parse("#FFE45C");
    private static readonly Color Friend = Color.Parse("#8FE07A");
    private static readonly Color Foe = Color.Parse("#FF7A6B");
    private static readonly Color Doomed = new(0.86f, 0.74f, 0.76f);
    private static readonly Color Fallen = new(0.3f, 0.27f, 0.33f);
    private static readonly Color Wounded = new(1, 0.3f, 0.25f);

    public Card cardTemplate = null!;

    /// <summary>Stands in for the card while the squad waits: its figure and its rim, without texts.</summary>
    public Card waitingTemplate = null!;

    public ViewObject go_card = null!;

    /// <summary>On the upper edge of a card that won't last, and of a fallen one.</summary>
    public ViewObject go_cracks = null!;

    public Sprite go_light = null!;
    public ActingFigure figure = null!;

    /// <summary>Its clips end in <see cref="OnMoveEnd"/>.</summary>
    public ClipPlayer animation = null!;

    /// <summary>How the card lies when its squad has fallen, in degrees.</summary>
    [SetByCode] public float tilt;

    private Card card = null!;
    private Card waiting = null!;
    private ViewObject texts = null!;
    private bool isCovered;
    private float aside;
    private float lean;
    private Condition condition;
    private Color health = Color.White;

    public ArmyCardVO? data { get; private set; }

    /// <param name="isCovered">The next card of the squad lies on the right third of this one.</param>
    public void SetContent(ArmyCardVO? shown, bool isCovered)
    {
        data = shown;
        this.isCovered = isCovered;
        Rest();
        condition = Condition.Well;
        TakeColour();
        Tween.StopAll(Object);
        Lean(0);
        MoveAside(isCovered ? Aside : 0);
        card.lb_name!.LineWidth = isCovered ? CoveredName : WholeName;
        card.SetContent(shown, null);
        FitName(card.lb_name);
        waiting.SetContent(shown, null);
    }

    /// <param name="wait">The seconds that a card still stands before it falls.</param>
    public void ShowCondition(Condition now, float wait)
    {
        if (data == null || now == condition)
            return;

        condition = now;
        Tween.To(() => lean, Lean, now == Condition.Fallen ? tilt : 0, FallSeconds).Delay(wait).Ease(Ease.OutBack).Of(Object, nameof(lean));
        if (wait > 0)
            CallLater(TakeColour, wait);
        else
            TakeColour();
    }

    /// <param name="isWhole">The card with its texts; else its figure alone, as large as there is room.</param>
    public void Show(bool isWhole, float height)
    {
        card.SetActive(isWhole && data != null);
        waiting.SetActive(!isWhole && data != null);
        if (!isWhole)
        {
            Stretch(height);

            // The player may have quickened the battle in the middle of a cast.
            Rest();
        }

        go_cracks.LocalPosition = go_cracks.LocalPosition with { X = -(isWhole ? WholeWidth : NarrowWidth) / 2, Y = height / 2 };
    }

    /// <summary>A blow flashes, and reddens the card for a moment.</summary>
    public void Suffer()
    {
        LightUp.Briefly(card.image);
        LightUp.Briefly(waiting.image);
        Paint(health * Wounded);
        CallLater(() => Paint(health), WoundSeconds);
    }

    public void HighLight(bool show)
    {
        go_light.SetActive(show);
        if (!show)
            figure.SetActive(false);
    }

    /// <param name="hasRoom">Nothing lies above the card.</param>
    public void Move(string actor, bool quick, bool hasRoom, int speed)
    {
        bool isOwn = actor == BattleSides.Self;
        go_light.Color = quick ? Casting : isOwn ? Friend : Foe;
        HighLight(true);
        Uncover(true);
        if (quick)
            figure.StepOut(card.border!.ut_border!.Texture, hasRoom, speed);
        animation.SetSpeed(speed);
        animation.Play((isOwn ? "Raise_Soldier" : "Raise_Enemy") + (quick ? "" : "_Long"));
    }

    /// <summary>Leaves the light to another card for as long as that one is ahead.</summary>
    public void StepBack(int speed)
    {
        HighLight(false);
        Uncover(false);
        animation.SetSpeed(speed);
        animation.Play("StepBack");
    }

    /// <summary>The card stays where it has stepped for a skill, as if it had just come there.</summary>
    public void Stay()
    {
        foreach (var step in new[] { animation, figure.steps })
        {
            if (step.IsPlaying())
                step.Time = Arrival;
        }
    }

    public void OnMoveEnd()
    {
        HighLight(false);
        Uncover(false);
    }

    protected override void Created()
    {
        card = cardTemplate.Copy(go_card);
        waiting = waitingTemplate.Copy(go_card);
        texts = card.Object.Find("Texts")!;
    }

    protected override void Enabled() => HighLight(false);

    private void Rest()
    {
        animation.Play("Rest");
        HighLight(false);
    }

    // Whatever has happened to the card since it was told to fall.
    private void TakeColour()
    {
        health = condition switch
        {
            Condition.Fallen => Fallen,
            Condition.Doomed => Doomed,
            _ => Color.White,
        };
        go_cracks.Active = condition != Condition.Well;
        Paint(health);
    }

    private void Uncover(bool isAhead) =>
        Tween.To(() => aside, MoveAside, isCovered && !isAhead ? Aside : 0, TurnSeconds).Of(Object, nameof(aside));

    private void Lean(float degrees)
    {
        lean = degrees;
        go_card.LocalAngles = new Vector3(0, 0, degrees);
    }

    private void MoveAside(float share)
    {
        aside = share;
        card.image!.UvRect = new Box2(share, 0, 1 + share, 1);
        figure.MoveAside(card.image);
        texts.LocalPosition = texts.LocalPosition with { X = -share * card.border!.ut_border!.LocalScale.X };
    }

    // A long name becomes narrower but not lower, so that it can be read on a small screen as well.
    private static void FitName(Label name)
    {
        Set(lines: 2, NameSize, NameSpacing);
        if (name.Shrinking < NarrowestName)
            Set(lines: 3, LongNameSize, LongNameSpacing);
        name.LocalScale = name.LocalScale with { X = name.LocalScale.X * name.Shrinking };

        void Set(int lines, float size, float spacing)
        {
            name.LocalScale = new Vector3(size, size, 1);
            name.MaxLines = lines;
            name.LineSpacing = spacing;
        }
    }

    // The figure grows with its card, whose width stays.
    private void Stretch(float height)
    {
        var frame = waiting.simpleBorder!.LocalScale;
        float width = frame.X - Rim;
        float cut = (1 - width / (height - Rim)) / 2;
        waiting.simpleBorder.LocalScale = frame with { Y = height };
        waiting.image!.LocalScale = new Vector3(width, height - Rim, 1);
        waiting.image.UvRect = new Box2(cut, 0, 1 - cut, 1);
    }

    private void Paint(Color color) =>
        card.image!.Color = card.border!.ut_border!.Color = waiting.image!.Color = waiting.simpleBorder!.Color = color;
}
