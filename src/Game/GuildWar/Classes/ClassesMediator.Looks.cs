namespace Game.GuildWar.Classes;

/// <summary>The players' classes.</summary>
public partial class ClassesMediator
{
    private const int NoClass = -1;

    /// <summary>The content server has the mage's large picture under the ranger's name, and the other way round.</summary>
    public static string GetBigClassSpriteName(int classId) => classId switch
    {
        NoClass => "",
        2 => "class_03_ranger_big",
        3 => "class_02_mage_big",
        4 => "class_04_monk_big",
        _ => "class_01_warrior_big",
    };

    public static Color GetClassBGColor(int classId) => Color.Parse(classId switch
    {
        NoClass => "#FFFFFF",
        2 => "#02587C",
        3 => "#025800",
        4 => "#8C6400",
        _ => "#911000",
    });
}
