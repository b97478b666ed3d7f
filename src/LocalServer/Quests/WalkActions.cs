namespace LocalServer.Quests;

public static class WalkActions
{
    [Action("QuestService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        WalkOf(request).Enter(reply);

        // A client that lost a step's answer enters again to learn what the step cost and brought.
        request.SendPlayerInfo();
    }

    [Action("QuestService.move")]
    public static void Move(Request request, JsonObject reply) => WalkOf(request).Step(reply);

    private static Walk WalkOf(Request request) => new(request.Player, Quest.Open(request.Player, request.Text("id")));
}
