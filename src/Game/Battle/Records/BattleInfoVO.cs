namespace Game.Battle.Records;

/// <summary>A whole battle as the server has fought it. The client only shows it.</summary>
public sealed class BattleInfoVO
{
    /// <summary>The opponent of a boss battle; null when two parties fight.</summary>
    public BossItemVO? boss;

    public List<ArmyVO>? selfSquads;

    /// <summary>A list for each squad.</summary>
    public List<List<ArmyComboVO>?>? selfCombos;

    /// <summary>What lies on each squad from the start. The rival's squads get the same list.</summary>
    public List<List<PkSkill>?>? selfBuffs;

    public List<ArmyVO>? rivalSquads;
    public List<List<ArmyComboVO>?>? rivalCombos;
    public List<PkRound>? rounds;

    /// <summary>One of <see cref="BattleSides"/>; empty for a draw.</summary>
    public string? winner;

    /// <summary>The classes of both players, in a battle that shows them.</summary>
    public GvGVersusVO? gvgBattle;

    /// <summary>The same under the key that most replies use.</summary>
    public GvGVersusVO? classInfo;

    public EquipVersusVO? equipInfo;
    public BattleSideVO? playerInfo;

    /// <summary>Only in the dragon nest.</summary>
    public DragonChallengeInfo? dragonInfo;

    public bool IsWon => winner == BattleSides.Self;

    public bool IsDrawn => string.IsNullOrEmpty(winner);
}
