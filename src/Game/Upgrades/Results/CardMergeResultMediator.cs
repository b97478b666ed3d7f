namespace Game.Upgrades.Results;

[StartupMediator(19, ApplicationFacade.MODULE_CARD_MERGE_RESULT)]
public sealed class CardMergeResultMediator(CardMergeResultView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "CardMergeResultMediator";

    /// <summary>The card that the animation shows being fed.</summary>
    public static DeckItemVO? animCard;

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_MERGE_RESULT;

    public override void OnRegister() => view.clickHandler = () => Pop();

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        bool isLesson = TutorialState.AnswersForServer;
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, isLesson ? "fte" : "normal");
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, isLesson ? "normal" : "fte");
    }

    [Hears(ApplicationFacade.ENHANCE_CARD_REPLY)]
    private void Open(EnhanceResultVO reply)
    {
        if (reply is not { oldCard: { } before, newCard: { } after })
            return;
        Push();
        view.SetContent(before, after, reply.EXPByVIP);
        SendNotification(ApplicationFacade.MODULE_UPGRADE_CARD_ANIM, new[] { before, animCard, after });
    }

    [Hears(ApplicationFacade.MENU_OPTION_ENHANCE_RESULT_BACK)]
    private void Close()
    {
        if (isPeek)
            Pop();
    }
}
