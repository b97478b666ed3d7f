using LocalServer.Chat;
using LocalServer.Login;

namespace LocalServer.Requests;

/// <summary>Runs an action and puts around its answer what every answer carries.</summary>
internal static class Reply
{
    public static JsonObject To(Request request, SignedForm form, string name)
    {
        var action = ActionTable.Shared.Find(name) ?? throw new Refusal(ErrorCode.UnknownAction);
        if (!action.BeforeSignIn)
            request.SignIn();

        bool canRepeat = request.IsSignedIn && request.Has("reqNo");
        if (canRepeat && request.Player.Answers.Find(form.Unsigned) is { } known)
            return (JsonObject)known.DeepClone();

        var reply = Envelope(name, success: true, code: 0, request.Now);
        if (request.IsSignedIn && request.Player.Section<HumanCheck>().InPlaceOf(request.Player, name) is { } task)
        {
            reply["limitOpInfo"] = task;
            return reply;
        }

        action.Run(request, reply);
        if (request.Hints.Count > 0)
            reply["tip"] = request.Hints;
        if (request.Warnings.Count > 0)
            reply["warnings"] = request.Warnings;

        if (!request.IsSignedIn)
            return reply;

        bool hasEffect = AddChanges(request, reply) || request.ForOthers.Count > 0;
        if (hasEffect && canRepeat)
            request.Player.Answers.Keep(form.Unsigned, (JsonObject)reply.DeepClone());
        return reply;
    }

    public static JsonObject Refused(string action, Refusal refusal, DateTimeOffset now)
    {
        var reply = Envelope(action, success: false, refusal.Code, now);
        reply["exParams"] = Wire.List(refusal.Arguments);
        if (refusal.Extra != null)
            reply["extra"] = refusal.Extra.DeepClone();
        return reply;
    }

    private static JsonObject Envelope(string action, bool success, int code, DateTimeOffset now) => new()
    {
        ["success"] = success,
        ["code"] = code,
        ["action"] = action,
        ["time"] = now.ToUnixTimeSeconds(),
    };

    /// <summary>Keeps what the action did to the player and tells the client of it.</summary>
    private static bool AddChanges(Request request, JsonObject reply)
    {
        var player = request.Player;
        var changed = player.Commit();

        // "items_new" stands for the whole list and would empty the client's; new items are appended from here too
        if (changed.Contains(nameof(Backpack)))
        {
            var backpack = player.Section<Backpack>();
            reply["items_changed"] = Wire.List(backpack.Changed.Select(item => backpack.Describe(player.World, item, request.Language)));
        }

        if (changed.Contains(nameof(ChatPlace)))
            reply["chatInfo"] = request.Server.Chat.InfoFor(player);
        if (changed.Count > 0 || request.WantsPlayerInfo)
            reply["playerInfo"] = player.Info();
        return changed.Count > 0;
    }
}
