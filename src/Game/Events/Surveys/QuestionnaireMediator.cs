namespace Game.Events.Surveys;

[StartupMediator(148, ApplicationFacade.MODULE_QUESTION)]
public class QuestionnaireMediator(QuestionnaireView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "QuestionnaireMediator";

    private static QuestionnarieProxy Survey => ProxyManager.GetProxy<QuestionnarieProxy>()!;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnCommitEvent += answer => Survey.SendChooseServer(answer);
        view.Closed += () => Pop();
    }

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_QUESTION, ApplicationFacade.QUESTIONNAIR_POPUP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_QUESTION, bool first):
                Survey.GetQuestionnaire(first);
                break;

            case (ApplicationFacade.QUESTIONNAIR_POPUP, int number) when !isActive:
                Push(needBottom: true);
                view.SetQuestion(number);
                break;
        }
    }
}
