using LocalServer.Battle.Resolving;

namespace LocalServer.Pvp.Duels;

/// <summary>The battle of a duel that was fought.</summary>
/// <param name="RivalName">Who stands on the far side of the screen.</param>
/// <param name="Won">The near side won.</param>
public sealed record DuelReport(JsonObject Battle, string RivalName, bool Won)
{
    /// <summary>What lies on the squads of both sides, so it has no counterpart.</summary>
    private const string Shared = "selfBuffs";

    /// <summary>The same battle as the far side saw it.</summary>
    /// <param name="nearName">Who stood on the near side.</param>
    public DuelReport Turned(string nearName) => new(Turn(Battle), nearName, !Won);

    private static JsonObject Turn(JsonObject record) => new(record.Select(field => field.Key == Shared
        ? KeyValuePair.Create(field.Key, field.Value?.DeepClone())
        : KeyValuePair.Create(OtherSide(field.Key), Turn(field.Key, field.Value))));

    private static JsonNode? Turn(string key, JsonNode? value) => value switch
    {
        JsonObject record => Turn(record),
        JsonArray list => new JsonArray([.. list.Select(item => Turn(key, item))]),
        // Names are players' own words.
        not null when key == "winner" || key.EndsWith("Team", StringComparison.Ordinal) => OtherSide((string)value!),
        _ => value?.DeepClone(),
    };

    /// <summary>"selfSquads" for "rivalSquads", and the other way round.</summary>
    private static string OtherSide(string word) =>
        word.StartsWith(Army.Self, StringComparison.Ordinal) ? Army.Rival + word[Army.Self.Length..]
        : word.StartsWith(Army.Rival, StringComparison.Ordinal) ? Army.Self + word[Army.Rival.Length..]
        : word;
}
