namespace Game.Events.Surveys;

[StartupModel(61)]
public sealed class QuestionnarieProxy() : Proxy(NAME)
{
    public const string NAME = "QuestionnarieProxy";

    /// <param name="first">Opens the survey even when the server names no question.</param>
    public void GetQuestionnaire(bool first) => Ask<LoadInfoVO>(
        "UserService.loadInfo",
        [],
        reply =>
        {
            if (first || reply.qId != 0)
                SendNotification(ApplicationFacade.QUESTIONNAIR_POPUP, reply.qId);
        },
        address: ServerActions.AddressOf("UserService.subSurvey"));

    public void SendChooseServer(SubmitSurveyVO answer) => Ask<BaseVO>("UserService.subSurvey", new()
    {
        ["qId"] = Utils.IntToString(answer.qid),
        ["ans"] = Utils.IntToString(answer.ans),
        ["qInfo"] = answer.info,
    });
}
