namespace Game.Battle.Squads;

/// <summary>A card of a squad. It steps forward in a frame of light when it casts its skill.</summary>
public class Soldier : Component
{
    private const float WoundSeconds = 0.6f;

    private static readonly Color casting = Color.Parse("#FFE45C");
    private static readonly Color friend = Color.Parse("#8FE07A");
    private static readonly Color foe = Color.Parse("#FF7A6B");
    private static readonly Color fallen = new(0.3f, 0.27f, 0.33f);
    private static readonly Color wounded = new(1, 0.3f, 0.25f);

    public Card cardTemplate = null!;

    /// <summary>Stands for the card while the squad waits: its figure and its rim, without texts.</summary>
    public Card waitingTemplate = null!;

    public ViewObject go_card = null!;
    public Sprite go_light = null!;

    /// <summary>Its clips end in <see cref="OnMoveEnd"/>.</summary>
    public ClipPlayer animation = null!;

    private Card card = null!;
    private Card waiting = null!;
    private bool isWhole = true;
    private Color health = Color.White;

    public ArmyCardVO? data { get; private set; }

    public void SetContent(ArmyCardVO? shown)
    {
        data = shown;
        animation.Play("Rest");
        HighLight(false);
        ShowWhole(isWhole);
        card.SetContent(shown, null);
        waiting.SetContent(shown, null);
    }

    public void ShowFallen(bool hasFallen)
    {
        health = hasFallen ? fallen : Color.White;
        Paint(health);
    }

    /// <summary>The whole card with its texts, or the small one of a squad that waits.</summary>
    public void ShowWhole(bool whole)
    {
        isWhole = whole;
        card.SetActive(whole && data != null);
        waiting.SetActive(!whole && data != null);
    }

    /// <summary>A blow flashes, and reddens the card for a moment.</summary>
    public void Suffer()
    {
        LightUp.Briefly(card.image);
        LightUp.Briefly(waiting.image);
        Tween.To(static () => 1f, redness => Paint(Color.Lerp(health, health * wounded, redness)), 0, WoundSeconds).Of(Object, nameof(Suffer));
    }

    public void HighLight(bool show) => go_light.SetActive(show);

    public void Move(string actor, bool quick, int speed)
    {
        bool isOwn = actor == BattleSides.Self;
        go_light.Color = quick ? casting : isOwn ? friend : foe;
        HighLight(true);
        animation.SetSpeed(speed);
        animation.Play((isOwn ? "Raise_Soldier" : "Raise_Enemy") + (quick ? "" : "_Long"));
    }

    public void OnMoveEnd() => HighLight(false);

    protected override void Created()
    {
        card = cardTemplate.Copy(go_card);
        waiting = waitingTemplate.Copy(go_card);
    }

    protected override void Enabled() => HighLight(false);

    private void Paint(Color color) =>
        card.image!.Color = card.border!.ut_border!.Color = waiting.image!.Color = waiting.simpleBorder!.Color = color;
}
