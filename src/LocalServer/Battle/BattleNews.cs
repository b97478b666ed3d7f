using System.Text.Json.Serialization;

namespace LocalServer.Battle;

/// <summary>
/// A hint beside a battle's record would tell how it ends before the player has seen it. So it comes with the next answer that the
/// player waits for.
/// </summary>
public sealed class BattleNews
{
    public JsonArray Hints { get; set; } = [];

    /// <summary>The player gets to see a battle with this answer.</summary>
    [JsonIgnore]
    public bool IsBattleOn { get; set; }

    /// <summary>The hints that go with this answer.</summary>
    internal JsonArray Sift(Request request)
    {
        // The client asks for much by itself, even during a battle.
        if (!IsBattleOn && (Hints.Count == 0 || request.Flag("ignoreRetry")))
            return request.Hints;

        JsonArray all = [.. Hints.Concat(request.Hints).Select(static hint => hint!.DeepClone())];
        Hints = IsBattleOn ? all : [];
        return IsBattleOn ? [] : all;
    }
}
