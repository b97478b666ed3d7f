namespace Game.Player.FirstDays;

/// <summary>A card for each of a new player's first days.</summary>
[StartupMediator(122, ApplicationFacade.MODULE_DAILY_REWARD)]
public sealed class DailyRewardMediator : GameModuleMediator
{
    private readonly DailyRewardView innerView;

    public DailyRewardMediator(DailyRewardView view) : base("DailyRewardMediator", view)
    {
        innerView = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_DAILY_REWARD;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case DailyRewardConstants.ACTION_CLOSE:
                Pop();
                break;
            case DailyRewardConstants.ACTION_DRAW:
                inforProxy?.DrawDailyReward();
                break;
            case DailyRewardConstants.ACTION_CARD when data is GDS_DailyReward day && ComboOf(day) is { } combo:
                innerView.ShowCombo(combo);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground("Bg/bg_deck");
    }

    /// <summary>The player's record says whether today's card has been drawn.</summary>
    protected override void LoadAgain() => ProxyManager.GetProxy<ServerProxy>()?.CatchUp();

    [Hears(ApplicationFacade.MODULE_DAILY_REWARD)]
    private void Open() => Push();

    [Hears(ApplicationFacade.DAILY_REWARD_DRAW_FINISH)]
    private void Ring()
    {
        if (isActive)
            SoundHelper.PlaySFX(SoundName.ON_NOTIFY_LOGINBONUS);
    }

    private static ComboItemVO? ComboOf(GDS_DailyReward day)
    {
        if (Utils.NumberOf(day.combo) is not { } skill
            || CommonProxyProvider.DeckProxy?.GetSkill(skill) is not { switchSpecial: { Length: > 0 } members } combo)
            return null;
        List<int> cards = [.. members.Split(',').Select(Utils.NumberOf).OfType<int>()];
        return new ComboItemVO
        {
            skill = skill,
            needed = combo.needCardNumber,
            cards = cards,
            deckItems = [.. cards.Select(id => GDSProxy.Instance.gds_GetDeckItemVO(id)).OfType<DeckItemVO>()],
        };
    }
}
