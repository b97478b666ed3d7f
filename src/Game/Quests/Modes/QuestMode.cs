namespace Game.Quests.Modes;

public enum QuestMode
{
    /// <summary>Never chosen.</summary>
    EQM_Undefined = 0,
    EQM_Normal = 1,
    EQM_Nightmare = 2,
    EQM_Max = 3,
}
