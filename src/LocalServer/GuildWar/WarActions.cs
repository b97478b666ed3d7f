using LocalServer.Battle;
using LocalServer.GuildWar.Buildings;

namespace LocalServer.GuildWar;

/// <summary>The two actions that both wars send. Each hands the request to the form that has its parameter.</summary>
public static class WarActions
{
    public const string Versus = "GVGService.getVSInfo";
    public const string Fight = "GVGService.battle";

    private static readonly (WarFormAttribute Mark, Action<Request, JsonObject> Run)[] Forms =
        [.. Marked.Methods<WarFormAttribute, Action<Request, JsonObject>>()];

    /// <summary>The player's parties are offered here; the form adds the rival.</summary>
    [Action(Versus)]
    public static void GetVersusInfo(Request request, JsonObject reply)
    {
        VersusActions.OfferParties(request, reply, WarWalks.SideOf);
        reply["gvgVSInfo"] = 1;
        FormOf(Versus, request)(request, reply);
    }

    [Action(Fight)]
    public static void Battle(Request request, JsonObject reply) => FormOf(Fight, request)(request, reply);

    private static Action<Request, JsonObject> FormOf(string action, Request request) =>
        Array.Find(Forms, form => form.Mark.Action == action && request.Has(form.Mark.Parameter)).Run ?? throw new Refusal(ErrorCode.Malformed);
}
