namespace Game.GuildWar.Classes;

// How every screen names and draws a class.
public partial class ClassesMediator
{
    public static string GetClassName(int playerClass) => TextOf("Class.name.", playerClass);

    public static string GetClassDesc(int playerClass) => TextOf("Class.desc.", playerClass);

    /// <summary>The name of a class's badge; empty for -1.</summary>
    public static string GetSmallClassSpriteName(int playerClass) => playerClass switch
    {
        -1 => "",
        2 => "class_02_mage_small",
        3 => "class_03_ranger_small",
        4 => "class_04_monk_small",
        _ => "class_01_warrior_small",
    };

    /// <summary>The name of a class's large picture; empty for -1. The mage's and the ranger's have each other's names.</summary>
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

    /// <summary>Converts between a class id and its place, from 1, in the order warrior, ranger, mage, monk.</summary>
    public static int GetClassIndex(int index) => index switch
    {
        2 => 3,
        3 => 2,
        _ => index,
    };

    private static string TextOf(string prefix, int playerClass) => playerClass switch
    {
        1 => DataStr.getString(prefix + "warrior"),
        2 => DataStr.getString(prefix + "mage"),
        3 => DataStr.getString(prefix + "ranger"),
        4 => DataStr.getString(prefix + "monk"),
        _ => "",
    };
}
