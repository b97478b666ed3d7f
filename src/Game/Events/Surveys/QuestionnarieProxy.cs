namespace Game.Events.Surveys;

[StartupModel(61)]
public class QuestionnarieProxy() : BaseProxy(NAME)
{
    public const string NAME = "QuestionnarieProxy";

    private const string Path = "api/user/subsurvey.php";

    /// <param name="first">Opens the survey even when the server names no question.</param>
    public void GetQuestionnaire(bool first) => Post<LoadInfoVO>(GenDic("UserService.loadInfo", Path), reply =>
    {
        if (first || reply.qId != 0)
            SendNotification(ApplicationFacade.QUESTIONNAIR_POPUP, reply.qId);
    });

    public void SendChooseServer(SubmitSurveyVO answer)
    {
        Dictionary<string, string?> form = GenDic("UserService.subSurvey", Path);
        form["qId"] = Utils.IntToString(answer.qid);
        form["ans"] = Utils.IntToString(answer.ans);
        form["qInfo"] = answer.info;
        Post<BaseVO>(form, _ => { });
    }
}
