namespace Game.Upgrades.Results;

/// <summary>Opens by its module's name, with the first card, the second and the new one, and starts the animation above itself.</summary>
[StartupMediator(43, ApplicationFacade.MODULE_EVOLVE_RESULT)]
public class EvolveResultMediator(string name, EvolveResultView resultView) : GameModuleMediator(name, resultView)
{
    public const string NAME = "evolve_result_mediator";

    /// <summary>The player has gone on to the card's profile, and needn't see the result again.</summary>
    private bool popFlag;

    public EvolveResultMediator(EvolveResultView view) : this(NAME, view)
    {
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_RESULT;

    public virtual string GetAnimModule() => ApplicationFacade.MODULE_UPGRADE_CARD_ANIM;

    public override void OnRegister()
    {
        resultView.clickHandler = () => Pop();
        resultView.card.clickHandler += (_, clicked) =>
        {
            popFlag = true;
            SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, clicked.data);
        };
    }

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), GetModuleName()];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name != GetModuleName() || notification.Body is not (List<DeckItemVO?> and [{ } first, var second, { } result]))
            return;
        bool isFoil = notification.Name == ApplicationFacade.MODULE_FOIL_RESULT;
        popFlag = false;
        Push();
        resultView.showCards(first, second, result, isFoil);
        SendNotification(GetAnimModule(), new[] { isFoil ? null : first, second, result });
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void OnModuleReturned(string lastModuleName)
    {
        if (popFlag)
            Pop();
    }
}
