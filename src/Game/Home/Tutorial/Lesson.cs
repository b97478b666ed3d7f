namespace Game.Home.Tutorial;

/// <summary>The stages of the tutorial that screens ask for, by their numbers in its configuration.</summary>
public enum Lesson
{
    Evolving = 2,
    BattleResult = 4,
    Combos = 6,
    Party = 8,
    Vip = 19,
    Foil = GameConstant.FTE_STAGE_FOIL,
}
