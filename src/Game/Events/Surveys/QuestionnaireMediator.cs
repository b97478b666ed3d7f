namespace Game.Events.Surveys;

[StartupMediator(148, ApplicationFacade.MODULE_QUESTION)]
public sealed class QuestionnaireMediator(QuestionnaireView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "QuestionnaireMediator";

    private static QuestionnarieProxy Survey => ProxyManager.GetProxy<QuestionnarieProxy>()!;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnCommitEvent += answer => Survey.SendChooseServer(answer);
        view.Closed += () => Pop();
    }

    [Hears(ApplicationFacade.MODULE_QUESTION)]
    private void Ask(bool first) => Survey.GetQuestionnaire(first);

    [Hears(ApplicationFacade.QUESTIONNAIR_POPUP)]
    private void Open(int number)
    {
        if (isActive)
            return;
        Push(needBottom: true);
        view.SetQuestion(number);
    }
}
