namespace Game.Vip.Summaries;

/// <summary>Shows a card by its id until the player taps.</summary>
[StartupMediator(21, ApplicationFacade.MODULE_GACHA_ANI)]
public sealed class GachaAniMediator(GachaAniView view) : ModuleMediator("GachaAniMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GACHA_ANI;

    public override void OnRegister() => view.clickHandler += () => Pop();

    public override void OnModuleSwitchedIn() => MainContainer.HideSideBar();

    [Hears(ApplicationFacade.MODULE_GACHA_ANI)]
    private void Open(string id)
    {
        if (Utils.NumberOf(id) is not { } cardId)
            return;
        Push();
        view.card.BigCardId = cardId;
    }
}
