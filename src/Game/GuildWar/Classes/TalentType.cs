namespace Game.GuildWar.Classes;

/// <summary>What a talent acts on.</summary>
public static class TalentType
{
    public const string ATK_Decrease = "ATK_Decrease";
    public const string HP_Hurt = "HP_Hurt";
    public const string ATK_Raise = "ATK_Raise";
    public const string HP_Heal = "HP_Heal";
    public const string LP_Hurt = "LP_Hurt";
    public const string LP_Max = "LP_Max";
    public const string Class_Exp = "Class_Exp";
    public const string Class_Coin = "Class_Coin";
    public const string Gift_Up_Time = "Gift_Up_Time";
    public const string Gift_Up_Cost = "Gift_Up_Cost";
}
