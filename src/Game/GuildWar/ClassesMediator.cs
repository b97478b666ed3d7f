namespace Game.GuildWar;

/// <summary>The player classes.</summary>
public partial class ClassesMediator
{
    /// <summary>The name of a class's large picture; empty for -1. The mage's and the ranger's are named crosswise.</summary>
    public static string GetBigClassSpriteName(int playerClass) => playerClass switch
    {
        -1 => "",
        2 => "class_03_ranger_big",
        3 => "class_02_mage_big",
        4 => "class_04_monk_big",
        _ => "class_01_warrior_big",
    };

    public static Color GetClassBGColor(int classId) => Color.Parse(classId switch
    {
        -1 => "#FFFFFF",
        2 => "#02587C",
        3 => "#025800",
        4 => "#8C6400",
        _ => "#911000",
    });
}
