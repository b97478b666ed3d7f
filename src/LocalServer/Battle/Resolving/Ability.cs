using LocalServer.Decks;

namespace LocalServer.Battle.Resolving;

/// <summary>A skill or a combo in the hands of a squad.</summary>
/// <param name="Card">The id of the card that steps forward for it.</param>
internal sealed record Ability(SkillData Skill, int Card)
{
    public SkillEffect Effect => Skill.Effect;

    public bool IsCombo => Skill.Cards.Count > 0;

    /// <summary>The record of this ability at work on some squads of one side.</summary>
    public JsonObject ToJson(IReadOnlyList<Squad> targets, JsonObject detail)
    {
        var record = new JsonObject
        {
            ["skill"] = Skill.Id,
            ["card"] = Card,
            ["targetTeam"] = targets[0].Team,
            ["targetSquad"] = Squad.Names(targets),
            ["skillDetail"] = detail,
        };
        if (IsCombo && Effect.IsStanding())
            record["comboShouldRemove"] = false;
        return record;
    }
}
