using LocalServer.World;

namespace LocalServer.Social;

public static class MessageActions
{
    /// <summary>Announcements to everybody. Their texts are "notice.ID.title" and "notice.ID.text".</summary>
    private static readonly Lazy<(int Id, string Module)[]> Notices = new(() =>
        [.. DataRow.Read(DataFiles.PathOf("Social", "notices.table")).Select(row => (row.Number("id"), row["module"]))]);

    [Action("MessageService.getMsg")]
    public static void GetMessages(Request request, JsonObject reply) =>
        reply["msg"] = Wire.List(Notices.Value.Select(notice => new JsonObject
        {
            ["id"] = notice.Id,
            ["title"] = request.World.TextOf($"notice.{notice.Id}.title", request.Language),
            ["body"] = request.World.TextOf($"notice.{notice.Id}.text", request.Language),
            ["targetType"] = "button",
            ["targetDetail"] = notice.Module,
            ["leftTime"] = -1,
        }));
}
