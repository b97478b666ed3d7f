using LocalServer.Battle;
using LocalServer.Chat;
using LocalServer.Inventory;
using LocalServer.Login;
using LocalServer.Storage;

namespace LocalServer.Requests;

/// <summary>Runs an action and puts around its answer what every answer carries.</summary>
internal static class Reply
{
    public static JsonObject To(Request request, SignedForm form, string name)
    {
        var action = ActionTable.Shared.Find(name) ?? throw new Refusal(ErrorCode.UnknownAction);
        var mark = action.Mark;
        if (!mark.BeforeSignIn && !request.IsSignedIn)
            request.SignIn();

        var answers = request.IsSignedIn && request.Has("reqNo") ? new AnswerMemory(request.Server.Rows, request.Player.Uid, form) : null;
        if (answers?.Find() is { } known)
            return known;

        var reply = Envelope(name, success: true, code: 0, request.Now);
        bool isHeld = request.IsSignedIn && !mark.BeforeSignIn && !mark.DuringHumanCheck;
        if (isHeld && request.Player.Section<HumanCheck>().InPlaceOf(request.Player, name) is { } task)
        {
            reply["limitOpInfo"] = task;
            return reply;
        }

        action.Run(request, reply);
        if (request.IsSignedIn && request.Player.Section<CardVault>().HasOverflow)
            request.Hint("inventory.hint.vault");
        // The client shows none beside the answer to a sign-in.
        bool isHeard = request.IsSignedIn && !mark.BeforeSignIn && !mark.BeforeTexts;
        var hints = isHeard ? request.Player.Section<BattleNews>().Sift(request) : request.Hints;
        // Only now, for a hint that has waited for a battle's end may find another language, or a newer game without the text.
        foreach (var text in hints.SelectMany(hint => hint!["est"]!.AsArray().OfType<JsonObject>()).ToList())
            text.ReplaceWith(request.World.FindText((string)text["text"]!, request.Language) ?? "");
        if (hints.Count > 0)
            reply["tip"] = hints;
        if (request.Warnings.Count > 0)
            reply["warnings"] = request.Warnings;

        if (!request.IsSignedIn)
            return reply;

        if (form["param"] is { } parameter)
            NoticeActions.CloseAnswered(request.Player, name, parameter);
        var rows = request.Transaction.Seal();
        AddChanges(request, rows, reply);
        // Answers that change accounts alone hand out tokens, which are never stored.
        if (answers != null && rows.Exists(row => row.Owner != Owner.Server))
            rows.AddRange(answers.Keep(reply));
        return reply;
    }

    /// <param name="textOf">Finds the texts that the refusal names.</param>
    public static JsonObject Refused(string action, Refusal refusal, long now, Func<string, string>? textOf = null)
    {
        var reply = Envelope(action, success: false, refusal.Code, now);
        reply["exParams"] = Wire.List(refusal.Arguments.Select(argument => argument is TextKey text ? textOf!(text.Key) : argument));
        if (refusal.Extra != null)
            reply["extra"] = refusal.Extra.DeepClone();
        return reply;
    }

    private static JsonObject Envelope(string action, bool success, int code, long now) => new()
    {
        ["success"] = success,
        ["code"] = code,
        ["action"] = action,
        ["time"] = now,
    };

    /// <summary>Tells the client what the action did to the player.</summary>
    private static void AddChanges(Request request, List<Row> rows, JsonObject reply)
    {
        var player = request.Player;
        string owner = Owner.OfPlayer(player.Uid);
        var changed = rows.Where(row => row.Owner == owner).Select(row => row.Name).ToList();

        // "items_new" stands for the whole list and would empty the client's; new items are appended from here too
        if (changed.Contains(nameof(Backpack)))
        {
            var backpack = player.Section<Backpack>();
            reply["items_changed"] = Wire.List(backpack.Changed.Select(item => backpack.Describe(player, item, request.Language)));
        }

        if (changed.Contains(nameof(ChatPlace)))
            reply["chatInfo"] = request.Server.Chat.InfoFor(player);
        if (changed.Count > 0 || request.WantsPlayerInfo)
            reply["playerInfo"] = player.Info();
    }
}
