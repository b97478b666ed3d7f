namespace Game.Decks;

// The buffs that the whole party earns. Each kind gives the highest step reached, or null.
public partial class DeckProxy
{
    private const string TeamBuff = "Teambuff";

    public SkillVO? CalculateSkillByStar() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchStar), GetConfigByProp(nameof(DeckItemVO.star), [2, 3, 4, 5, 6, 7, 8]));

    public SkillVO? CalculateSkillByLevel() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchCardLevel), GetConfigByProp(nameof(DeckItemVO.level), [2, 5, 10, 15, 20, 30, 40, 50, 60]));

    public SkillVO? CalculateSkillByEvolveLevel() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchEvolveLevel), GetConfigByProp(nameof(DeckItemVO.evolveLevel), [2, 3, 4]));

    public SkillVO? CalculateSkillByHp() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchHPNum), GetConfigBySum(Health, [10000, 20000, 50000, 100000, 150000]));

    public SkillVO? CalculateSkillByATK() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchATKNum), GetConfigBySum(Attack, [3000, 6000, 15000, 30000, 45000]));

    public SkillVO? CalculateSkillByTeamFull() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchFull), GetFullTeamNum() is > 0 and int squads ? Utils.IntToString(squads) : null);

    public SkillVO? CalculateSkillByFoil() => GetTeamBuffWithCfg(nameof(SkillVO.switchFoil), GetFullTeamFoil() switch
    {
        0 => null,
        1 => "1_team",
        2 => "2_team",
        _ => "3_all",
    });

    public SkillVO? CalculateSkillByClan() =>
        GetTeamBuffWithCfg(nameof(SkillVO.switchClan), IsAllOfClan(1) ? "1_all" : IsAllOfClan(2) ? "2_all" : null);

    /// <summary>The first team buff whose condition of this name is this text.</summary>
    public SkillVO? GetTeamBuffWithCfg(string condition, string? config) => string.IsNullOrEmpty(config)
        ? null
        : skillGds?.Values.FirstOrDefault(skill => skill?.whenTrigger == TeamBuff && ConditionOf(skill, condition) == config);

    /// <summary>The highest threshold that every card reaches, as in "5_all". All open squads must be full.</summary>
    public string? GetConfigByProp(string property, int[] thresholds) =>
        IsFull() && Reached(GetMinByProp(property), thresholds) is { } step ? step + "_all" : null;

    /// <summary>The highest threshold that the cards reach together.</summary>
    public string? GetConfigBySum(string property, int[] thresholds) => Reached(GetSumByProperty(property), thresholds);

    /// <summary>How many squads have four foil cards.</summary>
    public int GetFullTeamFoil() =>
        cardSlots.Take(nTeamSize).Chunk(nSquadSize).Count(squad => squad.Count(card => card is { isFoil: true }) == nSquadSize);

    private static string? Reached(int value, int[] thresholds) =>
        thresholds.Where(step => value >= step).Select(Utils.IntToString).LastOrDefault();

    private static string? ConditionOf(SkillVO skill, string name) => name switch
    {
        nameof(SkillVO.switchClan) => skill.switchClan,
        nameof(SkillVO.switchStar) => skill.switchStar,
        nameof(SkillVO.switchCardLevel) => skill.switchCardLevel,
        nameof(SkillVO.switchEvolveLevel) => skill.switchEvolveLevel,
        nameof(SkillVO.switchHPNum) => skill.switchHPNum,
        nameof(SkillVO.switchATKNum) => skill.switchATKNum,
        nameof(SkillVO.switchFull) => skill.switchFull,
        nameof(SkillVO.switchFoil) => skill.switchFoil,
        _ => null,
    };

    private bool IsAllOfClan(int clan) => SlotCards.Count(card => card.clan == clan) == GetTeamSize();
}
