using LocalServer.World;

namespace LocalServer.GuildWar.Classes;

/// <summary>The talents, and the levels of a class.</summary>
public sealed class TalentBook : IWorldBook
{
    private readonly Dictionary<int, DataRow> classLevels =
        DataRow.Read(DataFiles.PathOf("GuildWar", "classLevel.map")).ToDictionary(row => row.Number("level"));

    /// <summary>In the order of the client's lists.</summary>
    public IReadOnlyList<Talent> All { get; } = [.. DataRow.Read(DataFiles.PathOf("GuildWar", "talents.table")).Select(row => new Talent(
        row.Number("id"), row.Number("class"), row.Choice<TalentKind>("kind"), row.Choice<TalentEffect>("effect"), row.Number("step")))];

    public int HighestClassLevel => classLevels.Count;

    /// <summary>One list of the class screen. The shared one is the same for every class.</summary>
    public IEnumerable<Talent> Of(int playerClass, TalentKind kind) =>
        All.Where(talent => talent.Kind == kind && (kind == TalentKind.Shared || talent.Class == playerClass));

    /// <summary>The experience that leads from the level before to this one.</summary>
    public int ExperienceFor(int classLevel) => classLevels[classLevel].Number("classExp");

    /// <summary>Life points that a class of this level adds in the guild war.</summary>
    public int LifePointsAt(int classLevel) => classLevels[classLevel].Number("lpBonus");

    public void AddTables(JsonObject tables)
    {
        tables["TalentLevel"] = Wire.List(All.Select((talent, place) => new JsonObject
        {
            ["id"] = talent.Id,
            ["subType"] = SubTypeOf(talent.Effect),
            ["index"] = All.Count - place,
        }));
        tables["talentLevel"] = Wire.Map(All, talent => talent.Id, talent =>
            Wire.Map(Enumerable.Range(1, Talent.MaxLevel), level => level, level => LevelTable(talent, level)));
    }

    public void AddTexts(TextBook texts)
    {
        foreach (var talent in All)
            texts.Add($"class.talent.desc.{talent.Id}", texts[$"class.talent.does.{talent.Kind}.{talent.Effect}"]);
    }

    private static JsonObject LevelTable(Talent talent, int level) => new()
    {
        ["id"] = talent.Id,
        ["level"] = level,
        ["timeRequire"] = Talent.SecondsOf(level),
        ["levelRequire"] = Talent.ClassLevelFor(level),
        ["classCoinCost"] = Talent.CostOf(level),
        ["picId"] = $"talent_{talent.Id}",
        ["num1"] = talent.Step * level,
    };

    private static string SubTypeOf(TalentEffect effect) => effect switch
    {
        TalentEffect.Attack => "ATK_Raise",
        TalentEffect.Health => "HP_Heal",
        TalentEffect.Weaken => "ATK_Decrease",
        TalentEffect.Wound => "HP_Hurt",
        TalentEffect.LifePoints => "LP_Max",
        TalentEffect.LifeDamage => "LP_Hurt",
        TalentEffect.Experience => "Class_Exp",
        TalentEffect.Coins => "Class_Coin",
        TalentEffect.Haste => "Gift_Up_Time",
        TalentEffect.Thrift => "Gift_Up_Cost",
        _ => throw new ArgumentOutOfRangeException(nameof(effect)),
    };
}
