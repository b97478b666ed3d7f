using LocalServer.Events;
using LocalServer.World;

namespace LocalServer.Social;

/// <summary>What is announced to everybody: the events that run now, and a few notices that stay.</summary>
public static class MessageActions
{
    private const string EventCenter = "module_event_center";

    /// <summary>An announcement's id has the edition in its last digits, so that each edition is news.</summary>
    private const int Editions = 10_000;

    /// <summary>The event centre's announcements have ids above those of the table.</summary>
    private const int FirstEvent = 1000;

    private static readonly Lazy<DataRow[]> Notices = new(() => [.. DataRow.Read(DataFiles.PathOf("Social", "notices.table"))]);

    [Action("MessageService.getMsg", DuringHumanCheck = true)]
    public static void GetMessages(Request request, JsonObject reply)
    {
        var player = request.Player;
        reply["msg"] = Wire.List([
            .. from notice in Notices.Value
               where notice["feature"] == "-" || player.HasUnlocked(notice.Choice<Feature>("feature"))
               let period = notice["calendar"] == "-" ? (Period?)null : Calendar.At(notice["calendar"], player.Now)
               where period is null or { Phase: "open" }
               select Describe(
                   request, notice.Number("id"), $"notice.{notice["key"]}.title", $"notice.{notice["key"]}.text",
                   notice["module"], notice["place"] == "-" ? "" : notice["place"], period),
            .. from e in GameEvent.All
               where EventCenterActions.HearsOfEvents(player) && player.Section<Progress>().Level >= e.Level
               where e.At(player.Now) is { IsRunning: true }
               select Describe(
                   request, FirstEvent + e.Id, $"event.{e.Key}.name", $"event.{e.Key}.text",
                   e.Module == "" ? EventCenter : e.Module, e.Position, e.At(player.Now)),
        ]);
    }

    private static JsonObject Describe(Request request, int id, string title, string text, string module, string position, Period? period) => new()
    {
        ["id"] = id * Editions + (int)((period?.Edition ?? 0) % Editions),
        ["title"] = request.World.TextOf(title, request.Language),
        ["body"] = request.World.TextOf(text, request.Language),
        ["targetType"] = "button",
        ["targetDetail"] = module,
        ["postid"] = position,
        ["leftTime"] = period?.Left(request.Now) ?? -1,
    };
}
