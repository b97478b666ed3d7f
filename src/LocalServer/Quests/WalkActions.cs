namespace LocalServer.Quests;

public static class WalkActions
{
    [Action("QuestService.enter")]
    public static void Enter(Request request, JsonObject reply) => WalkOf(request).Enter(reply);

    [Action("QuestService.move")]
    public static void Move(Request request, JsonObject reply) => WalkOf(request).Step(reply, request.Language);

    private static Walk WalkOf(Request request) => new(request.Player, Quest.Open(request.Player, request.Text("id")));
}
