using System.Text.RegularExpressions;
using LocalServer.Guild;

namespace LocalServer.Chat;

/// <summary>Gives the roles of one talk to people, in the order in which they stand.</summary>
/// <param name="player">Role P: the player who is answered.</param>
/// <param name="language">The talk's.</param>
internal sealed partial class TalkRoles(Turn turn, IReadOnlyList<Face> people, Face? player, string language)
{
    private readonly Dictionary<string, Face?> roles = new() { ["P"] = player };

    /// <summary>The lines with their speakers; null when there are too few people, or one lacks what is said of them.</summary>
    public List<SpokenLine>? Play(string[] talk)
    {
        string[][] lines = [.. talk.Select(line => line.Split(": ", 2))];

        // Speakers first, so that nobody speaks of themselves as of somebody else.
        Face?[] speakers = [.. lines.Select(line => Of(line[0]))];
        string?[] texts = [.. lines.Select(line => Fill(line[1]))];
        return speakers.Contains(null) || texts.Contains(null) ? null : [.. speakers.Zip(
            texts, (speaker, text) => new SpokenLine(speaker!.Uid, text!, language))];
    }

    [GeneratedRegex(@"\{(\w)(?:\.(\w+))?\}")]
    private static partial Regex Mention();

    private Face? Of(string role)
    {
        if (!roles.TryGetValue(role, out var face))
            roles.Add(role, face = people.FirstOrDefault(person => role.Length > 1 ? person.Name == role : !roles.ContainsValue(person)));
        return face;
    }

    private string? Fill(string text)
    {
        bool isWhole = true;
        string filled = Mention().Replace(text, mention =>
        {
            string? word = Of(mention.Groups[1].Value) is { } face ? Say(face, mention.Groups[2].Value) : null;
            isWhole &= word != null;
            return word ?? "";
        });
        return isWhole ? filled : null;
    }

    private string? Say(Face face, string detail) => detail switch
    {
        "card" => turn.World.TextOf($"card.name.{face.Leader}", language),
        "guild" => Guilds.Find(turn, face.GuildId)?.Name,
        _ => face.Name,
    };
}
