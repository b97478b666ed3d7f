namespace Game.Decks.Combos;

/// <summary>What there is to say about a skill, a combo or a team buff.</summary>
public static class SkillTexts
{
    public static string Name(int skill) => Of("name", skill);

    public static string Effect(int skill) => Of("effect", skill);

    public static string Condition(int skill) => Of("condition", skill);

    public static string Description(int skill) => Of("desc", skill);

    /// <summary>What makes it stronger.</summary>
    public static string Growth(int skill) => Of("lvcondition", skill);

    private static string Of(string kind, int skill) => DataStr.getString($"skill.{kind}.{Utils.IntToString(skill)}");
}
