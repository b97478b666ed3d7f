namespace Game.Login;

/// <summary>The notifications of the anti-bot quiz.</summary>
public static class EventVO
{
    public const string ANSWER = "anti_cheat_answer";
    public const string REQ_QUESTION = "anti_cheat_req_question";
}
