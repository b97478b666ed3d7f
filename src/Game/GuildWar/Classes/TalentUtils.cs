namespace Game.GuildWar.Classes;

/// <summary>What the client reckons about talents between replies. The server decides every real upgrade.</summary>
public static class TalentUtils
{
    private static GDSVO Tables => GDSProxy.Instance.gdsVO!;

    /// <summary>The cost or the time of reaching a level, reduced by those of the listed talents that are of this type.</summary>
    public static int CalculateGvGClassTalentByType(int currentTalentSkillId, int currentLev, List<TalentVO> shareSkills, string type)
    {
        int reduction = Tables.TalentLevel!
            .Where(talent => talent.subType == type)
            .Sum(talent => FindRow(talent.id, shareSkills.FindLast(own => own.talentId == talent.id)?.level ?? -1)?.num1 ?? 0);
        var row = Row(currentTalentSkillId, currentLev);
        int full = type == TalentType.Gift_Up_Cost ? row.classCoinCost : row.timeRequire;
        return (int)MathF.Floor((reduction / -100f + 1) * full);
    }

    public static TalentLevel? FindRow(int talentId, int level) =>
        Tables.talentLevel![Utils.IntToString(talentId)].GetValueOrDefault(Utils.IntToString(level));

    public static TalentLevel Row(int talentId, int level) =>
        FindRow(talentId, level) ?? throw new KeyNotFoundException($"Talent {talentId} has no level {level}.");

    /// <summary>The row of the next upgrade; at the highest level that level's own.</summary>
    public static TalentLevel NextRow(TalentVO talent) => Row(talent.talentId, Math.Min(talent.maxLevel, talent.level + 1));

    public static string NameOf(TalentVO talent) => DataStr.getString("Class.talent.name." + Utils.IntToString(talent.talentId));

    /// <summary>The picture of the present level, or of the first while the talent isn't learnt.</summary>
    public static string PictureOf(TalentVO talent) => Row(talent.talentId, Math.Max(talent.level, 1)).picId ?? "";

    /// <summary>Some effects are stored as a factor in per cent, such as 115 for 15 more.</summary>
    public static string EffectOf(TalentLevel row) => Utils.IntToString(row.num1 > 100 ? row.num1 - 100 : row.num1) + "%";

    public static string TimeText(int seconds) => Utils.ts2HSMWithUnit(seconds, "", fixzero: false);

    public static List<TalentVO> InListOrder(IEnumerable<TalentVO> talents) => [.. talents
        .OrderByDescending(talent => GDSProxy.Instance.GetTalentConfig(talent.talentId)!.index)
        .ThenByDescending(talent => talent.talentId)];

    /// <summary>For a shared talent any class may have the level needed, for every other one only the class on show.</summary>
    /// <param name="price">As it is shown. The talent's own is out of date once an upgrade has ended here.</param>
    public static bool CanUpgrade(TalentVO talent, int price, int coins, ClassInfo info, int classId)
    {
        int needed = NextRow(talent).levelRequire;
        bool hasLevel = info.classes.Values.Any(own => (talent.isShared || own.classId == classId) && own.level >= needed);
        return hasLevel && talent.classCoinCost != 0 && coins >= price;
    }
}
