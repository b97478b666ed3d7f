namespace LocalServer.Decks;

/// <summary>A combo and the cards of one squad that form it.</summary>
public sealed record Combo(SkillData Skill, IReadOnlyList<OwnedCard> Cards)
{
    /// <summary>All combos of the world.</summary>
    internal static IReadOnlyList<SkillData> Known { get; } = [.. World.World.Load().Skills.Where(skill => skill.Cards.Count > 0)];

    /// <summary>The record in which screens show a combo.</summary>
    public JsonObject ToJson() => new() { ["skill"] = Skill.Id, ["cards"] = Wire.List(Cards.Select(card => card.Gid)) };

    internal static IReadOnlyList<Combo> FormedBy(IReadOnlyList<OwnedCard> squad)
    {
        int[] present = [.. squad.Select(card => card.Data.BaseId)];
        return
        [
            .. Known.Where(skill => skill.Cards.Count(present.Contains) == (skill.NeededCards > 0 ? skill.NeededCards : skill.Cards.Count))
                .Select(skill => new Combo(skill, [.. skill.Cards.Where(present.Contains).Select(baseId => squad[Array.IndexOf(present, baseId)])])),
        ];
    }
}
