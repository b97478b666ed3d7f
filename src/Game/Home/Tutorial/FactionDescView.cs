using System.Collections;

namespace Game.Home.Tutorial;

/// <summary>
/// Shows a clan's best-known card and explains, line by line, what stands on its frame; meanwhile those parts flash.
/// </summary>
[StartupView(36, ApplicationFacade.MODULE_FACTION_DESC)]
public sealed partial class FactionDescView : Component
{
    private const float TimeToLook = 1.5f;
    private const float SlideSeconds = 0.5f;

    private static readonly Vector3 Aside = new(200, 0, 0);

    public ViewObject descRoot = null!;
    public ViewObject cardRoot = null!;
    public Card cardRecruit = null!;
    public Label factionName = null!;
    public Label factionText = null!;
    public Sprite factionIcon = null!;
    public Sprite costIcon = null!;
    public Label costNumber = null!;
    public Sprite levelIcon = null!;
    public ClipPlayer anim = null!;

    /// <summary>All lines are on their way; the player may decide.</summary>
    [SetByCode] public Action? nextStageClick;

    private Stage currStage;

    private enum Stage
    {
        Waiting = 0,
        Explaining = 1,
        AllShown = 2,
    }

    public void SetContentRecruit(DeckItemVO card)
    {
        StopRoutines();
        currStage = Stage.Waiting;
        StopFlash();
        cardRecruit.SetDecorator(card);
        Tween.StopAll(cardRoot);
        cardRoot.LocalPosition = Vector3.Zero;

        factionIcon.SpriteName = CardBorderComplex.Emblem(card.clan);
        costIcon.SpriteName = CardBorderComplex.Cost(card.clan);
        levelIcon.SpriteName = CardBorderComplex.Level(card.clan);
        costNumber.Text = Utils.IntToString(card.cost);
        factionName.Text = StringCommon.GetFactionNameByID(card.clan);
        factionText.Text = DataStr.getString("faction.text." + Utils.IntToString(card.clan));

        // The parts can only be found while they are shown.
        descRoot.Active = true;
        ResetAllMark(true);
        descRoot.Active = false;
        if (Object.Shown)
            Begin();
    }

    protected override void Enabled() => Begin();

    private void Begin()
    {
        StopRoutines();
        anim.Rewind();
        anim.Play();
        StartRoutine(WaitAndMove());
    }

    private IEnumerator WaitAndMove()
    {
        yield return Wait.Seconds(TimeToLook);
        BeginMoveRight();
    }

    private void BeginMoveRight()
    {
        StopRoutines();
        currStage = Stage.Explaining;
        Tween.Move(cardRoot, Aside, SlideSeconds).OnDone(OnMoveRight);
    }

    private void OnMoveRight()
    {
        descRoot.Active = true;
        ResetAllMark(false);
        currStep = 0;
        Flash();
        nextStageClick?.Invoke();
    }

    private void OnClick()
    {
        switch (currStage)
        {
            case Stage.Waiting:
                BeginMoveRight();
                break;
            // Not while the card is still on its way.
            case Stage.Explaining when descRoot.Active:
                currStage = Stage.AllShown;
                ShowAll();
                break;
        }
    }
}
